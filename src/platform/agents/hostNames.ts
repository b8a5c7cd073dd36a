/** The hosts for which the game can be published. The build reads these names too. */
export const hostNames = ["wx", "qq", "tt", "kwai", "google", "oppo", "vivo", "huawei"] as const;

export type HostName = (typeof hostNames)[number];
