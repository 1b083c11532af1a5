/*
 * Checks where "Yes" leaves the customer when a flow is given up, and which data it clears. The
 * first table runs each action on a real stack of scenes with a mocked dispatch, so only the
 * navigation counts. The second uses a real store, so that the effect of the dispatched actions
 * can be read from the state.
 */
import { openScenes } from '@tests/openScenes';
import { router } from '@/routing/router';
import { type SceneKey, sceneNames } from '@/routing/sceneNames';
import { transactionTypes } from '@/shared/constants';
import { setTransactionType } from '@/state/actions/global/global';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { findDialog } from '../findDialog';

// Requests never settle, so an action that reloads accounts stays pending and no answer can change
// the state during a test.
jest.mock('@/state/actions/openApi', () => ({ openApi: () => new Promise(() => undefined) }));

/** What is left of a stack of scenes after "Yes". */
function sayYes(dialog: string, scenes: readonly SceneKey[]): string[] {
  const { names, detach } = openScenes(...scenes.map(key => sceneNames[key]));
  const { getState } = createAppStore();
  findDialog(dialog)?.yesButtonAction?.({ dispatch: jest.fn(), getState, router });
  detach();
  return names();
}

const home = 'ACCOUNT_LISTING';

// The number says how many scenes remain, counted from the bottom. For the first payee row it is
// 2: of four scenes, home and the list of payees stay, while the choice of merchant and the form
// go.
test.each<[dialog: string, scenes: readonly SceneKey[], left: number]>([
  ['CancelTransactionModal', [home, 'ACCOUNT_SELECTOR', 'BILL_PAYMENT'], 1],
  ['CancelAddBeneficiary', [home, 'MANAGE_BENEFICIARIES', 'ADD_BENEFICIARY'], 2],
  ['CancelAddPayee', [home, 'MANAGE_PAYEES', 'SELECT_MERCHANT', 'ADD_NEW_PAYEE'], 2],
  ['CancelAddPayee', [home, 'ACCOUNT_DETAILS', 'BILL_PAYMENT', 'ADD_NEW_PAYEE'], 3],
  ['CancelAddPayee', [home, 'SETTINGS', 'ADD_NEW_PAYEE'], 1],
  ['CancelEditPayee', [home, 'MANAGE_BILL_PAY', 'MANAGE_PAYEES', 'EDIT_PAYEE'], 2],
  ['CancelEditPayee', [home, 'MANAGE_PAYEES', 'EDIT_PAYEE'], 2],
  ['CancelSecuritySetupModal', [home, 'TOKEN_MANAGEMENT', 'SIGN_UP_SETUP_SOFT_TOKEN'], 1],
])('%s over %j leaves %i', (dialog, scenes, left) => {
  expect(sayYes(dialog, scenes)).toEqual(scenes.slice(0, left).map(key => sceneNames[key]));
});

// Both kinds of data are filled in, an amount of 500 and one bill, and the type decides which
// goes. For a transfer the amount falls to 0 and the bill stays; for a bill payment it is the
// other way round.
test.each([
  [transactionTypes.transfer, { transferred: 0, bills: 1 }],
  [transactionTypes.billPayment, { transferred: 500, bills: 0 }],
])('"Cancel Transaction" forgets the %s and nothing else', (type, left) => {
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.TRANSFER_AMOUNT_SELECTED, payload: 500 });
  dispatch({ type: actionTypes.SET_BILL_PAYMENT_DETAIL, payload: [{ index: 0, amount: 70 }] });
  dispatch(setTransactionType(type));

  findDialog('CancelTransactionModal')?.yesButtonAction?.({ dispatch, getState, router });
  const { transfer, billPayment } = getState();
  expect({ transferred: transfer.amount, bills: billPayment.paymentDetails.length }).toEqual(left);
});
