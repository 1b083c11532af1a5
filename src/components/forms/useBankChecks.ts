import { useRef, useState } from 'react';
import { type FieldPath, type FieldValues, get } from 'react-hook-form';
import { type FieldErrors, textOf } from './messages';

/** Asks the bank about a field's text, and returns what is wrong with it, if anything. */
type AsyncValidation = (text: string) => Promise<string | undefined>;

export type ByField<Values extends FieldValues, Entry> = {
  readonly [Field in FieldPath<Values>]?: Entry;
};

export type AsyncValidations<Values extends FieldValues> = ByField<Values, AsyncValidation>;

/** A field, and the text that it held when the bank was asked. */
type Asked = { readonly field: string; readonly text: string };
type Refusal = Asked & { readonly message: string | undefined };

/** What only the bank can say about a form's fields. It holds for the text that was asked about. */
export function useBankChecks<Values extends FieldValues>(
  values: Values,
  readValues: () => Values,
  validations: AsyncValidations<Values> = {},
) {
  const [refusals, setRefusals] = useState<readonly Refusal[]>([]);
  const [running, setRunning] = useState<readonly Asked[]>([]);
  const answers = useRef(new Map<string, Promise<boolean>>());
  const validationOf = new Map(Object.entries<AsyncValidation | undefined>(validations));

  const standing = refusals.filter(refusal => holds(values, refusal));
  if (standing.length < refusals.length) setRefusals(standing);

  async function ask(asked: Asked, validation: AsyncValidation) {
    const message = await validation(asked.text);
    if (!holds(readValues(), asked)) return false;
    setRefusals(known => [
      ...known.filter(({ field }) => field !== asked.field),
      { ...asked, message },
    ]);
    return !message;
  }

  /** True when the bank has nothing against the field's text, and the field still holds it. */
  function check(field: string): Promise<boolean> {
    const validation = validationOf.get(field);
    if (!validation) return Promise.resolve(true);
    const asked = { field, text: textIn(readValues(), field) };
    const key = JSON.stringify(asked);

    // A press on the form's button also leaves the field: both wait for one answer.
    const awaited = answers.current.get(key);
    if (awaited) return awaited;

    setRunning(others => [...others, asked]);
    const answer = ask(asked, validation).finally(() => {
      answers.current.delete(key);
      setRunning(all => all.filter(other => other !== asked));
    });
    answers.current.set(key, answer);
    return answer;
  }

  const errors: FieldErrors = Object.fromEntries(
    standing.map(({ field, message }) => [field, message]),
  );
  return {
    errors,
    fieldsInCheck: running.filter(asked => holds(values, asked)).map(({ field }) => field),
    check,
    async checkAll() {
      return (await Promise.all([...validationOf.keys()].map(check))).every(Boolean);
    },
    refuse(messages: ByField<Values, string>) {
      setRefusals(
        Object.entries<string | undefined>(messages).map(([field, message]) => ({
          field,
          text: textIn(values, field),
          message,
        })),
      );
    },
  };
}

const textIn = (values: FieldValues, field: string) => textOf(get(values, field));
const holds = (values: FieldValues, { field, text }: Asked) => textIn(values, field) === text;
