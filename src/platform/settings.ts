/** What a published build sets for its operator. Nothing calls these addresses without an account. */
export const settings = {
  accountService: "https://account.invalid/api/v1/",
  accountServiceGooglePlay: "https://account.invalid/api/v1/",
  contentServer: "https://content.invalid",
  productFolder: "/kelvask",
  shareImage: "",
  videoTopicWord: "",
  /** Seconds that a sponsor's moment lasts. */
  sponsorSeconds: 8,
};
