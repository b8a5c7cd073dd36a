// Spreads jobs over worker processes. A job that kills its process is reported; the others go on,
// unless so many fail that something else must be wrong.
import { fork } from "node:child_process";
import os from "node:os";

const PATIENCE = 20;
const WORKER = new URL("./worker.mjs", import.meta.url);

/**
 * @param {{ name: string }[]} jobs
 * @returns {Promise<string[]>} what went wrong, one line a job
 */
export async function work(jobs) {
  const faults = [];
  const waiting = jobs.values();
  const hand = () =>
    new Promise((done) => {
      let worker;
      let job;
      const next = () => {
        job = faults.length < PATIENCE ? waiting.next().value : undefined;
        if (!job) {
          worker?.kill();
          return done();
        }
        worker ??= start();
        worker.send(job);
      };
      const start = () => {
        const child = fork(WORKER, { stdio: ["ignore", "ignore", "ignore", "ipc"] });
        child.on("message", ({ fault }) => {
          if (fault) faults.push(`${job.name}: ${fault}`);
          next();
        });
        child.on("exit", () => {
          if (!job) return;
          faults.push(`${job.name}: the renderer gave up`);
          worker = undefined;
          next();
        });
        return child;
      };
      next();
    });
  const hands = Math.min(os.availableParallelism(), jobs.length);
  await Promise.all(Array.from({ length: hands }, hand));
  return faults;
}
