// How hard the first city is for new players: node tools/balance.mjs --seeds 20
import { fork } from "node:child_process";
import { parseArgs } from "node:util";
import { loadTesting } from "./loadTesting.mjs";

const WORKERS = 4;
const STAGES = [10101, 10102, 10103, 10104, 10105, 10106];
const BOSS_STAGE = 10106;
/** The share of first tries that shall be won, in per cent. */
const EASY = [70, 100];
const HARD = [50, 90];
/** How long a stage shall last, in seconds. */
const TIME = [60, 180];

/** One process plays its seeds and sends what came of them. */
async function play(seeds) {
  const [{ career }] = await loadTesting("balance/career");
  for (const seed of seeds) process.send(await career(seed, STAGES));
  process.disconnect();
  process.exit();
}

async function playAll(count) {
  const tries = [];
  const workers = Array.from({ length: WORKERS }, (_, worker) => {
    const seeds = Array.from({ length: count }, (_, i) => i + 1).filter((seed) => seed % WORKERS === worker);
    const child = fork(import.meta.filename, ["--play", seeds.join()]);
    child.on("message", (more) => tries.push(...more));
    return new Promise((done, fail) =>
      child.on("exit", (code) => (code ? fail(new Error(`A player gave up: ${code}`)) : done())),
    );
  });
  await Promise.all(workers);
  tries.sort((a, b) => a.seed - b.seed);
  return tries;
}

const mean = (list) => (list.reduce((sum, value) => sum + value, 0) / list.length).toFixed(1);
const isWithin = (value, [least, most]) => value >= least && value <= most;

function row(stage, tries) {
  const all = tries.filter((one) => one.stage === stage);
  const first = all.filter(({ number }) => number === 1);
  const won = Math.round((100 * first.filter(({ run }) => run.won).length) / first.length);
  const times = all
    .filter(({ run }) => run.won)
    .map(({ run }) => Math.round(run.time))
    .sort((a, b) => a - b);
  const at = (share) => times[Math.floor(share * (times.length - 1))];
  const aim = stage === BOSS_STAGE ? HARD : EASY;
  return {
    stage,
    "won %": won,
    "shall be": aim.join("-"),
    "tries until won": mean(first.map(({ seed }) => all.filter((one) => one.seed === seed).length)),
    "seconds (median)": at(0.5),
    "four in five": `${at(0.1)}-${at(0.9)}`,
    damage: mean(first.map(({ run }) => run.damage)),
    tentacles: mean(first.map(({ claws }) => claws.length)),
    "for example": first[0].claws.join(" "),
    "": isWithin(won, aim) && isWithin(at(0.5), TIME) ? "good" : "TO TUNE",
  };
}

const { values } = parseArgs({
  options: { seeds: { type: "string", default: "20" }, play: { type: "string" } },
});
if (values.play === undefined) {
  const tries = await playAll(Number(values.seeds));
  console.table(STAGES.map((stage) => row(stage, tries)));
} else await play(values.play.split(",").filter(Boolean).map(Number));
