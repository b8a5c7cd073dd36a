/*
 * Starts the development server once before the browser tests, hands them its address and returns
 * the function that closes it.
 */
import type { TestProject } from "vitest/node";
import { startServer } from "../../tools/browser/server.mjs";

declare module "vitest" {
  interface ProvidedContext {
    address: string;
  }
}

/** One development server for all browser tests. */
export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  const { address, close } = await startServer();
  project.provide("address", address);
  return close;
}
