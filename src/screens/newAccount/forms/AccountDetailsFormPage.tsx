/*
 * Asks for the details of the new account, with fields that depend on the chosen product, and for
 * some customers whether to add the account to their debit card. The fields live in the entry
 * form, which validates them, while the answer about the card is held beside it in local state.
 * Pressing the button brings the two together: both are dispatched to the store, and the next step
 * opens.
 */
import { useRef, useState } from 'react';
import { EntryForm } from '@/components/forms/EntryForm';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import type { LongPageHandle } from '@/components/scrolling/LongPage';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { formConstants } from '@/shared/formConstants';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectChosenProduct } from '@/state/selectors/newAccount';
import { NewAccountOpeningPage } from '../NewAccountOpeningPage';
import { keepAccountDetails, selectOffersDebitCard, validate } from './accountDetails';
import { accountDetailsFields, type FormValues } from './productFields';
import { YesOrNo } from './YesOrNo';

/** Step 2: what the bank asks about the account itself. */
export function AccountDetailsFormPage() {
  const dispatch = useAppDispatch();
  const product = useAppSelector(selectChosenProduct);
  const offersDebitCard = useAppSelector(selectOffersDebitCard);
  // Undefined means not answered yet, which must stay distinct from `false`, the answer "NO".
  const [addAccountToCard, setAddAccountToCard] = useState<boolean>();
  // Lets the set of fields scroll the page to its end, through the frame that passes the ref on.
  const page = useRef<LongPageHandle>(null);
  // Starts empty, so the button's state rests on what `validate` makes of missing values.
  const form = useEntryForm<FormValues>(formConstants.newAccountDetailsOfAccount, {
    initialValues: {},
    validate,
  });

  // Reached only through the footer button, so the form is valid and the question about the card,
  // if it was asked, has been answered.
  function onSubmit() {
    dismissKeyboard();
    // Dispatched before the route changes, so that the details are handed over before the next
    // step opens. Where no card is offered, the answer is passed as undefined.
    dispatch(keepAccountDetails(form.values, addAccountToCard));
    router.push(sceneNames.NEW_ACCOUNT_MORE_ABOUT_YOU_PAGE);
    logEvent('Open_Account_Account_Details_Next_Tapped');
  }

  // The button needs a valid form and, where the question is shown, an answer of either kind: "NO"
  // enables it just as "YES" does. Comparing with undefined matters here, as a plain truth test
  // would block customers who decline.
  return (
    <NewAccountOpeningPage
      ref={page}
      isNextButtonEnabled={form.isValid && (!offersDebitCard || addAccountToCard !== undefined)}
      onSubmit={onSubmit}
    >
      <EntryForm form={form}>
        <TextFieldSet
          textFields={accountDetailsFields(product)}
          scrollToBottom={() => page.current?.scrollToEnd()}
        />
      </EntryForm>
      {offersDebitCard && (
        <YesOrNo
          question="Add Account to Debit Card?"
          yes="YES"
          no="NO"
          answer={addAccountToCard}
          onAnswer={setAddAccountToCard}
        />
      )}
    </NewAccountOpeningPage>
  );
}
