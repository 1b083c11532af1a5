import { getIpAddress } from '@/platform/network/ipAddress';
import { platformOS } from '@/platform/platformOS';
import type { Credentials } from '@/platform/storage/credentialStore';
import type {
  SoftTokenAssignment,
  TermsAndConditionsDocument,
  TermsMainSection,
  TermsSection,
  TokenInfo,
  TokenResync,
} from '@/shared/types/auth';
import { filledRecord, flag, nothing, orElse, record, text, wholeList } from '../answers';
import { endpoint } from '../endpoint';

const termsSection = record<TermsSection>({ content: wholeList(text) });

/** Logging in, the session, and the customer's security token. */
export const sessionEndpoints = {
  login: endpoint({
    method: 'POST',
    path: '/api/login',
    body: async ({ username, password }: Credentials, _skipSessionTimer?: boolean) => ({
      username,
      password,
      ip: await getIpAddress(),
      deviceOs: platformOS,
    }),
    requestName: 'Login',
    read: nothing,
    timeoutPeriod: 45_000,
    device: true,
    challenge: true,
    withoutSession: true,
    startsTimer: (_credentials, skipSessionTimer = false) => !skipSessionTimer,
  }),
  extendSession: endpoint({
    method: 'POST',
    path: '/api/session',
    body: () => ({}),
    requestName: 'ExtendSession',
    read: nothing,
    startsTimer: () => true,
  }),
  getTermsAndConditions: endpoint({
    method: 'GET',
    path: '/api/termsAndConditions',
    requestName: 'GetTermsAndConditions',
    read: record<TermsAndConditionsDocument>({
      lastUpdated: text,
      mainSections: wholeList(record<TermsMainSection>({ sections: wholeList(termsSection) })),
    }),
  }),
  getTokenInfo: endpoint({
    method: 'GET',
    path: '/api/rsa/user/token/info',
    requestName: 'GetTokenInfo',
    read: filledRecord<Partial<TokenInfo>>(),
  }),
  tokenResync: endpoint({
    method: 'POST',
    path: '/api/rsa/user/token/resync',
    body: (tokenCode: string) => ({ tokenCode }),
    requestName: 'ResyncToken',
    read: record<TokenResync>({ authenticationToken: text }),
  }),
  tokenResyncNext: endpoint({
    method: 'POST',
    path: '/api/rsa/user/token/resync/next',
    body: (authenticationToken: string, tokenCode: string) => ({ authenticationToken, tokenCode }),
    requestName: 'ResyncNextToken',
    read: nothing,
  }),
  setRsaPin: endpoint({
    method: 'GET',
    path: '/api/rsa/token/setpin',
    requestName: 'SetRsaPin',
    read: nothing,
    device: true,
  }),
  unAssignRsaToken: endpoint({
    method: 'POST',
    path: '/api/rsa/user/token/unassign',
    body: (serialNumber: string) => ({ serialNumber }),
    requestName: 'UnAssignRsaToken',
    read: nothing,
    device: true,
  }),
  rsaTokenSwitchUnassign: endpoint({
    method: 'POST',
    path: '/api/rsa/user/token/switch/unassign',
    body: (serialNumber: string) => ({ serialNumber }),
    requestName: 'RsaTokenSwitchUnassign',
    read: nothing,
    device: true,
    challenge: true,
  }),
  setupRsaProfile: endpoint({
    method: 'GET',
    path: '/api/rsa/user/setup',
    requestName: 'RSAUserSetup',
    read: nothing,
    device: true,
  }),
  checkIfTokenAssigned: endpoint({
    method: 'GET',
    path: '/api/rsa/user/token/info',
    requestName: 'CheckIfTokenAssigned',
    read: record<TokenInfo>({ hasToken: flag }),
  }),
  checkIfHardTokenRequested: endpoint({
    method: 'GET',
    path: '/api/rsa/user/token/has-requested',
    requestName: 'checkIfHardTokenRequested',
    read: filledRecord<{ readonly requested: boolean }>({ requested: orElse(flag, false) }),
    device: true,
  }),
  requestHardToken: endpoint({
    method: 'GET',
    path: '/api/rsa/user/assign/request-token',
    requestName: 'RequestHardToken',
    read: nothing,
  }),
  assignHardToken: endpoint({
    method: 'POST',
    path: '/api/rsa/user/assign/hard',
    body: (serialNumber: string) => ({ serialNumber }),
    requestName: 'AssignHardToken',
    read: nothing,
  }),
  assignSoftToken: endpoint({
    method: 'POST',
    path: '/api/rsa/user/assign/soft',
    body: () => ({ deviceType: platformOS === 'ios' ? 'Iphone' : 'Android' }),
    requestName: 'AssignSoftToken',
    read: record<SoftTokenAssignment>({
      distributionDetails: record<SoftTokenAssignment['distributionDetails']>({
        activationUrl: text,
      }),
    }),
    device: true,
  }),
};
