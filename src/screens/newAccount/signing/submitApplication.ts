/*
 * Turns the application in the store into a submission, and the bank's answer into a receipt for
 * the summary page. The product and the answers are read first, then the submission is awaited,
 * and only a result leads to a receipt and a new page. Whether that result is complete decides
 * between Success and Pending.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import type {
  NewAccountApplication,
  NewAccountProduct,
  NewAccountSubmission,
} from '@/shared/types/newAccount';
import type { NewAccountReceipt } from '@/shared/types/receipts';
import { submitNewBankAccountApplication } from '@/state/actions/newAccount/submitNewBankAccountApplication';
import { selectChosenProduct } from '@/state/selectors/newAccount';
import type { Thunk } from '@/state/thunk';
import { purposeOfAccountMapping } from './purposeOfAccountMapping';

/** Sends the answers of all steps, and opens the receipt if the bank takes them. */
export const submitApplication =
  (acceptedCreditBureauConsent: boolean): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Read before the wait, so the receipt names the product as it was when the application was
    // sent.
    const product = selectChosenProduct(getState());
    if (!product) return;
    // A copy, which leaves the store's answers as they are. The agreement to the terms is fixed to
    // true, so this may be dispatched only after the customer has agreed.
    const application: NewAccountApplication = {
      ...getState().openNewBankAccount,
      agreedToTermsAndConditions: true,
      acceptedCreditBureauConsent,
    };
    // A purpose without a mapping is still sent; only its event is left out.
    const purpose = purposeOfAccountMapping[application.purposeOfAccount ?? ''];
    if (purpose) logEvent(`Open_Account_Purpose_${purpose}`);

    const submission = await dispatch(submitNewBankAccountApplication(application));
    // Without a result there is no receipt, no status event and no change of page.
    if (!submission) return;

    const receipt = writeReceipt(product, application, submission);
    logEvent(`Open_Account_Submission_${receipt.status}`);
    router.push(sceneNames.TRANSACTION_SUMMARY, {
      transactionType: 'newAccountOpening',
      summaryData: [receipt],
    });
    logEvent('Open_Account_Go_To_Submission_Summary');
  };

function writeReceipt(
  { name, minimumOpeningBalance, maxDaysToFundAccount }: NewAccountProduct,
  { branch, currency }: NewAccountApplication,
  { complete, accountNumber, requestID }: NewAccountSubmission,
): NewAccountReceipt {
  const account = { accountType: name, branch: branch ?? '' };
  // A pending receipt carries the request's ID where a successful one has the account number, and
  // leaves out the terms of funding.
  if (!complete) {
    return { status: 'Pending', newAccountOpening: { ...account, referenceNumber: requestID } };
  }
  const funding = { minimumOpeningBalance, maxDaysToFundAccount, currency: currency ?? '' };
  return { status: 'Success', newAccountOpening: { ...account, accountNumber, ...funding } };
}
