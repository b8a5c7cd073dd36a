/** The save records, as callers of `saveUserInfo` name them. */
export enum UPLOAD_INDEX {
  UPLOAD_INDEX_NONE = 0,
  /** `UserData` */
  UPLOAD_INDEX_USERINFO = 1,
  UPLOAD_INDEX_USERLEVEL = 2,
  UPLOAD_INDEX_USERWELFARE = 3,
  UPLOAD_INDEX_DAILY = 4,
  UPLOAD_INDEX_MAX = 5,
}
