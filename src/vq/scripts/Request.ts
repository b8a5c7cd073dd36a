/*
 * Sends an HTTP request through the engine's service and turns the outcome into a promise. `get`
 * and `post` store their arguments in fields and `execute` builds the request from those, so
 * `retry` repeats the latest one with the same headers.
 */
import { engine } from "@/engine";

export interface RequestError {
  err: number;
  msg: string;
  data: Record<string, unknown>;
}

/** One HTTP request that can be sent again. It answers the reply's text or fails with a `RequestError`. */
export class Request {
  private _url = "";
  private _timeout = 5000;
  private _headers: { _name: string; _value: string }[] = [];
  private _method: "GET" | "POST" = "GET";
  private _data: unknown = null;

  setHeader(name: string, value: string): void {
    // Entries pile up over the life of the object; of two with the same name, the later one is
    // sent.
    this._headers.push({ _name: name, _value: value });
  }

  get(url: string, timeout = 5000): Promise<string> {
    this._url = url;
    this._timeout = timeout;
    this._method = "GET";
    return this.execute();
  }

  post(url: string, data: unknown, timeout = 5000): Promise<string> {
    this._url = url;
    this._data = data;
    this._timeout = timeout;
    this._method = "POST";
    return this.execute();
  }

  retry(): Promise<string> {
    return this.execute();
  }

  private execute(): Promise<string> {
    return new Promise((resolve, reject) => {
      const fail = (err: number, msg: string, data = {}) => reject({ err, msg, data } satisfies RequestError);
      // The timer and the reply race: the first to settle the promise wins and the other has no
      // effect. A timeout does not abort the transfer.
      const timer = engine.clock.after(this._timeout, () => fail(0, "request timeout"));
      engine.services
        .http({
          method: this._method,
          url: this._url,
          headers: Object.fromEntries(this._headers.map(({ _name, _value }) => [_name, _value])),
          body: this._data ? JSON.stringify(this._data) : undefined,
          timeout: this._timeout,
        })
        .then(
          ({ status, text }) => {
            // Both bounds count: 204 resolves with its text, while 304 is a failure with `err`
            // 304.
            if (status >= 200 && status <= 207) resolve(text);
            else fail(status, ...readFailure(status, text));
          },
          () => fail(0, "request error: -1"),
        )
        .finally(() => engine.clock.cancel(timer));
    });
  }
}

/** What the server says about a refusal, as far as it says anything. */
function readFailure(status: number, text: string): [msg: string, data: Record<string, unknown>] {
  const unknown = `request error: ${status}`;
  try {
    // A body of `null` is valid JSON, hence the optional chaining. Status 500 with an empty `msg`
    // gives "request error: 500" and empty data.
    const reply = JSON.parse(text) as Partial<RequestError> | null;
    const msg = typeof reply?.msg === "string" ? reply.msg : "";
    return [msg || unknown, reply?.data ?? {}];
  } catch {
    return [unknown, {}];
  }
}
