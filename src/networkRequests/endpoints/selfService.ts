import { platformOS } from '@/platform/platformOS';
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
import { amount, flag, list, nothing, record, text } from '../answers';
import { endpoint, path } from '../endpoint';

const formField = record<ProductFormField>({ options: list(record<FieldOption>()) });

const formSection = record<ProductFormSection>({ fields: list(formField) });

const faq = record<FaqCategory['faqs'][number]>({ answer: list(text) });

/** What customers do for themselves: profile, tools, help, feedback and new accounts. */
export const selfServiceEndpoints = {
  getUserProfile: endpoint({
    method: 'GET',
    path: '/api/user/profile',
    requestName: 'GetUserProfile',
    read: record<UserProfile>({ firstName: text }),
  }),
  getUserProfileInfo: endpoint({
    method: 'GET',
    path: '/api/user/getCustomerInfo',
    requestName: 'UserProfileInfo',
    read: record<CustomerInfo>({ trn: text }),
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
    read: list(record<AtmRecord>({ branchType: text })),
  }),
  getFxRates: endpoint({
    method: 'GET',
    path: (baseCurrency?: string, counterCurrency?: string) =>
      baseCurrency && counterCurrency
        ? path`/api/fxrates/${baseCurrency}/${counterCurrency}`
        : '/api/fxrates',
    requestName: 'FetchFxRates',
    read: list(record<FxRate>({ units: amount })),
  }),

  getFaq: endpoint({
    method: 'GET',
    path: '/api/faq',
    requestName: 'GetFaqs',
    read: list(record<FaqCategory>({ faqs: list(faq) })),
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
    read: record<EstimatedWait>({ estimatedWaitTime: amount }),
  }),
  checkNps: endpoint({
    method: 'POST',
    path: '/api/nps/check',
    body: () => ({ os: platformOS, version: getAppVersion() }),
    requestName: 'CheckNps',
    read: record<SurveyStatus>({ surveyCompleted: flag }),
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
    read: record<NewAccountFlowData>({
      products: list(
        record<NewAccountProduct>({ benefits: list(text), sections: list(formSection) }),
      ),
    }),
  }),
  submitNewBankAccountApplication: endpoint({
    method: 'POST',
    path: '/api/newAccount/existing/submitApplication',
    body: (application: NewAccountApplication) => application,
    requestName: 'SubmitNewBankAccountApplication',
    read: record<NewAccountSubmission>({ submitted: flag }),
    timeoutPeriod: 75_000,
    device: true,
    challenge: true,
  }),
};
