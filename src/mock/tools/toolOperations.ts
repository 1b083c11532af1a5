/*
 * Answers the calls for profile, places, rates, questions, chat, survey and account opening. What
 * a customer can change, the profile and the survey flag, is read from and written to the shared
 * books, so a later call sees it. The rest comes from constants or is computed at the call.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import { newAccountFlowData } from '@/shared/products/newAccountFlowData';
import { bankTime } from '../bankClock';
import type { Books } from '../books';
import { customer } from '../customer';
import { estimatedWaitTime } from '../liveChat/localAgent';
import { refusals } from '../refusals';
import { jsonWebToken } from '../session/sessionToken';
import { faqs } from './faqs';
import { currencyRates, fxRates } from './fxRates';
import { places } from './places';

/**
 * A number is whole or empty: '1', '876' and '5550123' give '+18765550123', but one missing or
 * empty part gives ''.
 */
const phoneNumber = (...parts: readonly (string | null | undefined)[]) =>
  parts.every(Boolean) ? `+${parts.join('')}` : '';

export function toolOperations(books: Books) {
  return {
    getUserProfile: async () => ({
      firstName: customer.firstName.toUpperCase(),
      lastName: customer.lastName.toUpperCase(),
      currentDateTime: bankTime().format('yyyy-MM-dd HH:mm:ss.SSS') ?? '',
      apptentive: jsonWebToken({ sub: customer.crmId, iss: 'ZAV' }),
    }),
    getUserProfileInfo: async () => books.customerInfo,
    // A missing email keeps the stored one, while both phone numbers are built anew from the parts
    // in the changes. The object is replaced, not altered, so a profile handed out earlier stays
    // as it was.
    updateUserProfile: async changes => {
      books.customerInfo = {
        ...books.customerInfo,
        email: changes.email ?? books.customerInfo.email,
        cellPhone: phoneNumber(
          changes.cellPhoneCountryCode,
          changes.cellPhoneAreaCode,
          changes.cellPhoneNumber,
        ),
        homePhone: phoneNumber(
          changes.homePhoneCountryCode,
          changes.homePhoneAreaCode,
          changes.homePhoneNumber,
        ),
      };
    },

    getAtms: async () => places,
    // Naming either currency brings the two USD rates of fxRates, whichever currency it is; naming
    // neither brings the whole table, six currencies with three rates each.
    getFxRates: async (baseCurrency, counterCurrency) =>
      baseCurrency || counterCurrency ? fxRates() : currencyRates(),
    getFaq: async () => faqs,

    getLiveChatContext: async () => ({ contextId: 'qLmXvRtKwZbNcHdPsYgJfA' }),
    getLiveChatEstimatedWaitTime: async () => ({ estimatedWaitTime }),
    checkNps: async () => ({ surveyCompleted: books.isSurveyCompleted }),
    submitNps: async () => {
      books.isSurveyCompleted = true;
    },

    getNewAccountOpeningFlowData: async () => newAccountFlowData,
    // As the method is async, the throw reaches the caller as a rejected promise.
    submitNewBankAccountApplication: async () => {
      throw refusals.unverifiedApplication;
    },
  } satisfies Partial<BankApi>;
}
