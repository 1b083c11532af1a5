import { useSinglePress } from '@/components/buttons/useSinglePress';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { formConstants } from '@/shared/formConstants';
import { addMobileTopUpRecipient, type NewRecipient } from '@/state/actions/topUp/recipients';
import { clearAddMobileTopUpRecipient } from '@/state/actions/topUp/topUp';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { mobileNumberProblem, nicknameProblem } from './recipientProblems';

/**
 * The entry of a new recipient, for the screen that brings the buttons. It draws
 * `AddMobileTopUpRecipientForm` inside an `EntryForm` of this `form`.
 */
export function useNewRecipient(onAdded: () => void) {
  const dispatch = useAppDispatch();
  const payees = useAppSelector(state => state.billPayee.billPayeeAccounts);
  const carrier = useAppSelector(state => state.addMobileTopUpRecipient.serviceProvider);
  const form = useEntryForm<NewRecipient>(formConstants.addMobileTopUpRecipient, {
    initialValues: { mobileNumber: '', nickname: '' },
    validate: ({ mobileNumber, nickname }) => ({
      mobileNumber: mobileNumberProblem(mobileNumber, payees),
      nickname: nicknameProblem(nickname, payees),
    }),
  });
  const canSubmitForm = form.isValid && carrier !== null;

  function discard() {
    form.reset();
    dispatch(clearAddMobileTopUpRecipient());
  }

  const saveRecipient = useSinglePress(async () => {
    if (!canSubmitForm) return;
    if (!(await dispatch(addMobileTopUpRecipient(carrier, form.values)))) return;
    onAdded();
    discard();
  });

  return {
    form,
    canSubmitForm,
    /** Does nothing while the entry is incomplete or on its way. */
    saveRecipient,
    /** Empties the fields and forgets the carrier. */
    discard,
  };
}
