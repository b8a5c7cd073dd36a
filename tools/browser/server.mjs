// A development server for pictures, measurements and tests.
import { createServer } from "vite";

export async function startServer() {
  // Replacing modules in a running page would leave some of them there twice; every page here is a new one.
  const server = await createServer({
    logLevel: "error",
    server: { port: 0, hmr: false },
  });
  const forget = () => {
    for (const { moduleGraph } of Object.values(server.environments)) moduleGraph.invalidateAll();
  };
  server.watcher.on("add", forget).on("unlink", forget);
  await server.listen();
  return { address: server.resolvedUrls.local[0], close: () => server.close() };
}
