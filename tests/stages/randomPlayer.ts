/*
 * Plays the headless game by weighted chance. After begin has started a game, play repeats turn,
 * which reloads, shifts the clock, lets pressHand act or calls act, and then has check look at the
 * purse and the open views. A reload puts a new game, built from a copy of the storage, in place
 * of the old one. The choices draw on one seeded generator, so one draw more or less changes all
 * that follows it.
 */
import type { Point, SceneNode } from "@/engine";
import type { BattleView } from "@/game/battle/BattleView";
import { FakeAccounts } from "@/testing/fakeAccount";
import { fakeAd, fakeHost } from "@/testing/fakeHost";
import { type GameOptions, type HeadlessGame, startGame } from "@/testing/headless";
import { isButton } from "@/testing/nodes";
import { ScriptedPlayer } from "@/testing/player";
import { pressHand } from "@/testing/pressHand";
import { seededRandom } from "@/testing/seededRandom";

const HOUR = 3_600_000;
/** So many turns on the same screens, and there is no way out of them. */
const STUCK = 150;

/**
 * Taps whatever looks like a button, fights a little, closes the game in the middle of things and turns the clock,
 * on a host and with an account service that often fail. Throws as soon as the game does, loses money or
 * leaves no way on.
 */
export class RandomPlayer {
  private readonly random: () => number;
  private readonly service = new FakeAccounts();
  /**
   * Set by begin, which has to run before anything else here, and replaced at each reload. The
   * getters below read it afresh and so speak of the current game.
   */
  private game!: HeadlessGame;
  /** The last things done, for whoever has to find out what went wrong. */
  private readonly trail: string[] = [];
  /**
   * Names of the open views as check last saw them; turnsHere counts the turns since they changed.
   */
  private screens = "";
  private turnsHere = 0;

  constructor(
    seed: number,
    private readonly host?: GameOptions["host"],
  ) {
    this.random = seededRandom(seed);
  }

  async play(turns: number, storage: Record<string, string>): Promise<void> {
    try {
      // A fixed start date keeps the calendar of a run the same, whenever the test is run.
      await this.begin(storage, "2026-03-02T12:00:00");
      for (let i = 0; i < turns; i++) await this.turn();
    } catch (error) {
      // Names the last twelve things done and keeps the first error as the cause.
      throw new Error(`After ${this.trail.slice(-12).join(", ")}`, { cause: error });
    }
  }

  private get user() {
    return this.game.GameManager.userManager;
  }

  private get purse() {
    const { coin, shell, debris } = this.user.UserData;
    return { coin, shell, debris };
  }

  private async begin(storage: Record<string, string>, now: number | string): Promise<void> {
    const { http, account } = this.service.player("Anna");
    // The game's own seed comes from the player's generator, so each reload goes on differently,
    // yet the same way in each run.
    this.game = await startGame({
      ...{ storage, now, account, host: this.host, seed: 1000 * this.random() },
      hostObject: this.host && fakeHost({ createRewardedVideoAd: () => this.video() }),
      http: async (request) => {
        // One request in ten throws. A tenth of the others get an answer without data, so about 81
        // of 100 reach the fake service.
        if (this.random() < 0.1) throw new Error("The line broke");
        if (this.random() < 0.1) return { status: 200, text: '{"err":0,"data":null}' };
        return http(request);
      },
    });
    const { ui } = this.game.vq;
    await this.game.until(() => ui.getCurView() && !ui.isShowing(ui.views.login), 30);
  }

  /** It is watched to the end, closed early, or fails. */
  private video() {
    const ad = fakeAd();
    ad.show = async () => {
      // One draw decides: below 0.1 show fails, up to 0.2 the video closes with isEnded false, and
      // above that it counts as watched. The close is left to the game's clock instead of being
      // fired inside show.
      const outcome = this.random();
      if (outcome < 0.1) throw new Error("No video");
      this.game.engine.clock.later(() => ad.fire("close", { isEnded: outcome > 0.2 }));
    };
    return ad;
  }

  private async turn(): Promise<void> {
    const { game, random } = this;
    const chance = random();
    if (chance < 0.01) await this.reload();
    else if (chance < 0.02) game.sleep((random() < 0.8 ? 13 : -13) * HOUR);
    else if (!(await pressHand(game))) await this.act();
    await game.run(0.5);
    this.check();
  }

  private async act(): Promise<void> {
    const { game, random } = this;
    const { ui } = game.vq;
    const top = ui.getCurView();
    // The other three in ten turns fall through to the touches below, so buttons are also pressed
    // in the middle of a battle.
    if (top?.viewName === ui.views.battle && random() < 0.7) {
      await this.fight(top as BattleView);
      return;
    }
    const modal = ui.UImodel.node.get("modal");
    const buttons: SceneNode[] = [];
    // While the modal layer is active only its buttons are collected, otherwise those of the top
    // view.
    (modal.activeInHierarchy ? modal : top?.node)?.walk(
      (node) => node.activeInHierarchy && isButton(node) && buttons.push(node),
    );
    // Without any buttons the index is 0 and button is undefined, which makes the touch go
    // anywhere.
    const button = buttons[Math.floor(random() * buttons.length)];
    const { width, height } = game.engine.screen;
    // The origin is the middle of the screen: with a width of 800, x lies between -400 and 400.
    const anywhere: Point = { x: (random() - 0.5) * width, y: (random() - 0.5) * height };
    const isAimed = button && random() < 0.9;
    this.trail.push(isAimed ? button.path.split("/").slice(3).join("/") : "a touch anywhere");
    await game.touch(isAimed ? button.worldPosition : anywhere);
  }

  private async fight({ ecs, levelConf }: BattleView): Promise<void> {
    const { engine, step, vq } = this.game;
    this.trail.push(`a fight in ${levelConf.id}`);
    const player = new ScriptedPlayer(engine, ecs, levelConf.mode);
    const isFighting = () => vq.ui.getCurView()?.viewName === vq.ui.views.battle;
    // Stops after 600 frames even if the battle goes on, so that a long one still gives the turn
    // back to reloads and other touches.
    for (let frames = 600; frames && isFighting(); frames--) {
      player.act();
      await step();
    }
    player.release();
  }

  private async reload(): Promise<void> {
    const { engine, storage } = this.game;
    this.trail.push("a reload");
    // Comes before the storage is copied, so that whatever is saved on hide is in the copy.
    engine.events.emit("hide");
    // A battle is saved when it is decided, and paid at the next start.
    const isSettled = !this.user.isInGame && !this.user.UserData.unpaidStage;
    // Taken as text before begin replaces the game; purse builds its fields in a fixed order, so
    // equal amounts give equal text.
    const before = JSON.stringify(this.purse);
    await this.begin(storage.copy(), engine.now());
    const after = JSON.stringify(this.purse);
    if (isSettled && after !== before) throw new Error(`A reload made ${after} of ${before}`);
  }

  private check(): void {
    const { ui } = this.game.vq;
    // Number.isInteger also catches NaN, missing amounts and fractions.
    for (const [name, count] of Object.entries(this.purse))
      if (!Number.isInteger(count) || count < 0) throw new Error(`${name} is ${count}`);
    const screens = ui.viewList.map(({ viewName }) => viewName).join();
    // Starts again at 0 when the list of views changes, so the error comes at the 151st turn
    // without a change.
    this.turnsHere = screens === this.screens ? this.turnsHere + 1 : 0;
    this.screens = screens;
    if (this.turnsHere > STUCK) throw new Error(`There is no way out of ${screens}`);
  }
}
