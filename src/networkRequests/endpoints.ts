import type { ParticipatingBank } from '../shared/types/transfers';
import { endpoint, list, nothing, path } from './endpoint';

/** Every call that the app can make of the bank. */
export const endpoints = {
  getParticipatingOtherBanks: endpoint({
    method: 'GET',
    path: () => '/api/transfers/beneficiaries/otherBank/participatingBanks',
    requestName: 'GetParticipatingOtherBanks',
    read: list<ParticipatingBank>(),
  }),
  deleteBeneficiary: endpoint({
    method: 'DELETE',
    path: (beneficiaryId: string) => path`/api/transfers/beneficiaries/${beneficiaryId}`,
    requestName: 'DeleteBeneficiary',
    read: nothing,
    device: true,
    challenge: true,
  }),
};
