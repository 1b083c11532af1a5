/** What every reducer receives. Payloads are outside data until a slice's case names their type. */
export type Action = {
  readonly type: string;
  readonly payload?: unknown;
  readonly props?: unknown;
};

/** The three texts of a request: sent, answered, failed. */
export type RequestGroup = {
  readonly REQUEST: string;
  readonly SUCCESS: string;
  readonly FAILURE: string;
};

/** A plain action creator for a type that carries one payload. */
export function creator<Payload = void>(type: string) {
  return (payload: Payload) => (payload === undefined ? { type } : { type, payload });
}
