import type { HttpAnswer, HttpRequest } from "../core/services";

/** What pages may have under way while they close is 64 KB for all requests together: a few of this length. */
const SMALL = 12000;

export async function request({ method, url, headers, body, timeout }: HttpRequest): Promise<HttpAnswer> {
  const signal = timeout > 0 ? AbortSignal.timeout(timeout) : null;
  // What the player has done arrives even if the page is closed meanwhile.
  const keepalive = method === "POST" && (body?.length ?? 0) <= SMALL;
  // A request that only asks has no body, whatever it was given.
  const sent = method === "POST" ? body : undefined;
  const answer = await fetch(url, { method, headers, body: sent, signal, keepalive });
  return { status: answer.status, text: await answer.text() };
}
