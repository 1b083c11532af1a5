import { statusOf } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import { rsaModalTexts } from '@/shared/texts/rsaModalTexts';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { type TokenCodeQuestion, tokenCodeQuestions } from '../challenge/tokenCodeQuestions';
import { changeAtBank } from '../changeAtBank';
import { type Outcome, request } from '../request';
import { watchSession } from '../watchSession';
import { getTokenInfo } from './tokenStanding';

/** The customer has put the resync off until the next login. */
export const dismissTokenResyncModal = creator(actionTypes.TokenResync.DISMISS);

const tokenResync = request(
  actionTypes.TokenResync,
  (api, tokenCode: string) => api.tokenResync(tokenCode),
  { loader: true },
);

const tokenResyncNext = changeAtBank(
  actionTypes.TokenResyncNext,
  (api, { authenticationToken, tokenCode }: { authenticationToken: string; tokenCode: string }) =>
    api.tokenResyncNext(authenticationToken, tokenCode),
  {
    reload: getTokenInfo,
    isMade: ({ tokenInfo }) => tokenInfo.resyncRequired === false,
    serverError: false,
    sensitive: false,
  },
);

const firstCode = {
  title: 'Token Resync',
  subtitle: rsaModalTexts.tokenResyncTitle,
  submitText: 'Next',
};
const nextCode = {
  title: 'Enter New Token',
  subtitle: rsaModalTexts.tokenResyncNextTitle,
  submitText: 'Resync',
};

/** Sets a token right whose clock has drifted, by two of its codes, one after the other. */
export const resyncToken = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  const first = await askUntilTaken(firstCode, code => dispatch(tokenResync(code)));
  const next =
    first &&
    (await askUntilTaken(nextCode, tokenCode =>
      dispatch(tokenResyncNext({ ...first.data, tokenCode })),
    ));
  if (isLoggedOut()) return;

  if (next) {
    PopupSnackbar.show('Your token was successfully resynced!');
  } else {
    dispatch(dismissTokenResyncModal());
  }
};

/** Asks again for as long as the bank refuses the code. Without one the resync is given up. */
async function askUntilTaken<Data>(
  question: TokenCodeQuestion,
  send: (code: string) => Promise<Outcome<Data>>,
): Promise<{ readonly data: Data } | undefined> {
  const { incorrectTokenCode, default: otherFailure } = rsaModalTexts.errorMessages;
  let errorMessage: string | undefined;
  for (;;) {
    const code = await tokenCodeQuestions.ask({ ...question, errorMessage });
    if (!code) return undefined;
    const outcome = await send(code);
    if (outcome.ok) return outcome;
    if (outcome.reason === 'cancelled') return undefined;
    errorMessage = statusOf(outcome.error) === '401' ? incorrectTokenCode : otherFailure;
  }
}
