import { bindActionCreators } from '@reduxjs/toolkit';
import type { AppDispatch, Thunk } from '../thunk';
import * as accountAliases from './accounts/accountAliases';
import * as accountDetails from './accounts/accountDetails';
import * as getAccounts from './accounts/getAccounts';
import * as investments from './accounts/investments';
import * as openAccount from './accounts/openAccount';
import * as auth from './auth/auth';
import * as biometricLogin from './auth/biometricLogin';
import * as challenge from './auth/challenge';
import * as extendSession from './auth/extendSession';
import * as handleLoginFailure from './auth/handleLoginFailure';
import * as login from './auth/login';
import * as loginForm from './auth/loginForm';
import * as loginForRSASetup from './auth/loginForRSASetup';
import * as loginIfRSAEnabled from './auth/loginIfRSAEnabled';
import * as logout from './auth/logout';
import * as receiveCustomer from './auth/receiveCustomer';
import * as releaseToken from './auth/releaseToken';
import * as reportDiscrepancy from './auth/reportDiscrepancy';
import * as resyncToken from './auth/resyncToken';
import { getTokenInfo } from './auth/tokenStanding';
import * as username from './auth/username';
import * as verifyCrmId from './auth/verifyCrmId';
import * as verifyUser from './auth/verifyUser';
import { changeDebitCardStatus, getDebitCardStatus } from './cards/debitCard';
import * as lumioCard from './cards/lumioCard';
import * as reportLostOrStolen from './cards/reportLostOrStolen';
import * as toggleCreditCardStatus from './cards/toggleCreditCardStatus';
import * as checkForUpdates from './global/checkForUpdates';
import * as features from './global/features';
import * as global from './global/global';
import * as modal from './global/modal';
import * as startUp from './global/startUp';
import * as liveChat from './liveChat/liveChat';
import * as newAccount from './newAccount/newAccount';
import * as deviceStatus from './notifications/deviceStatus';
import * as handleNotificationOpenedRouting from './notifications/handleNotificationOpenedRouting';
import * as inbox from './notifications/inbox';
import * as openPushMessage from './notifications/openPushMessage';
import * as pushDevices from './notifications/pushDevices';
import * as pushNotification from './notifications/pushNotification';
import * as billPayee from './payments/billPayee';
import * as billPayment from './payments/billPayment';
import * as merchants from './payments/merchants';
import * as payees from './payments/payees';
import { clearAccessCodeError, generateAccessCode } from './signUp/accessCode';
import * as checkToken from './signUp/checkToken';
import * as notifyUser from './signUp/notifyUser';
import * as securitySetup from './signUp/securitySetup';
import { checkUsername, createUsername } from './signUp/username';
import { verifyCard } from './signUp/verifyCard';
import * as statements from './statements/statements';
import * as nps from './survey/nps';
import * as checkTermsAndConditionsAgreement from './terms/checkTermsAndConditionsAgreement';
import { getTermsAndConditions } from './terms/termsAgreement';
import * as getFaq from './tools/getFaq';
import * as getFxRates from './tools/getFxRates';
import * as getUserProfile from './tools/getUserProfile';
import * as topUp from './topUp/topUp';
import * as beneficiaries from './transfers/beneficiaries';
import * as transfer from './transfers/transfer';
import * as webView from './webView/webView';

/** Every feature's actions. A new file of actions joins by its line here. */
const allActions = {
  ...accountAliases,
  ...accountDetails,
  ...getAccounts,
  ...beneficiaries,
  ...investments,
  ...openAccount,
  ...auth,
  ...biometricLogin,
  ...challenge,
  ...extendSession,
  getTokenInfo,
  ...handleLoginFailure,
  ...login,
  ...loginForm,
  ...loginForRSASetup,
  ...loginIfRSAEnabled,
  ...logout,
  ...receiveCustomer,
  ...releaseToken,
  ...reportDiscrepancy,
  ...resyncToken,
  ...username,
  ...verifyCrmId,
  ...verifyUser,
  changeDebitCardStatus,
  getDebitCardStatus,
  ...lumioCard,
  ...reportLostOrStolen,
  ...toggleCreditCardStatus,
  ...checkForUpdates,
  ...features,
  ...global,
  ...modal,
  ...startUp,
  ...liveChat,
  ...newAccount,
  ...deviceStatus,
  ...inbox,
  ...handleNotificationOpenedRouting,
  ...openPushMessage,
  ...pushDevices,
  ...pushNotification,
  ...billPayee,
  ...billPayment,
  ...merchants,
  ...payees,
  clearAccessCodeError,
  generateAccessCode,
  verifyCard,
  checkUsername,
  createUsername,
  ...checkToken,
  ...notifyUser,
  ...securitySetup,
  ...statements,
  ...checkTermsAndConditionsAgreement,
  getTermsAndConditions,
  ...nps,
  ...getFaq,
  ...getFxRates,
  ...getUserProfile,
  ...topUp,
  ...transfer,
  ...webView,
};

type Answer<Dispatched> = Dispatched extends Thunk<infer Result> ? Result : Dispatched;

/** Calling one creates its action, dispatches it, and answers with what the dispatch returns. */
export type Actions = {
  readonly [Name in keyof typeof allActions]: (typeof allActions)[Name] extends (
    ...values: infer Values
  ) => infer Dispatched
    ? (...values: Values) => Answer<Dispatched>
    : never;
};

export const getAllActions = (dispatch: AppDispatch): Actions =>
  bindActionCreators<typeof allActions, Actions>(allActions, dispatch);
