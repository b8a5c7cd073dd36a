import type { HttpAnswer, HttpRequest } from "../core/services";

export async function request({ method, url, headers, body, timeout }: HttpRequest): Promise<HttpAnswer> {
  const signal = timeout > 0 ? AbortSignal.timeout(timeout) : null;
  const answer = await fetch(url, { method, headers, body, signal });
  return { status: answer.status, text: await answer.text() };
}
