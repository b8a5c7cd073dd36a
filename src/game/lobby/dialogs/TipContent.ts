/** What a common dialog says and which buttons it has. */
export interface TipContent {
  isShowConfirm: boolean;
  isShowClose: boolean;
  isShowCancel: boolean;
  cancelTip: string;
  confirnTip: string;
  /** A video sign on the confirm button. */
  isShowAd?: boolean;
  /** Leaves room for an advertisement of the host. */
  isShowNative?: boolean;
  /** Runs for the cancel and the close button. */
  cancelFunc?: (() => void) | null;
  confirmFunc?: (() => void) | null;
  /** Kept for the opener; no button runs it. */
  closeFunc?: (() => void) | null;
  contents: TipRow[];
}

export interface TipRow {
  type: TipRowType;
  /** A text, or the path of a picture. */
  content: string;
}

export enum TipRowType {
  TEXT = 1,
  PICTURE = 2,
}
