import { Label, NodeEvent, register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { dateFormat } from "@/vq/scripts/helpers/dates";
import type { MailRecord } from "./mails";

export const ON_TOUCH_EMAIL_ITEM = "ON_TOUCH_EMAIL_ITEM";

/** Rises from a row that the player has tapped. */
export class MailTouchEvent extends NodeEvent {
  constructor(
    readonly itemData: MailRecord,
    readonly index: number,
  ) {
    super(ON_TOUCH_EMAIL_ITEM);
  }
}

/** A mail in the list: a golden letter until it has been read. */
export class EmailItem extends Component {
  static {
    register(EmailItem, "EmailItem");
  }
  private mail!: MailRecord;
  private index = 0;

  protected override onAwake(): void {
    this.onClick(this.node, () => this.node.dispatch(new MailTouchEvent(this.mail, this.index)));
  }

  init(mail: MailRecord, index: number, isChosen: boolean): void {
    this.mail = mail;
    this.index = index;
    const { node } = this;
    const isRead = mail.status === 1;
    node.get("read").active = isRead;
    node.get("unread").active = !isRead;
    node.get("selectFrame").active = isChosen;
    const title = node.get("lbl_title");
    const date = node.get("lbl_date");
    title.need(Label).string = mail.title;
    date.need(Label).string = dayOf(mail.createDate);
    title.color = isRead ? 0x5e7f9f : 0x17304d;
    date.color = isRead ? 0x7e9bb8 : 0xa8691a;
  }
}

/** The day alone; what is no date stays as it is. */
function dayOf(text: string): string {
  // Not every browser reads a date with hyphens and a blank.
  const time = Date.parse(/^\d{4}-\d\d-\d\d \d/.test(text) ? text.replaceAll("-", "/") : text);
  return Number.isNaN(time) ? text : dateFormat(time, "yyyy/MM/dd");
}
