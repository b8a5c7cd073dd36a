/*
 * Plays one account at random on three devices against a fake service that may be slow, fail or
 * stay silent, and checks that what was played is kept. Player makes one visit after another: each
 * starts a game or wakes one left open, does a stretch of deeds and leaves. Deeds write numbers
 * and gold into the save, so the save itself tells what it holds. Time, mood and service are
 * shared by all visits, which therefore must not overlap.
 */
import { expect, test } from "vitest";
import { engine, type Services } from "@/engine";
import { claimMail, isWaiting } from "@/game/rewards/mail/mails";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { FakeAccounts } from "@/testing/fakeAccount";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { seededRandom } from "@/testing/seededRandom";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

const MINUTE = 60000;
const HOUR = 60 * MINUTE;
const GOLD = { battle: 100, purchase: -30, mail: 1000 };
const MOODS = ["well", "well", "slow", "refusing", "silent", "forgetful"] as const;

type Mood = (typeof MOODS)[number];
type Deed = keyof typeof GOLD;

interface Stretch {
  /** How the service is, and how it is from the middle on. */
  moods: [Mood, Mood];
  deeds: { kind: Deed; id: number }[];
}

/** Only one game runs at a time. One that was left open is played again from its start when its turn comes. */
interface Open {
  /**
   * Real time, without the device's offset; begin() adds that.
   */
  begun: number;
  stretch: Stretch;
  /**
   * The service as it was before the visit, which the replay needs to meet again.
   */
  cloud: ReturnType<typeof snapshot>;
  isHidden: boolean;
}

interface Device {
  /**
   * Taken over from the game only when that is closed. While a game is open, this is still the
   * text its replay starts from.
   */
  storage: Record<string, string>;
  /** By how much its clock is ahead. */
  ahead: number;
  open: Open | null;
}

const REST: Stretch = { moods: ["well", "well"], deeds: [] };
const user = () => GameManager.userManager;
/**
 * A deep copy, so that later deeds on the service don't change it.
 */
const snapshot = ({ saves, mails }: FakeAccounts) => structuredClone({ saves, mails });

/**
 * Refills the service's own maps in place. The mails are cloned once more, as the service would
 * otherwise work on the snapshot's objects.
 */
function restore(service: FakeAccounts, cloud: ReturnType<typeof snapshot>): void {
  service.saves.clear();
  for (const [key, save] of cloud.saves) service.saves.set(key, save);
  service.mails.clear();
  for (const [key, mails] of structuredClone(cloud.mails)) service.mails.set(key, mails);
}

/** Each deed leaves its number in the save, whose gold must fit to them. */
function deedsHere(): number[] {
  // Battles, mails and purchases each have a list of their own in the save. Two battles, one mail
  // and one purchase must give 200 + 1000 - 30 = 1170 coins; a save that mixed two states would
  // miss that sum.
  const { UserData, UserWelfare, UserLevel } = user();
  const { homeEggFirIds: battles, homeEggSecIds: mails } = UserWelfare;
  const bought = UserLevel.buyLimit.map(({ propId }) => propId);
  expect(UserData.coin).toBe(
    battles.length * GOLD.battle + mails.length * GOLD.mail + bought.length * GOLD.purchase,
  );
  return [...battles, ...mails, ...bought];
}

class Player {
  private readonly service = new FakeAccounts();
  private readonly random: () => number;
  private readonly devices: Device[];
  private time = new Date("2026-03-02T06:00:00").getTime();
  private mood: Mood = "well";
  private lastId = 0;
  private game!: HeadlessGame;

  constructor(seed: number) {
    // Must come before the devices, whose clocks are drawn with pick(). As all choices come from
    // this generator, a seed repeats its whole run.
    this.random = seededRandom(seed);
    this.devices = [0, 0, 0].map(() => ({
      storage: savedGame(),
      ahead: this.pick([0, 0, 26 * HOUR, -5 * HOUR]),
      open: null,
    }));
    for (let mails = 0; mails < 30; mails++)
      this.service.sendMail("Anna", { title: "Gold", rewards: [{ type: 2, id: 2, count: GOLD.mail }] });
  }

