// A development server for pictures and measurements.
import { createServer } from "vite";

export async function startServer(port) {
  const server = await createServer({
    logLevel: "error",
    server: { port, strictPort: port > 0 },
  });
  // Without live updates nobody else tells the lists of files that there are new ones.
  for (const event of ["add", "unlink"]) server.watcher.on(event, () => server.moduleGraph.invalidateAll());
  await server.listen();
  return { address: server.resolvedUrls.local[0], close: () => server.close() };
}

const port = Number(process.argv[2]);
if (port) await startServer(port);
