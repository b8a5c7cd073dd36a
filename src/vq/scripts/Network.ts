/*
 * Turns the outcome of an HTTP request into a single callback: parsed JSON on success, state 0
 * after a timeout, a refused status or text that is not JSON. Sockets are only opened and handed
 * to the caller.
 */
import { engine } from "@/engine";

/** `state` is 1 for success and 0 for failure, which has no data. */
export interface NetworkReport {
  state: 0 | 1;
  data: unknown;
}

const TIMEOUT = 5000;

/** JSON requests that answer through a callback. */
export class Network {
  http(
    url: string,
    callback: (report: NetworkReport) => void,
    method: "GET" | "POST" = "GET",
    data: Record<string, unknown> = {},
  ): void {
    // The timer and the request race; whichever reports first wins, and the later one is dropped.
    let reported = false;
    const report = (state: 0 | 1, answer: unknown = null) => {
      if (reported) return;
      reported = true;
      engine.clock.cancel(timer);
      callback({ state, data: answer });
    };
    const timer = engine.clock.after(TIMEOUT, () => report(0));
    const query = Object.entries(data).map(([name, value]) => `${name}=${value}`);
    engine.services
      .http({
        method,
        url: method === "GET" ? `${url}?${query.join("&")}` : url,
        headers: { "Content-Type": "application/json;charset=UTF-8" },
        body: method === "POST" ? JSON.stringify(data) : undefined,
        timeout: TIMEOUT,
      })
      .then(({ status, text }) => {
        // A throw here or in the parsing ends in the rejection handler below: 404 reports 0, while
        // 204 still goes on to be parsed.
        if (status < 200 || status >= 400) throw new Error(`status ${status}`);
        return JSON.parse(text);
      })
      .then(
        (answer) => report(1, answer),
        () => report(0),
      );
  }

  socket(url: string, binary = false): WebSocket {
    const socket = new WebSocket(url);
    if (binary) socket.binaryType = "arraybuffer";
    return socket;
  }
}
