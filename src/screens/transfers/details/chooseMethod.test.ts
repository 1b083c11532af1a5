/*
 * Checks which method ends up in the draft when ACH or RTGS is asked for, depending on the
 * beneficiary's bank and on the features that are on. Each case runs on a store of its own. An
 * empty destinationType means that the choice was refused.
 */
import { featuresOn, landlord } from '@tests/samples';
import { PopupModal } from '@/shared/overlays';
import { selectDestinationAccount } from '@/state/actions/transfers/transfer';
import { createAppStore } from '@/state/store';
import { chooseMethod } from './chooseMethod';

const bothWays = ['otherBankTransferACH', 'otherBankTransferRTGS'];

test.each([
  ['ACH', 'to a bank that takes it', true, bothWays, 'ACH'],
  ['ACH', 'to a bank that does not', false, bothWays, ''],
  ['RTGS', 'to that same bank', false, bothWays, 'RTGS'],
  ['RTGS', 'while it is switched off', true, ['otherBankTransferACH'], ''],
] as const)('%s is asked for %s', async (method, _, isACH, features, chosen) => {
  // The customer agrees to whatever is asked, so no case ends empty for want of a yes.
  jest.spyOn(PopupModal, 'confirm').mockResolvedValue(true);
  const { dispatch, getState } = createAppStore();
  dispatch(featuresOn(...features));
  dispatch(selectDestinationAccount({ ...landlord, isACH }));

  await dispatch(chooseMethod(method));
  expect(getState().transfer.destinationType).toBe(chosen);
});
