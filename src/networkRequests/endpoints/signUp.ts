import { getIpAddress } from '@/platform/network/ipAddress';
import type { AccessCode, CardCheck, NewUser, PinProblem } from '@/shared/types/signUp';
import { nothing, record, text } from '../answers';
import { endpoint } from '../endpoint';

/** Becoming an online customer, and proving who one is. */
export const signUpEndpoints = {
  verifyCard: endpoint({
    method: 'POST',
    path: '/api/user/verify-card',
    body: (debitSubString: string, trn: string) => ({ debitSubString, trn }),
    requestName: 'VerifyCard',
    read: record<CardCheck>(),
  }),
  /** The PIN comes encrypted with the bank's public key. */
  verifyUser: endpoint({
    method: 'POST',
    path: '/api/user/verify',
    body: (debitSubString: string, trn: string, pin: string) => ({ debitSubString, trn, pin }),
    requestName: 'VerifyUser',
    read: nothing,
    timeoutPeriod: 130_000,
  }),
  notifyUser: endpoint({
    method: 'POST',
    path: '/api/user/notify',
    body: (debitSubString: string, trn: string, notificationDetails: PinProblem) => ({
      debitSubString,
      trn,
      notificationDetails,
    }),
    requestName: 'NotifyUser',
    read: nothing,
  }),
  generateAccessCode: endpoint({
    method: 'POST',
    path: '/api/accesscode/generate',
    body: async (debitCardNumber: string, trn: string) => ({
      debitCardNumber,
      trn,
      ipAddress: await getIpAddress(),
    }),
    requestName: 'GenerateAccessCode',
    read: record<AccessCode>({ crmId: text }),
  }),
  checkUsername: endpoint({
    method: 'POST',
    path: '/api/user/check',
    body: (username: string) => ({ username }),
    requestName: 'CheckUsername',
    read: nothing,
  }),
  createUsername: endpoint({
    method: 'POST',
    path: '/api/user/create',
    body: async (user: NewUser) => ({
      customerId: user.username,
      debitCardNumber: user.debitCardNumber,
      ipAddress: await getIpAddress(),
      password: user.password,
      trn: user.trn,
      verificationCode: user.verificationCode,
      verificationMethod: user.verificationMethod,
    }),
    requestName: 'CreateUsername',
    read: nothing,
    timeoutPeriod: 130_000,
  }),
};
