// Turns the recipes of art/sound/ into small files for the page: node tools/sounds/build.mjs
//
// Every browser decodes MP3, but each puts another bit of silence in front. So a piece that loops is written with
// some of its end before it and some of its start behind it: wherever the player cuts out one length, it fits.
import { createHash } from "node:crypto";
import fs from "node:fs";
import os from "node:os";
import path from "node:path";
import { fileURLToPath } from "node:url";
import { isMainThread, parentPort, Worker } from "node:worker_threads";
import { createMp3Encoder } from "wasm-media-encoders";
import { play, recipes } from "../../art/sound/src/recipes.mjs";
import { RATE } from "../../art/sound/src/synth.mjs";

/** Raise it when the same recipes shall give other files. */
const EDITION = "2";
/** Seconds around a loop, and where the player begins. */
const AROUND = 0.15;
const START = 0.1;
const QUALITY = { music: 7, effects: 4 };

const root = fileURLToPath(new URL("../../", import.meta.url));
const cache = path.join(root, ".cache/sounds");
const output = path.join(root, "generated/public/sounds");

async function build(recipe) {
  const { channels, loop } = await play(recipe);
  const { length } = channels[0];
  const edge = Math.round(AROUND * RATE);
  const around = (channel) => {
    const whole = new Float32Array(length + 2 * edge);
    for (let i = 0; i < whole.length; i++) whole[i] = channel[(i - edge + length) % length];
    return whole;
  };
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: channels.length, vbrQuality: QUALITY[recipe.kind] });
  const sound = channels.map((channel) => (loop ? around(channel) : Float32Array.from(channel)));
  const file = Buffer.concat([Buffer.from(encoder.encode(sound)), Buffer.from(encoder.finalize())]);
  return { file, duration: Number((length / RATE).toFixed(6)), ...(loop && { start: START }) };
}

const hash = (...files) => {
  const sum = createHash("sha256").update(EDITION);
  for (const file of files) sum.update(fs.readFileSync(file));
  return sum.digest("hex").slice(0, 16);
};

async function main() {
  const started = performance.now();
  fs.mkdirSync(cache, { recursive: true });
  const tools = path.join(root, "art/sound/src");
  const common = fs.readdirSync(tools).map((file) => path.join(tools, file));
  const jobs = recipes().map((recipe) => ({ recipe, id: hash(recipe.file, ...common) }));
  const missing = jobs.filter(({ id }) => !fs.existsSync(path.join(cache, `${id}.json`)));
  await inParallel(missing);

  const manifest = {};
  const kept = new Set();
  for (const { recipe, id } of jobs) {
    const name = `${recipe.name}-${id.slice(0, 8)}.mp3`;
    kept.add(name);
    const target = path.join(output, name);
    if (!fs.existsSync(target)) {
      fs.mkdirSync(path.dirname(target), { recursive: true });
      fs.copyFileSync(path.join(cache, `${id}.mp3`), target);
    }
    const facts = JSON.parse(fs.readFileSync(path.join(cache, `${id}.json`), "utf8"));
    manifest[`otherRes/audio/${recipe.name}`] = { url: `sounds/${name}`, ...facts };
  }
  for (const file of fs.readdirSync(output, { recursive: true })) {
    if (file.endsWith(".mp3") && !kept.has(file.replaceAll("\\", "/"))) fs.rmSync(path.join(output, file));
  }
  fs.writeFileSync(path.join(root, "generated/sounds.json"), `${JSON.stringify(manifest, null, 1)}\n`);
  const seconds = ((performance.now() - started) / 1000).toFixed(1);
  console.log(`${jobs.length} sounds, ${missing.length} made anew, ${seconds} s`);
}

function inParallel(jobs) {
  const left = [...jobs];
  const crew = Array.from({ length: Math.min(os.availableParallelism(), jobs.length) }, () => {
    const worker = new Worker(fileURLToPath(import.meta.url));
    return new Promise((done, failed) => {
      const next = () => {
        const job = left.shift();
        if (job) worker.postMessage(job);
        else worker.terminate().then(done);
      };
      worker.on("message", next);
      worker.on("error", failed);
      next();
    });
  });
  return Promise.all(crew);
}

if (isMainThread) await main();
else
  parentPort.on("message", async ({ recipe, id }) => {
    const { file, ...facts } = await build(recipe);
    fs.writeFileSync(path.join(cache, `${id}.mp3`), file);
    // Written last: it tells that the sound is whole.
    fs.writeFileSync(path.join(cache, `${id}.json`), JSON.stringify(facts));
    parentPort.postMessage(id);
  });
