/*
 * Holds the tables from which GMView builds its behaviour. Their inner keys are names of layout
 * nodes, and the group named in each section is both a key of the button or toggle tables and the
 * node to show or hide. Handlers look up their managers when pressed, so loading the tables needs
 * no manager to be ready.
 */
import { TaskIdx } from "@/game/events/tasks/SuperModelManager";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { clearSave, deleteAccount } from "./clearSave";
import { COSTUME_GUIDES, setGuides } from "./guides";
import { say } from "./say";
import { startAnew } from "./startAnew";

const TOKENS = 20;

/**
 * Returns a handler for one event, so that both token buttons share the code.
 */
const addTokens = (event: "dragonBoatMgr" | "capsuleToysMgr") => () => {
  GameManager.activityMgr[event].fixTokens(TOKENS);
  say("添加成功");
};

const finishSuperModel = () => {
  const { SIGN, KILL_BOSS, SHARE, FLLOW } = TaskIdx;
  const { superModelManager } = GameManager;
  superModelManager.changeSchedule(SIGN, 2);
  superModelManager.changeSchedule(KILL_BOSS, 10106);
  for (const task of [SHARE, FLLOW]) superModelManager.changeSchedule(task, 10);
  say("设置成功");
};

/** Each task of the pharaoh is named after its goal. */
const finishPharaoh = () => {
  // The name is converted to the amount: a task named "5" is set to 5. Names must be numeric, as
  // others would give NaN.
  const { pharaohManager } = GameManager;
  for (const { id, name } of pharaohManager.tasks) pharaohManager.changeSchedule(id, Number(name));
  say("设置成功");
};

/** The panel's buttons by their groups. */
export const panelButtons = {
  addResBtns: {
    btn_zongzi: { label: "粽子", press: addTokens("dragonBoatMgr") },
    btn_capsuleToys: { label: "扭蛋金币", press: addTokens("capsuleToysMgr") },
  },
  finishBtns: {
    btn_finishGuide: {
      label: "时装引导完成",
      // Touches the costume tutorials only; the rest of ALL_GUIDES keep their state.
      press: () => {
        setGuides(COSTUME_GUIDES, true);
        say("已完成");
      },
    },
    btn_superModel: {
      label: "完成超级管理任务",
      press: finishSuperModel,
    },
    btn_pharaoh: {
      label: "完成埃及法老任务",
      press: finishPharaoh,
    },
  },
  dataBtns: {
    btn_clearData: { label: "清除存档", press: clearSave },
    btn_resetData: { label: "删除账号", press: deleteAccount },
    btn_resetGame: { label: "新号开始游戏", press: startAnew },
  },
} satisfies Record<string, Record<string, { label: string; press: () => unknown }>>;

/** A switch that lasts until the game ends. */
const flag = <Owner, Name extends keyof Owner>(label: string, owner: () => Owner, name: Name) => ({
  label,
  // Asks for the owner at each read, and turns a property that isn't set yet into false.
  get: () => Boolean(owner()[name]),
  // Object.assign gets round the type checker, which can't tell that an arbitrary property of
  // Owner takes a boolean.
  set: (isOn: boolean) => {
    Object.assign(owner() as object, { [name]: isOn });
  },
});

/**
 * A function and not a value, because flag needs to find the manager at the time of use.
 */
const gmManager = () => GameManager.gmManager;

/**
 * GMView calls get when the panel shows and on a tap, and set once the rights are confirmed.
 */
export const panelToggles = {
  gamesToggles: {
    toggle_obstacle: flag("显示碰撞", gmManager, "isShowObstable"),
    toggle_invincible: flag("无敌", gmManager, "isOpenInvincible"),
    toggle_cdTime: flag("技能冷却", gmManager, "isNeedCd"),
  },
  outsideToggles: {
    toggle_lookVideo: flag("观看视频", () => vq.common, "isLookVideo"),
    toggle_quickPay: flag("快速支付", () => GameManager.shopManager, "quickPay"),
  },
};

/** The toggles that open and close those groups. */
export const sections = {
  toggle_addRes: { label: "添加资源", group: "addResBtns" },
  toggle_finish: { label: "完成事件", group: "finishBtns" },
  toggle_clearData: { label: "清除数据", group: "dataBtns" },
  toggle_gameSwitch: { label: "游戏内", group: "gamesToggles" },
  toggle_outsideSwitch: { label: "游戏外", group: "outsideToggles" },
} as const;
