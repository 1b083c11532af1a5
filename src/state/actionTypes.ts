import type { RequestGroup } from './action';

/** Single constants: each text is its own key. */
function constants<const Text extends string>(...texts: Text[]) {
  return Object.fromEntries(texts.map(text => [text, text])) as { readonly [T in Text]: T };
}

/** Requests as single constants: `GET_FAQ_REQUEST`, `GET_FAQ_SUCCESS` and `GET_FAQ_FAILURE`. */
function steps<const Base extends string>(...bases: Base[]) {
  return constants(...bases.flatMap(base => Object.values(request(base))));
}

/** The three texts of a request group, from its base text. */
function request<Base extends string>(base: Base) {
  return {
    REQUEST: `${base}_REQUEST`,
    SUCCESS: `${base}_SUCCESS`,
    FAILURE: `${base}_FAILURE`,
  } as const satisfies RequestGroup;
}

/** Every text that an action's `type` may hold. Screens branch on them. */
// biome-ignore format: a list this long is easier to scan in full lines
export const actionTypes = {
  // App frame
  ...constants(
    'GET_STATE', 'SET_STATE', 'SET_STORE', 'SET_PLATFORM', 'SET_VERSION', 'SET_API_KEY', 'SET_TRACE_ID',
    'GET_IP_REQUEST', 'GET_IP_SUCCESS', 'SET_IP', 'INTERNET_CONNECTION_TEST', 'NETWORK_CONNECTIVITY_CHANGE',
    'SERVER_ERROR', 'CLEAR_SERVER_ERROR', 'TOGGLE_IS_FETCHING', 'SET_REQUEST_MADE_STATUS', 'SET_ROOTED_STATUS',
    'IS_MENU_PATH', 'SET_IS_MENU_VISIBLE', 'SET_IS_MAIN_MENU_NEW_BADGE_VISIBLE', 'SET_IS_NPS_SLIDE_UP_MODAL_VISIBLE',
    'SET_TRANSACTION_TYPE', 'CLEAR_TRANSACTION_TYPE', 'SET_HAS_DONE_TRANSACTION', 'GET_HAS_DONE_TRANSACTION',
    'SET_BIOMETRY_TYPE', 'SET_BIOMETRY_AUTHENTICATION_STATUS', 'SET_AUTOMATIC_BIOMETRIC_AUTHENTICATION_STATUS',
    'AUTOMATIC_BIOMETRIC_AUTHENTICATION_USED', 'SET_PRIMO_AD_STATUS', 'GET_SELECTED_STATEMENT_DATE',
    'SELECTED_ACCOUNT_CARD', 'SET_SELECTED_ACCOUNT', 'CLEAR_SELECTED_ACCOUNT', 'EDIT_BENEFICIARY_CHANGED',
    'EDIT_BENEFICIARY_FORM_IS_EMPTY',
  ),
  ...steps('CHECK_UPDATES', 'GET_APP_FEATURES_DETAILS', 'GET_TOGGLED_FEATURES'),
  ReportDiscrepancy: request('REPORT_DISCREPANCY'),

  // Overlays
  ...constants(
    'TOGGLE_ACTIVE_MODAL', 'TOGGLE_MODAL', 'TOGGLE_ERROR_MODAL', 'TOGGLE_SPINNER', 'TOGGLE_SESSION_MODAL', 'TOGGLE_TEXT',
    'SHOW_WEB_VIEW', 'TOGGLE_WEB_VIEW', 'CLEAR_WEB_VIEW',
  ),

  // Session
  ...constants(
    'UPDATE_SESSION_TOKEN_REQUEST_SUCCESS', 'UPDATE_SESSION_TOKEN_REQUEST_FAILURE', 'REFRESH_TOKEN_STATE',
    'RESET_SESSION', 'SET_SESSION_TOKEN', 'DELETE_TOKEN_REQUEST', 'DELETE_TOKEN_SUCCESS',
  ),
  ...steps('SESSION_TOKEN'),
  UpdateSessionToken: request('UPDATE_SESSION_TOKEN'),

  // Login and logout
  ...constants(
    'LOGIN', 'LOGOUT', 'LOGGED_IN', 'LOGGED_OUT', 'LOGOUT_SUCCESS', 'ON_LOGIN_STATE_CHANGE', 'ON_AUTH_FORM_FIELD_CHANGE',
    'BIOMETRIC_LOGIN_REQUEST', 'BIOMETRIC_LOGIN_SUCCESS', 'CLEAR_LOGIN', 'CLEAR_LOGIN_ERROR', 'CLEAR_LOGIN_STATE',
    'SET_USERNAME', 'SET_PASSWORD', 'SHOW_PASSWORD', 'CLEAR_PASSWORD', 'SAVE_CREDENTIALS', 'CLEAR_CREDENTIALS',
    'SET_SESSION_ID', 'SET_CRM_ID', 'INVALID_USERNAME', 'INVALID_PASSWORD', 'INVALID_PASSWORD_BIOMETRIC',
    'LOGIN_DISABLED', 'LOGIN_NOT_ALLOWED', 'QUICK_SEND_SETUP_LOGIN_SUCCESS', 'QUICK_SEND_SETUP_LOGIN_FAILURE',
    'SAVE_USERNAME_DECISION',
  ),
  ...steps('LOGIN', 'QUICK_SEND_LOGIN', 'SAVE_USERNAME', 'REMOVE_USERNAME', 'GET_USERNAME'),

  // Enrolment and security token
  ...constants(
    'INITIAL_USER_CHALLENGE', 'SUBSEQUENT_USER_CHALLENGE', 'USER_DENIED_ACCESS', 'RSA_TOKEN_REQUIRED',
    'STORE_OTP', 'RESET_OTP_PIN', 'CLEAR_RSA_STATE',
  ),
  AccessCode: { ...request('GENERATE_ACCESS_CODE'), CLEAR: 'GENERATE_ACCESS_CODE_FAILURE_CLEAR' },
  VerifyCard: { ...request('VERIFY_CARD'), CLEAR: 'VERIFY_CARD_CLEAR' },
  NotifyUser: { ...request('NOTIFY_USER'), SET: 'NOTIFY_USER_SET', CLEAR: 'NOTIFY_USER_CLEAR' },
  CreateUsername: { ...request('CREATE_USERNAME'), CLEAR: 'CREATE_USERNAME_FAILURE_CLEAR' },
  CheckUsername: request('CHECK_USERNAME'),
  VerifyUser: request('SET_VERIFY_USER'),
  SetupRsaProfile: { ...request('SETUP_RSA_PROFILE'), CLEAR: 'CLEAR_RSA_SEECURITY_SETUP' },
  RequestHardToken: { ...request('REQUEST_HARD_TOKEN'), CLEAR: 'REQUEST_HARD_TOKEN_FAILURE_CLEAR' },
  AssignHardToken: request('ASSIGN_HARD_TOKEN'),
  AssignSoftToken: request('ASSIGN_SOFT_TOKEN'),
  UnAssignRsaToken: request('UN_ASSIGN_RSA_TOKEN'),
  RsaTokenSwitchUnassign: request('RSA_TOKEN_SWITCH_UNASSIGN'),
  CheckToken: request('REQUEST_TOKEN_CHECK'),
  CheckHardTokenRequested: request('REQUEST_HARD_TOKEN_CHECK'),
  SetRsaPin: request('SET_RSA_PIN'),
  GetTokenInfo: request('GET_TOKEN_INFO'),
  TokenResync: { ...request('TOKEN_RESYNC'), CLEAR: 'TOKEN_RESYNC_CLEAR', DISMISS: 'TOKEN_RESYNC_DISMISS' },
  TokenResyncNext: request('TOKEN_RESYNC_NEXT'),

  // Questions, and terms
  ...constants('CLEAR_FAQ_ERROR', 'CLEAR_TERMS_AND_CONDITIONS_ERROR'),
  ...steps('GET_FAQ', 'GET_TERMS_AND_CONDITIONS'),

  // Accounts, statements and cards
  ...constants('CLEAR_ACCOUNT_DETAILS', 'CLEAR_TOGGLE_CREDIT_CARD_STATUS'),
  ...steps(
    'GET_ACCOUNT_DETAILS', 'GET_ADDITIONAL_TRANSACTIONS', 'GET_BENEFICIARY_DETAILS', 'GET_LOAN_ACCOUNT',
    'GET_DEPOSIT_ACCOUNT', 'GET_CREDIT_CARD_DETAILS', 'TOGGLE_CREDIT_CARD_STATUS', 'REPORT_LOST_OR_STOLEN',
  ),
  Accounts: request('GET_ACCOUNTS'),
  FinacleAccounts: request('GET_FINACLE_ACCOUNTS'),
  FinacleAccountDetails: request('GET_FINACLE_ACCOUNT_DETAILS'),
  PrimeAccounts: request('GET_PRIME_ACCOUNTS'),
  CreditCardAccounts: request('GET_CREDIT_CARD_ACCOUNTS'),
  CapitalMarketAccounts: request('GET_CAPITAL_MARKET_ACCOUNTS'),
  CapitalMarketAccountDetails: request('GET_CAPITAL_MARKET_ACCOUNTS_DETAILS'),
  SelectedAssetDetails: request('SET_SELECTED_ASSET_DETAILS'),
  accountAlias: {
    createAccountAliases: request('CREATE_ACCOUNT_ALIAS'),
    getAccountAlias: request('GET_ACCOUNT_ALIAS'),
    updateAccountAlias: request('UPDATE_ACCOUNT_ALIAS'),
    deleteAccountAlias: request('DELETE_ACCOUNT_ALIAS'),
  },
  GetBankAccountStatements: request('GET_BANK_ACCOUNT_STATEMENTS'),
  GetBankAccountStatementDetails: request('GET_BANK_ACCOUNT_STATEMENT_DETAILS'),
  GetCreditCardStatements: request('GET_CREDIT_CARD_STATEMENTS'),
  GetLumioCardStatus: request('GET_LUMIO_CARD_STATUS'),
  UpdateLumioCardStatus: request('UPDATE_LUMIO_CARD_STATUS'),
  ManageDebitCard: {
    GET_STATUS_REQUEST: 'GET_DEBIT_CARD_STATUS_REQUEST',
    GET_STATUS_SUCCESS: 'GET_DEBIT_CARD_STATUS_SUCCESS',
    GET_STATUS_FAILURE: 'GET_DEBIT_CARD_STATUS_FAILURE',
    CLEAR_STATUS: 'CLEAR_TOGGLE_DEBIT_CARD_STATUS',
    ...steps('CHANGE_DEBIT_CARD_STATUS'),
  },

  // Transfers and beneficiaries
  ...constants(
    'SOURCE_ACCOUNT_SELECTED', 'DESTINATION_ACCOUNT_SELECTED', 'DESTINATION_TYPE_SELECTED', 'TRANSFER_AMOUNT_SELECTED',
    'TRANSFER_CURRENCY_SELECTED', 'TRANSFER_REMARKS_SELECTED', 'TRANSFER_EFFECTIVE_DATE_SELECTED', 'TRANSFER_CANCELLED',
    'CLEAR_STATUS_CODE', 'CLEAR_TRANSFER_ERROR', 'MAKE_ANOTHER_TRANSFER', 'CLEAR_TRANSFER_STATE', 'SET_TRANSFER_STATE',
    'CLEAR_BENEFICIARY',
  ),
  ...steps(
    'TRANSFER', 'GET_OTHER_BENEFICIARY_DETAILS', 'GET_BENEFICIARY', 'ADD_BENEFICIARY', 'EDIT_BENEFICIARY',
    'DELETE_BENEFICIARY', 'EDIT_OTHER_BANK_BENEFICIARY', 'DELETE_OTHER_BANK_BENEFICIARY',
  ),
  ParticipatingBanks: request('GET_PARTICIPATING_BANKS'),
  GetNextBusinessDate: request('GET_NEXT_BUSINESS_DATE'),

  // Quick Send
  ...constants(
    'GET_FREQUENT_QUICK_SEND_ZAV_BENEFICIARIES_SUCCESS', 'GET_FREQUENT_QUICK_SEND_OTHER_BANK_BENEFICIARIES_SUCCESS',
    'GET_FREQUENT_REQUESTED_BENEFICIARIES_SUCCESS', 'SET_QUICK_SEND_DEEP_LINK_DATA', 'CLEAR_QUICK_SEND_DEEP_LINK_DATA',
    'QUICK_SEND_LOADED',
  ),
  GetQuickSendAccount: {
    ...request('QUICK_SEND_ACCOUNT'),
    SET: 'QUICK_SEND_ACCOUNT_SET',
    RESET: 'QUICK_SEND_ACCOUNT_RESET',
  },
  QuickRequestPushNotification: {
    ...request('SEND_QUICK_REQUEST_PUSH_NOTIFICATION'),
    CLEAR: 'CLEAR_QUICK_REQUEST_PUSH_NOTIFICATION_STATE',
  },

  // Bill payments
  ...constants(
    'CLEAR_BILL_PAYEES_ERROR', 'BILL_PAYMENT_SOURCE_ACCOUNT_SELECTED', 'BILL_PAYMENT_AMOUNT_SET', 'BILL_DESCRIPTION_SET',
    'PAY_ANOTHER_BILL', 'CLEAR_BILL_PAYMENT_ERROR', 'BILL_PAYMENT_CLEAR', 'SET_BILL_PAYMENT_DETAIL',
    'SET_BILL_PAYMENT_DETAIL_AMOUNT', 'SET_BILL_PAYMENT_DETAIL_DESTINATION_ACCOUNT',
    'SET_BILL_PAYMENT_DETAIL_SOURCE_ACCOUNT', 'REMOVE_BILL_PAYMENT_DETAIL', 'CLEAR_BILL_PAYMENT_DETAILS',
  ),
  ...steps('GET_BILL_PAYEES', 'BILL_PAYMENT'),
  Payees: {
    Add: request('ADD_PAYEE'),
    Delete: request('DELETE_PAYEE'),
    UPDATE: request('UPDATE_PAYEE'),
    GetMerchants: request('GET_MERCHANTS'),
    GetMerchantDetails: request('GET_MERCHANT_DETAILS'),
    CLEAR: 'MANAGE_PAYEE_CLEAR',
  },
  RecurringBillPayments: {
    AddRecurringBillPayment: request('ADD_RECURRING_BILL_PAYMENT'),
    EditRecurringBillPayment: request('EDIT_RECURRING_BILL_PAYMENT'),
    CancelRecurringBillPayment: request('CANCEL_RECURRING_BILL_PAYMENT'),
    GetRecurringBillPayments: request('GET_RECURRING_BILL_PAYMENTS'),
    ...constants(
      'CLEAR_ADD_RECURRING_BILL_PAYMENT', 'CLEAR_EDIT_RECURRING_BILL_PAYMENT', 'CLEAR_RECURRING_BILL_PAYMENTS',
      'REMOVE_RECURRING_BILL_PAYMENT',
    ),
  },
  BillPaymentHistory: {
    ...request('GET_BILL_PAYMENT_HISTORY'),
    CLEAR: 'CLEAR_BILL_PAYMENT_HISTORY',
    CLEAR_ERROR: 'CLEAR_BILL_PAYMENT_HISTORY_ERROR',
  },

  // Mobile top-up
  ...constants(
    'SET_MOBILE_TOP_UP_SOURCE_ACCOUNT', 'SET_MOBILE_TOP_UP_RECIPIENT_ACCOUNT', 'SET_MOBILE_TOP_UP_AMOUNT',
    'SET_MOBILE_TOP_UP_SERVICE_PROVIDER', 'CLEAR_MOBILE_TOP_UP', 'CLEAR_MOBILE_TOP_UP_AMOUNT', 'CLEAR_MOBILE_TOP_UP_ERROR',
    'CLEAR_ADD_MOBILE_TOP_UP_RECIPIENT', 'CLEAR_MOBILE_TOP_UP_RECIPIENTS_ERROR',
  ),
  MobileTopUp: request('MOBILE_TOP_UP'),
  AddMobileTopUpRecipient: request('ADD_MOBILE_TOP_UP_RECIPIENT'),
  GetMobileTopUpRecipients: request('GET_MOBILE_TOP_UP_RECIPIENTS'),

  // New account opening
  ...constants(
    'SET_SELECTED_NEW_ACCOUNT_PRODUCT', 'SET_OPEN_NEW_ACCOUNT_SELECTED_PRODUCT_CODE',
    'SET_OPEN_NEW_ACCOUNT_SELECTED_BRANCH', 'SET_OPEN_NEW_ACCOUNT_SELECTED_CURRENCY',
    'SET_OPEN_NEW_ACCOUNT_SELECTED_ACCOUNT_PURPOSE', 'SET_OPEN_NEW_ACCOUNT_SELECTED_MONTHLY_DEPOSIT',
    'SET_OPEN_NEW_ACCOUNT_SELECTED_SOURCE_OF_FUNDS', 'SET_OPEN_NEW_ACCOUNT_SELECTED_SOURCE_OF_INCOME',
    'SET_OPEN_NEW_ACCOUNT_SELECTED_ADD_ACCOUNT_TO_CARD', 'SET_OPEN_NEW_ACCOUNT_SELECTED_COUNTRY_OF_BIRTH',
    'SET_OPEN_NEW_ACCOUNT_SELECTED_JAMAICA_TAX_RESIDENT', 'SET_OPEN_NEW_ACCOUNT_SELECTED_FOREIGN_COUNTRY_TAX_RESIDENT',
    'SET_OPEN_NEW_ACCOUNT_SELECTED_SPECIFIED_US_PERSON', 'SET_OPEN_NEW_ACCOUNT_TERMS_OF_CONDITION_AGREED',
    'SET_OPEN_NEW_ACCOUNT_ACCEPTED_CREDIT_BUREAU_CONSENT', 'CLEAR_OPEN_NEW_ACCOUNT_STATE',
    'CLEAR_SUBMITTED_APPLICATION_RESPONSE',
  ),
  GetNewAccountOpeningFlowData: request('GET_NEW_ACCOUNT_OPENING_INFORMATION'),
  OpenNewBankAccount: request('OPEN_NEW_BANK_ACCOUNT'),

  // Profile, tools and survey
  ...constants('CLEAR_FXRATES'),
  ...steps('GET_FXRATES', 'GET_ATMS', 'SUBMIT_NPS', 'CHECK_NPS'),
  UserProfile: request('GET_USER_PROFILE'),
  GetUserProfileInfo: request('GET_USER_PROFILE_INFO'),
  UpdateUserProfile: request('UPDATE_USER_PROFILE'),

  // Notifications and offers
  ...constants('UPDATE_OFFERS_READ'),
  GetOffers: request('GET_OFFERS'),
  GetNotifications: request('GET_NOTIFICATIONS'),
  SetOpenedNotificationStatus: request('SET_OPENED_NOTIFICATION_STATUS'),
  SetReadNotificationStatus: request('SET_READ_NOTIFICATION_STATUS'),
  SetReceivedNotificationStatus: request('SET_RECEIVED_NOTIFICATION_STATUS'),
  PushNotificaion: { SET: 'SET_PUSH_NOTIFICATION', CLEAR: 'CLEAR_PUSH_NOTIFICATION', MARK_OPENED: 'MARK_OPENED' },
  FirebasePushNotification: { SET: 'SET_FIREBASE_PUSH_NOTIFICATION', CLEAR: 'CLEAR_FIREBASE_PUSH_NOTIFICATION' },
  RegisterDevice: request('REGISTER_DEVICE'),
  DeregisterDevice: request('DEREGISTER_DEVICE'),
  GetRegisteredDevices: request('GET_REGISTERED_DEVICES'),
  EnableDevice: request('ENABLE_DEVICE'),
  DisableDevice: request('DISABLE_DEVICE'),
  DisableAllDevices: request('DISABLE_ALL_DEVICES'),
  GetPushNotificationRegistrationStatus: request('GET_PUSH_NOTIFICATION_REGISTRATION_STATUS'),
  GetPushNotificationSubscriptionStatus: request('GET_PUSH_NOTIFICATION_SUBSCRIPTION_STATUS'),
  SavePushNotificationSubscriber: request('SAVE_PUSH_NOTIFICATIONS_SUBSCRIBER'),
  SubscribeToPushNotifications: request('SUBSCRIBE_TO_PUSH_NOTIFICATIONS'),
  UnsubscribeFromPushNotifications: request('UNSUBSCRIBE_FROM_PUSH_NOTIFICATIONS'),

  // Live chat
  GetLiveChatContext: { ...request('AUTHENTICATE_LIVE_CHAT'), CLEAR: 'CLEAR_AUTHENTICATE_LIVE_CHAT' },
  LiveChatEstimatedWaitTime: {
    ...request('LIVE_CHAT_ESTIMATED_WAIT_TIME'),
    CLEAR: 'CLEAR_GET_ESTIMATED_WAIT_TIME',
  },
  LiveChat: {
    ...constants(
      'ADD_PARTICIPANT_UPDATE_TO_CHAT_QUEUE', 'SET_CONNECTION_STATUS', 'SET_CHAT_STATUS', 'IS_AGENT_TYPING',
      'ADD_INBOUND_MESSAGE_TO_CHAT_QUEUE', 'ADD_OUTBOUND_MESSAGE_TO_CHAT_QUEUE', 'ADD_TOPIC_SELECTION_TO_QUEUE',
      'SELECT_CHAT_TOPIC', 'UPDATE_TOPIC_SELECTION_QUEUE', 'CLEAR_LIVE_CHAT',
    ),
    ...steps('SEND_MESSAGE'),
  },
} as const;

type SingleRequest = {
  [Key in keyof typeof actionTypes]: Key extends `${infer Base}_REQUEST` ? Base : never;
}[keyof typeof actionTypes];

/** The group of a request whose texts are single constants: `requestTypes('GET_FAQ')`. */
export function requestTypes<Base extends SingleRequest>(base: Base) {
  return request(base);
}
