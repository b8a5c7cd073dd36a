/*
 * Fills one row of a leaderboard, be it a row of the list or the player's own below it. init picks
 * the look and hands the row to showPlace, then showScore and showFace fill in the player from the
 * entry. The nodes come from a pool, so what an earlier player left behind has to be set again or
 * hidden. An entry without data shows a notice instead of the player.
 */
import { Label, register, type SceneNode, Sprite } from "@/engine";
import { OctopusFigure } from "@/game/lobby/select/OctopusFigure";
import { Component } from "@/vq/scripts/Component";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { LanguageType } from "@/vq/scripts/LanguageType";
import { vq } from "@/vq/scripts/vq";
import { type RankEntry, readScore } from "./rankEntry";

export interface RankRowData {
  data: RankEntry;
  /** 0 for the board of power, 1 for that of stages. */
  rankType: number;
  /** The place, from 1. */
  index: number;
  /**
   * True for the separate row under the list; the same player within the list is drawn like the
   * others.
   */
  isMy: boolean;
}

/**
 * RankManager asks for as many entries. A place beyond it, such as its 999 for an unknown one,
 * shows "notIn" instead of a number.
 */
const LISTED = 100;
/**
 * Both lists are read with the chapter less one, so they must keep the same order. A chapter
 * beyond them leaves the city out.
 */
const cities = ["自由城", "袋鼠市", "樱花城", "香舍市", "美丽市"];
const storeCities = ["纽约市", "悉尼市", "东京", "巴黎", "华盛顿"];

/** Behind the medals. */
const shines = [0xffc95c, 0xc3d4e8, 0xf2b48a];
/** The own row has a thick lower edge. */
const others = { width: 884, height: 104, middle: 0, name: 0x17304d, score: 0x1f6fb0, time: 0x5e7f9f };
const mine = { width: 920, height: 120, middle: 5, name: 0x7a3e06, score: 0xa83a0c, time: 0x8a5a1c };

const translate = (text: string) => LanguageManager.instance.getText(text);
const labelled = (title: string, value: string | number) => {
  const colon = LanguageManager.instance.language === LanguageType.chinese ? ":" : ": ";
  return translate(title) + colon + value;
};

/** One player of a board. */
export class RankItem extends Component {
  static {
    register(RankItem, "RankItem");
  }

  init(row: RankRowData): void {
    const { node } = this;
    const { data: entry, isMy } = row;
    const look = isMy ? mine : others;
    if (!isMy) node.x = 0;
    const bg = node.get("bg");
    Object.assign(bg, { width: look.width, height: look.height });
    this.LoadImage(bg, `texture/rank/${isMy ? "my_bg" : "item_bg"}`);
    const info = node.get("infoNode");
    info.active = Boolean(entry.data);
    info.y = look.middle;
    node.get("lbl_notInfo").active = !entry.data;
    // This comes before the return because the shine lies outside infoNode and would otherwise
    // keep the state of the row's last use.
    this.showPlace(row);
    if (!entry.data) return;
    info.get("lbl_nickName").color = look.name;
    info.get("lbl_fight").color = look.score;
    info.get("lbl_time").color = look.time;
    this.showScore(info, row);
    this.showFace(info.get("face"), entry.avatarUrl);
  }

  private showPlace({ index, isMy }: RankRowData): void {
    const info = this.node.get("infoNode");
    const isListed = index <= LISTED;
    const hasMedal = index <= shines.length;
    const tag = info.get("tag");
    tag.active = isListed;
    tag.y = hasMedal ? 5 : 0;
    this.LoadImage(tag, hasMedal ? `texture/rank/index${index}` : "texture/rank/bj");
    tag.need(Sprite).box = hasMedal ? [86, 86] : [62, 62];
    info.get("notIn").active = !isListed;
    const place = info.get("lbl_index");
    // The medals carry their number already.
    place.active = isListed && !hasMedal;
    place.need(Label).string = String(index);
    const shine = this.node.get("shineBox/shine");
    shine.active = hasMedal && !isMy;
    // Place 2 takes shines[1] and the picture index2; the number of colours also decides how many
    // places get a medal.
    if (hasMedal) shine.color = shines[index - 1]!;
  }

  private showScore(info: SceneNode, { data: entry, rankType }: RankRowData): void {
    const { claws, fight, chapter, stage, time } = readScore(entry.data!);
    info.get("octopusNode").need(OctopusFigure).showClaws(claws);
    const name = info.get("lbl_nickName");
    // The name begins at x -134 and the score's box at 412 - 322 = 90. A width of 216 ends at 82
    // and so keeps clear of the longer stage text.
    name.width = rankType ? 216 : 300;
    name.need(Label).string = entry.nickName ?? "";
    const score = info.get("lbl_fight");
    const clock = info.get("lbl_time");
    // Without a time the clock is hidden and the score moves to the middle of the row.
    const hasTime = rankType === 1 && time > 0;
    score.y = hasTime ? 18 : 0;
    clock.active = hasTime;
    // Chapters count from 1 but stages from 0, so an entry with chapter 2 and stage 4 reads as the
    // second city and stage 5.
    const city = translate((vq.adMgr.isGOOGLE ? storeCities : cities)[chapter - 1] ?? "");
    score.need(Label).string = rankType
      ? labelled("最高记录", (city + format(translate("第%s关"), stage + 1)).trim())
      : labelled("战力", fight);
    // 65000 milliseconds are 65 whole seconds, shown as 1 minute and 5 seconds; fractions are
    // dropped.
    const seconds = Math.floor(time / 1000);
    const duration = format(translate("%s分%s秒"), Math.floor(seconds / 60), seconds % 60);
    clock.need(Label).string = labelled("最快时间", duration);
  }

  private showFace(face: SceneNode, address: string | undefined): void {
    const image = face.get("window/img_head");
    // The game's own icon has a frame already.
    face.get("ring").active = Boolean(address);
    if (!address) {
      this.LoadImage(image, "texture/homeUI/game_Icon");
      return;
    }
    // Another player's face must not stay while this one loads.
    image.need(Sprite).picture = "";
    this.LoadRemoteImg(image, address);
  }
}
