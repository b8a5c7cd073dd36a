/*
 * Sends events to the analytics object that a subclass supplies. The sending methods turn
 * parameter values into text first, and two of them check the platform as well.
 */
import { vq } from "@/vq/scripts/vq";
import { quietly } from "./agents/hostCalls";
import { HostGate } from "./HostGate";

type HostAnalytics = { trackEvent(id: string, value: unknown): void };
type Parameters = Record<string, unknown> | string;

/** Tells the host's analytics what the player does. None of these may ever fail its caller. */
export class HostReports extends HostGate {
  protected analytics: HostAnalytics | undefined;

  dotSendEvent(name: string, params?: Parameters): void {
    toTexts(params);
    if (this.isCanUserAld) this.umaTrackEvent(name, params);
  }

  umaTrackEvent(name: string, params?: Parameters): void {
    toTexts(params);
    // Only the keys reach the host, joined to the name: "shop" with { a: 1, b: 2 } becomes
    // "shopab".
    const id = name + (typeof params === "object" ? Object.keys(params).join("") : "");
    quietly(() => this.analytics?.trackEvent(id, id));
  }

  depthUmaTrack(name: string, params?: Parameters): void {
    toTexts(params);
    if (this.isCanUserAld) quietly(() => this.analytics?.trackEvent(name, params));
  }

  vorrelTrack(_name: string | undefined, _callback?: () => void): void {}

  trackApp(name: string, params: Record<string, unknown>): void {
    if (!this.isGOOGLE) return;
    // Just the last entry is logged; an empty record gives undefined for both.
    const [key, value] = Object.entries(params).at(-1) ?? [];
    vq.log(name, key, String(value), "==>>>>>> appsflyer 埋点");
  }

  adjustEventApp(eventId: string, currency = "1", revenue = 0.1): void {
    vq.log(eventId, currency, `==>>>>>> adjustEventApp 埋点${revenue}`);
  }
}

/** Hosts take texts only; the caller's own record is changed. */
function toTexts(params: Parameters | undefined): void {
  if (!params || typeof params !== "object") return;
  // Undefined becomes the text "undefined". A second pass changes nothing, so dotSendEvent() and
  // umaTrackEvent() can both convert.
  for (const key of Object.keys(params)) params[key] = String(params[key]);
}
