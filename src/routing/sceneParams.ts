import type { ListType } from '@/shared/constants';
import type { QuickAction, RequestedTransfer } from '@/shared/products/moneyRequests';
import type { Account, CreditCardAccount } from '@/shared/types/accounts';
import type { CapitalMarketAccount } from '@/shared/types/investments';
import type { ChatIssue } from '@/shared/types/liveChat';
import type { BillPayee, Merchant, MerchantField, RecurringPayment } from '@/shared/types/payments';
import type { ReceiptRecord, SceneReceiptType } from '@/shared/types/receipts';
import type { Applicant, ProgressMapping } from '@/shared/types/signUp';
import type { BankStatementEntry, CreditCardStatement } from '@/shared/types/statements';
import type { AnyBeneficiary } from '@/shared/types/transfers';
import type { sceneNames } from './sceneNames';

/** Given where a token is changed, and not at the end of a sign-up. */
type TokenStep = { readonly progressMapping: ProgressMapping } | undefined;

/**
 * What each scene is opened with: ids and data, never callbacks. A scene without a line takes
 * nothing; `| undefined` marks parameters that may be left out.
 */
export type SceneParams = {
  [sceneNames.ACCOUNT_DETAILS]: { readonly account: Account };
  [sceneNames.ASSET_SUMMARY]: { readonly account: CapitalMarketAccount };
  /** The title of the category that the asset was opened from. */
  [sceneNames.ASSET_DETAILS]: { readonly currentAsset: string };
  [sceneNames.LOGIN]: { readonly autoLoginWithBiometric: boolean } | undefined;
  [sceneNames.LIVE_CHAT]: { readonly issue: ChatIssue } | undefined;
  [sceneNames.NOTIFICATIONS]: { readonly tab: number } | undefined;
  [sceneNames.QUICK_SEND_RECIPIENTS]: RequestedTransfer | { readonly quickAction: QuickAction };
  [sceneNames.TERMS_AND_CONDITIONS]: {
    readonly username: string;
    /** The new version, when the customer had accepted an earlier one. */
    readonly lastUpdated: string | null;
  };
  [sceneNames.SIGN_UP_PIN_VERIFICATION]: Omit<Applicant, 'pin'>;
  [sceneNames.SIGN_UP_CREATE_USERNAME]: Applicant;
  [sceneNames.SIGN_UP_CREATE_PASSWORD]: Applicant & { readonly username: string };
  [sceneNames.SIGN_UP_SELECT_TOKEN_TYPE]: TokenStep;
  [sceneNames.SIGN_UP_SETUP_SOFT_TOKEN]: TokenStep;
  [sceneNames.SIGN_UP_REQUEST_HARD_TOKEN]: TokenStep;
  [sceneNames.SIGN_UP_REGISTER_HARD_TOKEN]: TokenStep;
  [sceneNames.STATEMENT_LIST]: { readonly account: Account };
  [sceneNames.STATEMENT_DETAILS]: {
    readonly account: Account;
    readonly statement: BankStatementEntry | CreditCardStatement;
    /** The document, a PDF. */
    readonly base64File: string;
  };
  [sceneNames.MANAGE_CREDIT_CARD]: { readonly account: CreditCardAccount };
  [sceneNames.PAY_CREDIT_CARD_BILL]: { readonly account: CreditCardAccount };
  [sceneNames.ADD_NEW_PAYEE]: {
    readonly selectedMerchant: Merchant;
    readonly fields: readonly MerchantField[];
  };
  [sceneNames.EDIT_PAYEE]: {
    readonly selectedPayee: BillPayee;
    readonly fields: readonly MerchantField[];
  };
  [sceneNames.EDIT_MOBILE_TOP_UP_RECIPIENT]: {
    readonly selectedRecipient: BillPayee;
    readonly fields: readonly MerchantField[];
  };
  [sceneNames.EDIT_RECURRING_BILL_PAYMENT]: { readonly recurringBillPayment: RecurringPayment };
  [sceneNames.TRANSACTION_SUMMARY]: {
    readonly transactionType: SceneReceiptType;
    /** One card each. */
    readonly summaryData: readonly ReceiptRecord[];
    /** False leaves out the way to make another one, as for a credit card's bill. */
    readonly canRepeat?: boolean;
  };
  [sceneNames.PRE_LOGIN_FEATURES]: { readonly initialIndex: number } | undefined;
  [sceneNames.EDIT_BENEFICIARY]: { readonly selectedBeneficiary: AnyBeneficiary };
  [sceneNames.EDIT_OTHER_BANK_BENEFICIARY]: { readonly selectedBeneficiary: AnyBeneficiary };
  [sceneNames.ADD_BENEFICIARY]: { readonly transferBeneficiaryType: ListType };
};
