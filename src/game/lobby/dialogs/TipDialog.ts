/*
 * Runs the frame shared by the common dialogs: it takes the content passed on opening, has the
 * subclass draw the body, sets the buttons and reports the answer through the content's callbacks.
 * Listeners are attached once in onInit, while onShow replaces the content, so a tap is answered
 * from the content shown last. An advertisement button stays hidden until the host reports that an
 * advertisement is there.
 */
import { Label, type SceneNode } from "@/engine";
import { fillAdButton } from "@/game/lobby/fillAdButton";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { sideAds } from "./sideAds";
import type { TipContent, TipRow } from "./TipContent";

/**
 * Merged into the view table, so that the data given when opening these views is type-checked and
 * _data[0] is a TipContent.
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    commonTipView: [TipContent];
    useTipView: [TipContent];
  }
}

/** A question or notice with up to three buttons. Subclasses show the body. */
export abstract class TipDialog extends UIView<"commonTipView" | "useTipView"> {
  override exports = sideAds(488);
  private content!: TipContent;
  protected panel!: SceneNode;

  protected abstract showBody(rows: TipRow[]): void;

  protected override onInit(): void {
    this.panel = this.view.get("panel");
    const { panel } = this;
    // Closing and refusing count as the same answer.
    for (const name of ["btn_close", "btnBox/btn_cancel", "btn_refuse"]) {
      // The content is read at the tap and not here, where it isn't set yet.
      this.onClick(panel.get(name), () => this.answer(this.content.cancelFunc));
    }
    this.onClick(panel.get("btnBox/btn_confirm"), () => this.answer(this.content.confirmFunc));
    const { event } = vq;
    event.add(event.events.closeGameAd, this, () => {
      this.adButton.active = false;
    });
    event.add(event.events.ShowNativeAd, this, (type: number) => {
      // The event serves other places too; only the type of this dialog counts, and only if the
      // content asked for it.
      if (type === Native_Index.Native_CommonTip && this.content.isShowNative) fillAdButton(this.adButton);
    });
  }

  private get adButton(): SceneNode {
    return this.view.get("adBtn");
  }

  protected override onShow(): void {
    this.content = this._data[0];
    this.adButton.active = false;
    vq.adMgr.dotSendEvent("show_view", { show: "CommonTip" });
    this.showBody(this.content.contents);
    this.showButtons();
    const place = { x: 0, y: -110, type: Native_Index.Native_CommonTip, nodePath: ["view"], needSafe: false };
    // The empty list also clears the placement left from an earlier showing.
    this.nativeExports = this.content.isShowNative
      ? [{ ...place, prefabPath: "prefab/ad/addHpNativeBanner", delay: 100 }]
      : [];
  }

  private showButtons(): void {
    const { panel, content } = this;
    const confirm = panel.get("btnBox/btn_confirm");
    const cancel = panel.get("btnBox/btn_cancel");
    const refuse = panel.get("btn_refuse");
    confirm.active = content.isShowConfirm;
    confirm.get("txt").need(Label).string = content.confirnTip;
    confirm.get("icon").active = Boolean(content.isShowAd);
    panel.get("btn_close").active = content.isShowClose;
    cancel.get("txt").need(Label).string = content.cancelTip;
    refuse.get("txt").need(Label).string = content.cancelTip;
    // On these two hosts the refusal is a text link below the buttons instead of a button beside
    // the confirmation. Both carry the same text, and at most one of them is visible.
    const isLink = vq.adMgr.isOppo || vq.adMgr.isVivo;
    cancel.active = content.isShowCancel && !isLink;
    refuse.active = content.isShowCancel && isLink;
  }

  /** The dialog is on its way out already when the answer opens the next screen, perhaps this one again. */
  private answer(then: (() => void) | null | undefined): void {
    this.CloseView();
    // Without a callback the answer merely closes the dialog.
    then?.();
  }
}
