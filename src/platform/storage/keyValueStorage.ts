/**
 * JSON values under text keys. A missing key reads as null, a failed read or damaged text as undefined;
 * false says that a change failed. Nothing rejects, and operations take effect in the order issued.
 */
export interface KeyValueStorage {
  get(key: string): Promise<unknown>;
  set(key: string, value: unknown): Promise<boolean>;
  remove(key: string): Promise<boolean>;
}

interface TextStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export function keyValueStorage(texts: TextStorage): KeyValueStorage {
  let lastOperation: Promise<unknown> = Promise.resolve();

  function inTurn<Result, Failure>(operation: () => Promise<Result>, failure: Failure) {
    const answer = lastOperation.then(operation).catch(() => failure);
    lastOperation = answer;
    return answer;
  }

  return {
    get: key =>
      inTurn(async () => {
        const text = await texts.getItem(key);
        return text === null ? null : JSON.parse(text);
      }, undefined),

    set(key, value) {
      // Written as it is now: the caller may change the value before its turn comes.
      const text = toJson(value);
      return inTurn(async () => {
        if (text === undefined) return false;
        await texts.setItem(key, text);
        return true;
      }, false);
    },

    remove: key =>
      inTurn(async () => {
        await texts.removeItem(key);
        return true;
      }, false),
  };
}

function toJson(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}
