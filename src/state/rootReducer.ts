import { combineReducers } from '@reduxjs/toolkit';
import type { Action } from './action';
import { actionTypes } from './actionTypes';
import { accountAlias } from './slices/accounts/accountAlias';
import { accountTransactions } from './slices/accounts/accountTransactions';
import { bankAccountStatements } from './slices/accounts/bankAccountStatements';
import { capitalMarketAccounts } from './slices/accounts/capitalMarketAccounts';
import { creditCardStatements } from './slices/accounts/creditCardStatements';
import { finacleAccounts } from './slices/accounts/finacleAccounts';
import { investmentDetails } from './slices/accounts/investmentDetails';
import { primeAccounts } from './slices/accounts/primeAccounts';
import { selectedAsset } from './slices/accounts/selectedAsset';
import { accessCode } from './slices/auth/accessCode';
import { auth } from './slices/auth/auth';
import { rsa } from './slices/auth/rsa';
import { saveUsername } from './slices/auth/saveUsername';
import { securitySetup } from './slices/auth/securitySetup';
import { termsAndConditions } from './slices/auth/termsAndConditions';
import { tokenInfo } from './slices/auth/tokenInfo';
import { tokenResync } from './slices/auth/tokenResync';
import { blockCard } from './slices/cards/blockCard';
import { manageCreditCard } from './slices/cards/manageCreditCard';
import { manageDebitCard } from './slices/cards/manageDebitCard';
import { apiKey } from './slices/global/apiKey';
import { appFeatures } from './slices/global/appFeatures';
import { globalFlags } from './slices/global/globalFlags';
import { modal } from './slices/global/modal';
import { traceId } from './slices/global/traceId';
import { webView } from './slices/global/webView';
import { liveChat } from './slices/liveChat/liveChat';
import { liveChatContext } from './slices/liveChat/liveChatContext';
import { liveChatEstimatedWaitTime } from './slices/liveChat/liveChatEstimatedWaitTime';
import { getNewAccountOpeningFlowData } from './slices/newAccount/getNewAccountOpeningFlowData';
import { openNewBankAccount } from './slices/newAccount/openNewBankAccount';
import { notifications } from './slices/notifications/notifications';
import { offers } from './slices/notifications/offers';
import { billPayee } from './slices/payments/billPayee';
import { billPayment } from './slices/payments/billPayment';
import { getMerchants } from './slices/payments/getMerchants';
import { managePayees } from './slices/payments/managePayees';
import { recurringBillPayments } from './slices/payments/recurringBillPayments';
import { atmLocator } from './slices/tools/atmLocator';
import { currencyConversion } from './slices/tools/currencyConversion';
import { faq } from './slices/tools/faq';
import { userProfile } from './slices/tools/userProfile';
import { addMobileTopUpRecipient } from './slices/topUp/addMobileTopUpRecipient';
import { mobileTopUp } from './slices/topUp/mobileTopUp';
import { beneficiaries } from './slices/transfers/beneficiaries';
import { businessDate } from './slices/transfers/businessDate';
import { ownBankBeneficiaries } from './slices/transfers/ownBankBeneficiaries';
import { quickSend } from './slices/transfers/quickSend';
import { transfer } from './slices/transfers/transfer';

const slices = combineReducers({
  global: globalFlags,
  apiKey,
  traceId,
  appFeatures,
  modal,
  webView,

  auth,
  rsa,
  saveUsername,
  accessCode,
  securitySetup,
  termsAndConditions,
  tokenInfo,
  tokenResync,

  finacleAccounts,
  primeAccounts,
  capitalMarketAccounts,
  accountAlias,
  accountTransactions,
  investmentDetails,
  selectedAsset,
  bankAccountStatements,
  creditCardStatements,

  blockCard,
  manageCreditCard,
  manageDebitCard,

  transfer,
  ownBankBeneficiaries,
  beneficiaries,
  businessDate,
  quickSend,

  billPayee,
  billPayment,
  managePayees,
  getMerchants,
  recurringBillPayments,

  mobileTopUp,
  addMobileTopUpRecipient,

  notifications,
  offers,
  liveChat,
  liveChatContext,
  liveChatEstimatedWaitTime,

  getNewAccountOpeningFlowData,
  openNewBankAccount,

  atmLocator,
  currencyConversion,
  faq,
  userProfile,
});

export type AppState = ReturnType<typeof slices>;

/** Only what belongs to the phone or the bank outlives a logout; the rest is the customer's. */
const outlivingLogout = (state: AppState) => ({
  global: state.global,
  apiKey: state.apiKey,
  traceId: state.traceId,
  saveUsername: state.saveUsername,
  notifications: state.notifications,
  businessDate: state.businessDate,
  quickSend: state.quickSend,
});

export function rootReducer(state: AppState | undefined, action: Action): AppState {
  const isLogout = state && action.type === actionTypes.LOGOUT_SUCCESS;
  return slices(isLogout ? outlivingLogout(state) : state, action);
}
