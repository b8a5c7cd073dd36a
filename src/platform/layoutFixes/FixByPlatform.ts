/*
 * Corrects its node's position, visibility, picture and alignment for the running host, once the
 * component starts. Each of the four steps has a flag of its own and does nothing while that is
 * false. The values come from `fixes`, under the host's name and a suffix, such as `WECHAT_Pos`.
 */
import { Align, type Point, register, Sprite } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { PLATFORMS_TYPE } from "../platformTypes";

const HOSTS = {
  [PLATFORMS_TYPE.PLATFORMS_TYPE_OPPO]: "OPPO",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_VIVO]: "VIVO",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_WX]: "WECHAT",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_TT]: "BYTEDANCE",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_KWAI]: "KWAI",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_QQ]: "QQ",
} as const;

type Host = "Default" | (typeof HOSTS)[keyof typeof HOSTS];
type Fixes = { [H in Host as `${H}_Pos`]?: Point } & { [H in Host as `${H}_Show`]?: boolean } & {
  [H in Host as `${H}_Img`]?: string;
} & { [H in Host as `${H}_Widget`]?: Align };

/** Moves, hides or dresses its node by host, each time it is shown. A layout gives the records under their names. */
export class FixByPlatform extends Component {
  static {
    register(FixByPlatform, "FixByPlatform");
  }

  isFixPos = false;
  isFixShow = false;
  isFixImg = false;
  isFixWidget = false;
  fixes: Fixes = {};

  private get host(): Host {
    // Hosts without a name above, such as Huawei, Google or a browser, count as "Default".
    return HOSTS[vq.adMgr.platformType as keyof typeof HOSTS] ?? "Default";
  }

  protected override onStart(): void {
    this.fixPos();
    this.fixShow();
    this.fixImg();
    this.fixWidget();
  }

  fixPos(): void {
    // A host without a record gets the origin, not `Default_Pos`, so a layout that sets `isFixPos`
    // must list each host it cares for.
    const { x, y } = this.fixes[`${this.host}_Pos`] ?? { x: 0, y: 0 };
    if (this.isFixPos) this.node.setPosition(x, y);
  }

  fixShow(): void {
    if (this.isFixShow) this.node.active = this.fixes[`${this.host}_Show`] ?? true;
  }

  fixImg(): void {
    const sprite = this.getComponent(Sprite);
    if (this.isFixImg && sprite) sprite.picture = this.fixes[`${this.host}_Img`] ?? "";
  }

  fixWidget(): void {
    if (!this.isFixWidget) return;
    const own = this.getComponent(Align) ?? this.node.addComponent(Align);
    const template = this.fixes[`${this.host}_Widget`];
    if (!template) return;
    const { top, bottom, left, right } = template;
    // The record serves only as a template: its four edges are copied to the node's own `Align`,
    // which must have them before `update` runs.
    Object.assign(own, { enabled: true, top, bottom, left, right });
    own.update();
  }
}
