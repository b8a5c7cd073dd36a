/** What a published build sets for its operator. */
export const settings = {
  contentServer: "https://content.invalid",
  productFolder: "/kelvask",
  /** Seconds that a sponsor's moment lasts. */
  sponsorSeconds: 8,
};