  private pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)]!;
  }

  private readonly http: Services["http"] = async (request) => {
    // Read once as the request arrives, so a change of mood doesn't touch requests under way. A
    // silent service never sees the request, while a forgetful one carries it out and loses the
    // answer; both end in an error after 30 seconds.
    const { mood } = this;
    const wait = (ms: number) => new Promise<void>((go) => engine.clock.after(ms, go));
    if (mood === "refusing") return { status: 500, text: "" };
    if (mood === "slow") await wait(2500);
    const answer = mood === "silent" ? null : await this.service.http(request);
    if (answer && mood !== "forgetful") return answer;
    await wait(30000);
    throw new Error("No answer");
  };

  async live(visits: number): Promise<void> {
    for (const device of this.devices) await this.visit(device, this.plan("well"));
    for (let i = 0; i < visits; i++) {
      const device = this.pick(this.devices);
      const stretch = this.plan(this.pick(MOODS));
      let played = await this.visit(device, stretch);
      // What gives way to a newer save at the end of the visit was not played last.
      const isKept = played.includes(stretch.deeds.at(-1)!.id);
      // The check is made after about half of the visits, so that troubles can also pile up over
      // several of them.
      if (this.random() < 0.5 || !isKept) continue;
      // With the service well again all that was played last is there, on this device and on any other.
      for (const next of [device, this.pick(this.devices)]) {
        const found = await this.visit(next, REST);
        expect(found).toEqual(expect.arrayContaining(played));
        // What the first device showed is the measure for the second, which must hold at least as
        // much.
        played = found;
      }
    }
  }

  private plan(mood: Mood): Stretch {
    const kinds = Object.keys(GOLD) as Deed[];
    // The battle comes last because it is sure to leave its own number: a purchase may be skipped,
    // and a mail leaves the mail's number instead. live() relies on this when it looks for the
    // last deed.
    const deeds = [this.pick(kinds), this.pick(kinds), this.pick(kinds), "battle" as const];
    return {
      moods: [mood, this.pick([mood, this.pick(MOODS)])],
      deeds: deeds.map((kind) => ({ kind, id: ++this.lastId })),
    };
  }

  /** Plays on a device and leaves it, closed or open. Answers what its save holds then. */
  private async visit(device: Device, stretch: Stretch): Promise<number[]> {
    const { service } = this;
    // Between 2 and 302 minutes pass before the visit.
    this.time += (2 + this.random() * 300) * MINUTE;
    service.deviceAhead = device.ahead;
    const cloud = snapshot(service);
    const { open } = device;
    if (open) {
      // The game left open is rebuilt by replaying it with the service, start time and moods of
      // then. This works because play() draws no random numbers. Afterwards the present state of
      // the service is put back, as other devices may have saved since.
      restore(service, open.cloud);
      await this.begin(device, open.begun, open.stretch.moods[0]);
      await this.play(open.stretch);
      if (open.isHidden) engine.events.emit("hide");
      restore(service, cloud);
      // The device's clock shows real time plus its offset, so the sleep lasts until this visit's
      // time on that clock.
      this.game.sleep(this.time + device.ahead - engine.now());
      // Set before the game wakes, so that whatever it sends on waking meets the new mood.
      this.mood = stretch.moods[0];
      if (open.isHidden) engine.events.emit("show");
      else await this.game.touch({ x: 1, y: 1 });
      if (!vq.vorrelSDK.isLogin) vq.vorrelSDK.init(vq.adMgr.curAppID);
    } else await this.begin(device, this.time, stretch.moods[0]);
    const begun = this.time;
    const played = await this.play(stretch);
    // Playing has moved the device's clock on; without the offset it gives real time again.
    this.time = engine.now() - device.ahead;
    const isHidden = this.random() < 0.7;
    // Only a game begun in this visit may stay open. One that was already open gets closed, so a
    // replay has just one stretch to repeat.
    device.open = !open && this.random() < 0.4 ? { begun, stretch, cloud, isHidden } : null;
    // Closing always sends the event, staying open only when hidden. The step after it lets the
    // game react before its storage is copied.
    if (!device.open || isHidden) engine.events.emit("hide");
    await this.game.step();
    if (!device.open) device.storage = this.game.storage.copy();
    return played;
  }

  private async begin({ storage, ahead }: Device, time: number, mood: Mood): Promise<void> {
    this.mood = mood;
    const { account } = this.service.player("Anna");
    this.game = await startGame({ account, http: this.http, storage, now: time + ahead });
    // The limit leaves room for a silent service, whose requests fail only after 30 seconds.
    await this.game.until(() => vq.ui.isShowing(vq.ui.views.home), 60);
  }

  private async play({ moods, deeds }: Stretch): Promise<number[]> {
    this.mood = moods[0];
    // The player looks around for a moment first. What is there then stays.
    await this.game.run(12);
    // In the other moods the service has given no useful answer by now, so nothing found here is
    // demanded at the end.
    const found = ["well", "slow"].includes(this.mood) ? deedsHere() : [];
    for (const [i, { kind, id }] of deeds.entries()) {
      // The mood turns after two of the four deeds.
      if (i === 2) this.mood = moods[1];
      await this.act(kind, id);
      // Waits 1, 3, 5 or 7 seconds depending on the number, for example 1 + 2 * 2 = 5 for number
      // 6, so deeds fall differently against the saves.
      await this.game.run(1 + (id % 4) * 2);
    }
    expect(deedsHere()).toEqual(expect.arrayContaining(found));
    return deedsHere();
  }

  private async act(kind: Deed, id: number): Promise<void> {
    const { events } = vq.event;
    if (kind === "battle") {
      for (const moment of [events.Game_Start, events.Game_InGame]) vq.event.trigger(moment);
      await this.game.run(5);
      // Gold and number change with no game time between them, so a timed save can't catch one
      // without the other.
      user().fixGold(GOLD.battle);
      user().setHomeEggFirCount(id);
      for (const moment of [events.Game_End, events.Game_BackHome]) vq.event.trigger(moment);
    } else if (kind === "purchase" && user().UserData.coin >= -GOLD.purchase) {
      // Reached only with at least 30 coins; otherwise the purchase is left out and its number
      // never shows up in a save.
      user().fixGold(GOLD.purchase);
      user().UserLevel.buyLimit.push({ propId: id, count: 1 });
      user().saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
    } else if (kind === "mail") {
      const mail = this.service.mails.get(this.service.account("Anna").userId)!.find(isWaiting)!;
      // The claim works on a copy, so fields set on it don't reach the service's mail. The view is
      // reduced to isValid.
      claimMail({ ...mail }, { isValid: true } as UIView, () => user().setHomeEggSecCount(Number(mail.id)));
    }
  }
}

// More of them: SEEDS=1-300 npx vitest run tests/services/randomDevices.test.ts
const [first, last] = (process.env.SEEDS ?? "1-3").split("-").map(Number) as [number, number];
// SEEDS=4-6 runs the seeds 4, 5 and 6. Both ends are needed, as a single number leaves the length
// undefined and gives no tests.
test.each(Array.from({ length: last - first + 1 }, (_, i) => first + i))(
  "whoever plays on three devices in any weather keeps it all (seed %i)",
  (seed) => new Player(seed).live(8),
);
