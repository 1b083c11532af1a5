import { platformOS } from '@/platform/platformOS';
import { roundToCents } from '@/shared/money/money';
import type { EstimatedWait, LiveChatContext } from '@/shared/types/liveChat';
import type {
  FieldOption,
  NewAccountApplication,
  NewAccountFlowData,
  NewAccountProduct,
  NewAccountSubmission,
  ProductFormField,
  ProductFormSection,
} from '@/shared/types/newAccount';
import type { CustomerInfo, UserProfile, UserProfileChanges } from '@/shared/types/profile';
import type {
  AtmRecord,
  FaqCategory,
  FxRate,
  SurveyAnswers,
  SurveyStatus,
} from '@/shared/types/tools';
import { getAppVersion } from '@/shared/versions';
import {
  filledRecord,
  flag,
  list,
  listOrNone,
  nothing,
  number,
  orElse,
  record,
  text,
  textsOrEmpty,
  wholeList,
} from '../answers';
import { endpoint, path } from '../endpoint';

const formField = record<ProductFormField>({
  name: text,
  options: listOrNone(record<FieldOption>({ description: text })),
});

const formSection = record<ProductFormSection>({ fields: wholeList(formField) });

const product = record<NewAccountProduct>({
  code: text,
  name: text,
  benefits: listOrNone(text),
  sections: wholeList(formSection),
});

const faq = record<FaqCategory['faqs'][number]>({ question: text, answer: listOrNone(text) });

/** What customers do for themselves: profile, tools, help, feedback and new accounts. */
export const toolEndpoints = {
  getUserProfile: endpoint({
    method: 'GET',
    path: '/api/user/profile',
    requestName: 'GetUserProfile',
    read: filledRecord<UserProfile>(textsOrEmpty('firstName', 'lastName', 'currentDateTime')),
  }),
  getUserProfileInfo: endpoint({
    method: 'GET',
    path: '/api/user/getCustomerInfo',
    requestName: 'UserProfileInfo',
    read: filledRecord<CustomerInfo>(
      textsOrEmpty('email', 'cellPhone', 'homePhone', 'trn', 'dob', 'gender', 'address'),
    ),
  }),
  updateUserProfile: endpoint({
    method: 'POST',
    path: '/api/user/updateInfo',
    body: (changes: UserProfileChanges) => changes,
    requestName: 'UpdateUserProfile',
    read: nothing,
    device: true,
    challenge: true,
  }),

  getAtms: endpoint({
    method: 'GET',
    path: '/api/abmLocations',
    requestName: 'FetchAtmLocations',
    read: list(record<AtmRecord>(textsOrEmpty('branchName', 'branchStreetName', 'branchType'))),
  }),
  getFxRates: endpoint({
    method: 'GET',
    path: (baseCurrency?: string, counterCurrency?: string) =>
      baseCurrency && counterCurrency
        ? path`/api/fxrates/${baseCurrency}/${counterCurrency}`
        : '/api/fxrates',
    requestName: 'FetchFxRates',
    read: list(
      record<FxRate>({ baseCurrency: text, counterCurrency: text, rateCode: text, units: number }),
    ),
  }),

  getFaq: endpoint({
    method: 'GET',
    path: '/api/faq',
    requestName: 'GetFaqs',
    read: list(record<FaqCategory>({ categoryTitle: text, faqs: listOrNone(faq) })),
  }),
  getLiveChatContext: endpoint({
    method: 'GET',
    path: '/api/liveChat/context',
    requestName: 'GetLiveChatContext',
    read: record<LiveChatContext>({ contextId: text }),
  }),
  getLiveChatEstimatedWaitTime: endpoint({
    method: 'POST',
    path: '/api/liveChat/estimatedWaitTime',
    body: ({ attributeName }: { readonly attributeName: string }) => {
      const [group = '', value = ''] = attributeName.split('.');
      return { attributes: { [group]: [value] } };
    },
    requestName: 'EstimatedWaitTime',
    read: record<EstimatedWait>({ estimatedWaitTime: orElse(number, 0) }),
  }),
  checkNps: endpoint({
    method: 'POST',
    path: '/api/nps/check',
    body: () => ({ os: platformOS, version: getAppVersion() }),
    requestName: 'CheckNps',
    // In doubt, nobody is asked a second time.
    read: record<SurveyStatus>({ surveyCompleted: orElse(flag, true) }),
  }),
  submitNps: endpoint({
    method: 'POST',
    path: '/api/nps/submitSurvey',
    body: ({ score, reason }: SurveyAnswers) => ({
      score,
      ...(reason && { reason }),
      os: platformOS,
      version: getAppVersion(),
    }),
    requestName: 'SubmitNps',
    read: nothing,
  }),

  getNewAccountOpeningFlowData: endpoint({
    method: 'GET',
    path: '/api/newAccount/flowData',
    requestName: 'GetAccountOpeningFlowData',
    read: record<NewAccountFlowData>({ products: list(product) }),
  }),
  submitNewBankAccountApplication: endpoint({
    method: 'POST',
    path: '/api/newAccount/existing/submitApplication',
    body: (application: NewAccountApplication) => {
      const deposit = application.estimatedMonthlyDeposit;
      return { ...application, estimatedMonthlyDeposit: deposit && roundToCents(deposit) };
    },
    requestName: 'SubmitNewBankAccountApplication',
    read: record<NewAccountSubmission>({
      submitted: flag,
      complete: orElse(flag, false),
      ...textsOrEmpty('requestID', 'accountNumber'),
    }),
    timeoutPeriod: 75_000,
    device: true,
    challenge: true,
  }),
};
