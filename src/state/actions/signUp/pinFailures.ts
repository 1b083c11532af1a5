import { textIn } from '@/shared/errors';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { PopupSnackbar } from '@/shared/overlays';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import type { PinProblem } from '@/shared/types/signUp';
import type { Thunk } from '../../thunk';
import { notifyUser } from './notifyUser';

const countKey = 'pinVerificationFailedCount';

/** Up to which count each refusal of a card PIN is counted on this phone. */
const limits = new Map([
  ['INVALID_PIN', Number.POSITIVE_INFINITY],
  ['PIN_COOLDOWN', 3],
  ['PIN_LOCKED', 6],
]);

const formsWithPin = [formConstants.pinVerification, formConstants.userVerification];

type CardHolder = { readonly debitSubString: string; readonly trn: string };

/** Where the failure is a refused card PIN: counts it, has it typed anew, tells why, and answers true. */
export const tellPinFailure =
  (
    failure: unknown,
    { debitSubString, trn }: CardHolder,
    reason: PinProblem['reason'],
  ): Thunk<Promise<boolean>> =>
  async dispatch => {
    const pinVerificationErrorState = textIn(failure, 'error');
    const limit = limits.get(pinVerificationErrorState);
    if (limit === undefined) return false;

    const attempt = await countPinFailure(limit);
    dispatch(notifyUser(debitSubString, trn, { attempt, pinVerificationErrorState, reason }));
    const words = textIn(failure, 'errorMessage') || 'The PIN of your card was not accepted.';
    PopupSnackbar.refuse(words, PopupSnackbar.Duration.LONG);
    // The same PIN, sent again and again, would lock the card.
    for (const form of formsWithPin) formEvents.change(form, 'pin', '');
    return true;
  };

/** Returns how many there were on this phone, this one included. */
async function countPinFailure(limit: number): Promise<number> {
  const stored = await getDataFromAsyncStorage(countKey);
  const count = typeof stored === 'number' ? stored : 0;
  if (count >= limit) return count;
  void storeDataToAsyncStorage(countKey, count + 1);
  return count + 1;
}
