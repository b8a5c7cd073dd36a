// Has the scripted player fight stages without drawing: node tools/play.mjs 10101 10104 --seed 1 --runs 3 --claws 1001,1002
import { checkKnown, readCommand, stop } from "./commandLine.mjs";
import { loadTesting } from "./loadTesting.mjs";
import { readTable } from "./tables/table.mjs";

const command = readCommand(
  {
    seed: 1,
    runs: 1,
    claws: "",
    /** Longest battle, in seconds. */
    limit: 600,
  },
  { hasWords: true },
);
const { words: stages } = command;
/**
 * An empty list splits into one empty string, which the filter drops.
 */
const claws = command.claws.split(",").filter(Boolean);
if (!stages.length) stop("Which stage? For example: npm run play -- 10101 --seed 1");
const idsIn = (...tables) => tables.flatMap((name) => readTable(name).map(({ id }) => id));
checkKnown("stage", stages, idsIn("level", "MultiLevel"));
checkKnown("tentacle", claws, idsIn("claws"));

const [{ startGame }, { savedGame }, { playStage }] = await loadTesting("headless", "savedGame", "playStage");

const LESSON = 101;
for (const stage of stages.map(Number)) {
  for (let run = 0; run < command.runs; run++) {
    // Seed 5 with 3 runs plays 5, 6 and 7, the same ones for each stage.
    const seed = command.seed + run;
    // Taken before the game starts, so the real time printed at the end includes setting it up.
    const began = performance.now();
    // The first battle is a lesson, and only for those who are new.
    const storage =
      stage === LESSON ? {} : savedGame(claws.length ? { UserData: { clawsID: claws.map(Number) } } : {});
    // Each run gets a new game; in the lesson its storage is empty, so the claws asked for have no
    // effect there.
    const game = await startGame({ screens: false, seed, storage });
    const { won, result, time, damage, coins } = await playStage(game, stage, command.limit);
    // Without a result won is not looked at, and the pay is left out.
    const outcome = result ? (won ? "won" : "lost") : "undecided";
    const took = ((performance.now() - began) / 1000).toFixed(1);
    const pay = result ? `, pays ${result.goldCount} gold and ${result.shellCount} shells` : "";
    console.log(
      `${stage} seed ${seed}: ${outcome} after ${time.toFixed(0)} s, damage ${damage}, coins ${coins}${pay} (${took} s)`,
    );
  }
}
// Ends the process even if a game has left timers or other handles open.
process.exit(0);
