/*
 * Sends the application for a new account and sorts the reply into success, a refusal, or an
 * outcome that nobody can be sure of. A refusal is told in a snackbar, or in a dialog that offers
 * a chat if the profile was at fault. An uncertain outcome sends the customer to a freshly loaded
 * list of accounts, since a second application could open a second account.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { getIndefiniteArticle } from '@/shared/texts/strings';
import type { ChatIssue } from '@/shared/types/liveChat';
import type { NewAccountApplication, NewAccountSubmission } from '@/shared/types/newAccount';
import { selectChosenProduct } from '../../selectors/newAccount';
import type { Thunk } from '../../thunk';
import { getAccounts } from '../accounts/getAccounts';
import { serverError } from '../global/global';
import { behindLoader } from '../global/loader';
import { openLiveChat } from '../liveChat/openLiveChat';
import { type Refusal, sendOrder } from '../MoneyOutcome';

/** Sends an application once. Answers when the bank took it; of all else the customer is told. */
export const submitNewBankAccountApplication =
  (application: NewAccountApplication): Thunk<Promise<NewAccountSubmission | undefined>> =>
  async dispatch => {
    // A failure with one of the `explained` statuses comes back as refused, which means that no
    // account was opened. Others, such as a 500 or a time-out, leave that open and lead to the
    // dialog about checking the accounts.
    const reply = await dispatch(
      sendOrder(api => api.submitNewBankAccountApplication(application), {
        loader: true,
        sensitive: true,
        explained: ['400', '401', '403', '422'],
      }),
    );
    if (reply.status === 'answered' && reply.data.submitted) return reply.data;

    // The bank replied but didn't take the application, so there is no doubt and nothing to check.
    if (reply.status === 'answered') {
      PopupSnackbar.refuse('Failed to open a new account.');
      logEvent('Open_Account_Submission_Failed');
    } else if (reply.status !== 'stopped') {
      // Not awaited: the caller gets its undefined at once, while the dialog may stay open for as
      // long as the customer likes. A stopped order is passed over in silence.
      void dispatch(reply.status === 'refused' ? tellRefusal(reply.refusal) : showErrorModal);
      logEvent('Open_New_Bank_Account_Error');
    }
    return undefined;
  };

/**
 * Only the wording of the detail tells a profile problem from other refusals. A missing detail
 * becomes the text "undefined", which doesn't match, and so gets the general message.
 */
const tellRefusal = (refusal: Refusal): Thunk<unknown> =>
  /unable to validate/i.test(String(refusal.detail))
    ? showValidationErrorModal
    : () => PopupSnackbar.refuse('There was an issue submitting your request. Please try again.');

const header = 'Sorry, An Error Has Occured';

/** The account may have been opened all the same. */
const showErrorModal: Thunk<Promise<void>> = async dispatch => {
  const wantsToCheck = await PopupModal.confirm({
    header,
    body: 'Please check the list of accounts to see if a new account has been created before trying again.',
    yesButtonText: 'Check Accounts',
    deliberate: true,
  });
  if (!wantsToCheck) return;
  router.popTo(sceneNames.ACCOUNT_LISTING);
  // The old list would say that no account was opened, and have the customer open two.
  const isLoaded = await dispatch(behindLoader(getAccounts()));
  // `getAccounts` reports a failure through its result, so without this line the customer would
  // take the old list for a new one.
  if (!isLoaded) dispatch(serverError());
};

/**
 * Shared by the dialog and the chat message, so that the agent reads the same words the customer
 * saw.
 */
const profileProblem = 'There was an issue validating some information on your profile';

const showValidationErrorModal: Thunk<Promise<void>> = async (dispatch, getState) => {
  const wantsToChat = await PopupModal.confirm({
    header,
    body: `${profileProblem}. Chat with one of our agents to rectify this issue.`,
    yesButtonText: 'Chat with Agent',
    noButtonText: 'Dismiss',
  });
  if (!wantsToChat) return;
  // With no product chosen the message speaks of a "new account"; with "Everyday Deposit" it says
  // "an Everyday Deposit account".
  const issue = describeIssue(selectChosenProduct(getState())?.name ?? 'new');
  await dispatch(openLiveChat('Live_Chat_Init_From_Account_Opening', issue));
};

const describeIssue = (productName: string): ChatIssue => ({
  issueMessage: `Hi, I had an issue with creating ${getIndefiniteArticle(productName)} ${productName} account from the mobile app. It said '${profileProblem}'. Could I get some assistance, please?`,
  mainTopicDisplayName: 'Bank Account',
  subTopicAttributeName: 'BankAccount.GeneralQuery',
});
