/*
 * Requests one account's statements when the screen opens and returns them from the state with
 * their progress and a way to ask again. Cards and bank accounts have separate places in the
 * state, and the account decides both which is read and which request is sent.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { bankNow } from '@/shared/dates/bankTime';
import { toBankDay } from '@/shared/dates/dates';
import { isCard } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import {
  getBankAccountStatements,
  getCreditCardStatements,
} from '@/state/actions/statements/statements';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Statement } from './statementDocument';

/**
 * One shared array, so the fallback stays the same object from render to render.
 */
const none: readonly Statement[] = [];

/** The statements of this account, which are asked for when its screen opens. */
export function useStatements(account: Account) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(state =>
    isCard(account) ? state.creditCardStatements : state.bankAccountStatements,
  );
  // Until then the state may hold those of another account.
  const [isAsked, setIsAsked] = useState(false);

  const load = async () => {
    const today = bankNow();
    if (isCard(account)) {
      await dispatch(getCreditCardStatements(account.serialNumber));
    } else {
      // Opened on 2022-01-31, the range starts at 2020-01-31.
      const start = toBankDay(today.subtract({ months: 24 }));
      await dispatch(getBankAccountStatements(account.accountNumber, start, toBankDay(today)));
    }
  };
  // An effect event reads the current account without making the effect run again. The request is
  // dispatched before isAsked lets the state's own isFetching speak for itself.
  const ask = useEffectEvent(() => {
    void load();
    setIsAsked(true);
  });
  useEffect(() => ask(), []);

  return {
    statements: held.statements ?? none,
    isFetching: held.isFetching || !isAsked,
    hasFailed: Boolean(held.error),
    retry: load,
  };
}
