import type { Endpoint } from './endpoint';
import type { endpoints } from './endpoints';

type Operation<Row> =
  Row extends Endpoint<infer Arguments, infer Answer>
    ? (...values: Arguments) => Promise<Answer>
    : never;

/** What the network client and the local bank both offer: one operation for each endpoint. */
export type BankApi = {
  readonly [Name in keyof typeof endpoints]: Operation<(typeof endpoints)[Name]>;
};

/** What the bank answers to an operation, for the slices that keep it. */
export type AnswerOf<Name extends keyof BankApi> = Awaited<ReturnType<BankApi[Name]>>;
