// A development server for pictures and measurements. Changed files never reload a page that is being looked at.
import { createServer } from "vite";

export async function startServer(port) {
  const server = await createServer({
    logLevel: "error",
    server: { port, strictPort: port > 0, hmr: false },
  });
  await server.listen();
  return { address: server.resolvedUrls.local[0], close: () => server.close() };
}

const port = Number(process.argv[2]);
if (port) await startServer(port);
