// Brings the headless game into Node.
import { createServer } from "vite";

/** Modules of `src/testing/`, by name. The server behind them runs until the process exits. */
export async function loadTesting(...names) {
  const server = await createServer({
    appType: "custom",
    logLevel: "error",
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, hmr: false, watch: null, ws: false },
  });
  return Promise.all(names.map((name) => server.ssrLoadModule(`/src/testing/${name}.ts`)));
}
