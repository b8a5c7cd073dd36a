// Has the scripted player fight stages without drawing: node tools/play.mjs 10101 10104 --seed 1 --runs 3 --claws 1001,1002
import { parseArgs } from "node:util";
import { loadTesting } from "./loadTesting.mjs";

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    seed: { type: "string", default: "1" },
    runs: { type: "string", default: "1" },
    claws: { type: "string", default: "" },
    /** Longest battle, in seconds. */
    limit: { type: "string", default: "600" },
  },
});
if (!positionals.length) {
  console.error("Which stage? For example: npm run play -- 10101 --seed 1");
  process.exit(1);
}

const [{ startGame }, { savedGame }, { playStage }] = await loadTesting("headless", "savedGame", "playStage");

const LESSON = 101;
const claws = values.claws.split(",").filter(Boolean).map(Number);
for (const stage of positionals.map(Number)) {
  for (let run = 0; run < Number(values.runs); run++) {
    const seed = Number(values.seed) + run;
    const began = performance.now();
    // The first battle is a lesson, and only for those who are new.
    const storage = stage === LESSON ? {} : savedGame(claws.length ? { UserData: { clawsID: claws } } : {});
    const game = await startGame({ screens: false, seed, storage });
    const { won, result, time, damage, coins } = await playStage(game, stage, Number(values.limit));
    const outcome = result ? (won ? "won" : "lost") : "undecided";
    const took = ((performance.now() - began) / 1000).toFixed(1);
    const pay = result ? `, pays ${result.goldCount} gold and ${result.shellCount} shells` : "";
    console.log(
      `${stage} seed ${seed}: ${outcome} after ${time.toFixed(0)} s, damage ${damage}, coins ${coins}${pay} (${took} s)`,
    );
  }
}
process.exit(0);
