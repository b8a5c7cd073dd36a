// How hard the stages are for new players: node tools/balance.mjs --seeds 10 --until 10106
import { fork } from "node:child_process";
import { checkKnown, readCommand } from "./commandLine.mjs";
import { loadTesting } from "./loadTesting.mjs";
import { readTable } from "./tables/table.mjs";

const WORKERS = 4;
/** The share of first tries that shall be won, in per cent. */
const EASY = [60, 100];
const HARD = [40, 100];
/** How long a stage shall last, in seconds. */
const TIME = [50, 240];
/** Tries until a stage is won, at most. */
const PATIENCE = 3;

const shared = readTable("MultiLevel");
const levelOf = new Map([...readTable("level"), ...shared].map((level) => [level.id, level]));
/** Their numbers are not ours to change. */
const isFixed = (stage) => shared.some(({ id }) => id === stage);
const isBossStage = (stage) => levelOf.get(stage).parts.some(({ boosId }) => boosId);

/** The cities, and from the second on some shared stages after each. */
function wholeRoad() {
  const [{ customs: cities }, { customs: chapters }] = readTable("customs");
  const left = chapters.flatMap((chapter) => chapter.levels);
  return cities.flatMap(({ levels }, city) => {
    const count = city === cities.length - 1 ? left.length : 2;
    return [...levels, ...(city ? left.splice(0, count) : [])];
  });
}

/** One process plays its seeds and sends what came of them. */
async function play(seeds, stages) {
  const [{ career }] = await loadTesting("balance/career");
  for (const seed of seeds) for await (const one of career(seed, stages)) process.send(one);
  process.disconnect();
  process.exit();
}

async function playAll(count, until) {
  const tries = [];
  const workers = Array.from({ length: WORKERS }, (_, worker) => {
    const seeds = Array.from({ length: count }, (_, i) => i + 1).filter((seed) => seed % WORKERS === worker);
    const child = fork(import.meta.filename, ["--play", seeds.join(), "--until", until]);
    child.on("message", (one) => tries.push(one));
    return new Promise((done, fail) =>
      child.on("exit", (code) => (code ? fail(new Error(`A player gave up: ${code}`)) : done())),
    );
  });
  await Promise.all(workers);
  return tries.sort((a, b) => a.seed - b.seed);
}

const sum = (list) => list.reduce((total, value) => total + value, 0);
const mean = (list) => (sum(list) / list.length).toFixed(1);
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
  const aim = isBossStage(stage) ? HARD : EASY;
  const isGood = isWithin(won, aim) && isWithin(at(0.5), TIME) && all.length <= PATIENCE * first.length;
  return {
    stage,
    "won %": won,
    "shall be": aim.join("-"),
    tries: mean(first.map(({ seed }) => all.filter((one) => one.seed === seed).length)),
    "seconds (median)": at(0.5),
    "four in five": `${at(0.1)}-${at(0.9)}`,
    damage: mean(first.map(({ run }) => run.damage)),
    gold: Math.round(mean(first.map(({ gold }) => gold))),
    tentacles: mean(first.map(({ claws }) => claws.length)),
    "for example": first[0].claws.join(" "),
    "": isGood ? "good" : isFixed(stage) ? "off, but fixed" : "TO TUNE",
  };
}

const command = readCommand({
  seeds: 10,
  /** The last stage; all by default. */
  until: 0,
  /** The seeds that a forked process plays. */
  play: "",
});
const road = wholeRoad();
if (command.until) checkKnown("stage", [command.until], road);
const stages = road.slice(0, road.indexOf(command.until) + 1 || undefined);
if (!process.send) {
  const count = Math.max(1, command.seeds);
  const tries = await playAll(count, command.until);
  console.table(stages.map((stage) => row(stage, tries)));
  const battles = tries.length / count;
  const minutes = sum(tries.map(({ run }) => run.time)) / 60 / count;
  const lost = tries.filter(({ run }) => !run.won).length / count;
  console.log(
    `A player fights ${battles.toFixed(0)} battles in ${minutes.toFixed(0)} minutes and loses ${lost.toFixed(0)}.`,
  );
} else await play(command.play.split(",").filter(Boolean).map(Number), stages);
