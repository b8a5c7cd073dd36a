const files = import.meta.glob<unknown>("../assets/**/*.json", { eager: true, import: "default" });

/** All tables by their key, `bundle/path`. */
export const tables = Object.fromEntries(
  Object.entries(files).map(([file, table]) => [file.slice("../assets/".length, -".json".length), table]),
);
