/*
 * Runs the confirmation against a stubbed bank and checks what the dialog lists, what is posted,
 * whether the open screen follows new data, and when a transfer is counted as frequent. The drafts
 * are built with the actions of the store and of the choosing screens, not by writing state
 * directly. The customer's answer is played by a mock of PopupModal.confirm.
 */
import { act, render, screen } from '@testing-library/react-native';
import { connectBank } from '@tests/bank/connectBank';
import { account, beneficiary, landlord, savings } from '@tests/samples';
import { isValidElement } from 'react';
import { Provider } from 'react-redux';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { isRecord } from '@/shared/isRecord';
import { PopupModal } from '@/shared/overlays';
import { forgetQuickSend, storeQuickSend } from '@/shared/storage/quickSendStore';
import { updateStoredList } from '@/shared/storage/storedLists';
import type { TransferDestination } from '@/shared/types/transfers';
import { loadQuickSend } from '@/state/actions/beneficiaries/quickSendCopy';
import {
  selectDestinationType,
  selectRemarks,
  selectTransferAmount,
} from '@/state/actions/transfers/transfer';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { chooseDestination, chooseSource, openTransactionDetails } from '../choosing/choices';
import { confirmTransfer } from './confirmTransfer';
import { TransactionDetails } from './TransactionDetails';

/**
 * Shared by the tests here: they register answers by method and path, and read back the calls made
 * to a path.
 */
const bank = connectBank();

const chequing = { ...account('500999888'), accountType: 'CHEQUING' } as const;
/**
 * The last four digits matter, since the dialog is expected to show them as •••1222.
 */
const may = { ...beneficiary(7, 'AUNT MAY'), beneficiaryAccount: '700111222' };

/**
 * Both parties are chosen before the details open; the method and an amount of 1500 follow. An
 * empty type stands for a draft without a method.
 */
function fillIn(
  destination: TransferDestination,
  type: Parameters<typeof selectDestinationType>[0],
) {
  const store = createAppStore();
  store.dispatch(chooseSource(savings));
  store.dispatch(chooseDestination(destination));
  store.dispatch(openTransactionDetails());
  store.dispatch(selectDestinationType(type));
  store.dispatch(selectTransferAmount(1500));
  return store;
}

// biome-ignore format: a table
test.each([
  ['me-to-me', 'INTERNAL_OWN', chequing, '', 'To: Chequing (•••9888)', []],
  ['me-to-you', 'INTERNAL_OTHER', may, 'Rent', 'To: Aunt May (•••1222)', ['For: Rent']],
  ['ach', 'ACH', landlord, '', 'To: John Doe (•••3444)', ['Fee: JMD 20.00']],
  ['rtgs', 'RTGS', landlord, 'Rent', 'To: John Doe (•••3444)', ['For: Rent', 'Fee: JMD 201.55']],
] as const)('%s sends what the customer confirms', async (path, type, destination, remarks, to, rest) => {
  // The path differs with the type of transfer, so a transfer sent to the wrong endpoint finds no
  // calls at the one checked below.
  bank.answer(`POST /api/transfer/${path}`, { body: { transferStatus: 'SUCCESS' } });
  const { dispatch } = fillIn(destination, type);
  dispatch(selectRemarks(remarks));

  // Plays a customer who says yes while the draft changes under the open question. The draft goes
  // to 70 before the dialog is drawn, yet 1500 must be both shown and sent, which holds only if
  // the order was taken before asking.
  jest.spyOn(PopupModal, 'confirm').mockImplementation(async dialog => {
    // Whatever else happens to the draft by now is neither shown nor sent.
    dispatch(selectTransferAmount(70));
    // A dialog can also be something other than an object, or have a plain text as its body; only
    // a React element can be rendered.
    const body = typeof dialog === 'object' && dialog.body;
    if (isValidElement(body)) render(body);
    return true;
  });
  await dispatch(confirmTransfer());

  const today = bankNow().format(dateTimeFormats.date.full);
  // The matches come in the order of the screen, so the order of the lines is tested too. The
  // no-break space inside a sum becomes a plain one, to compare with text typed normally.
  const lines = screen.getAllByText(/^(Send|To|From|On|For|Fee): /).map(({ props }) => props.children.replace('\u00a0', ' '));
  expect(lines).toEqual(['Send: JMD 1,500.00', to, 'From: Savings (•••8265)', `On: ${today}`, ...rest]);
  // A screen reader is given the digits one by one, not as a single number.
  screen.getByLabelText('From: Savings (ending with 8 2 6 5)');
  expect(bank.callsTo(`/api/transfer/${path}`)).toMatchObject([{ body: { amount: 1500, remarks } }]);
});

// biome-ignore format: a table
test.each([
  ['FINACLE_ACCOUNTS', chequing, { availableBalance: '20' }, /CHEQUING .* 20\.00/],
  ['BENEFICIARY_DETAILS', may, { beneficiaryAccount: '700113333' }, /•••3333/],
  ['OTHER_BENEFICIARY_DETAILS', landlord, { accountNumber: '900335555' }, /•••5555/],
])('the details follow what the bank tells of the destination: %s', (list, chosen, change, text) => {
  // The draft is filled with the old record; the list that arrives later holds the same one with a
  // field changed, and the screen must show the change.
  const store = fillIn(chosen, '');
  render(<TransactionDetails />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Wrapped in act so that the redraw caused by the store is done before the text is looked up.
  act(() => store.dispatch({ type: `GET_${list}_SUCCESS`, payload: [{ ...chosen, ...change }] }));
  screen.getByText(text);
});

test.each([
  ['is counted for the customer who has set up Quick Send', 'jane', 1],
  ['is not counted for another', 'paul', 0],
])('a transfer %s', async (_, crmId, count) => {
  bank.answer('POST /api/transfer/me-to-you', { body: { transferStatus: 'SUCCESS' } });
  jest.spyOn(PopupModal, 'confirm').mockResolvedValue(true);
  const { dispatch } = fillIn(may, 'INTERNAL_OTHER');
  // The copy lives in storage and not in the store, so a fresh store alone would not remove an
  // earlier one.
  await forgetQuickSend();
  await storeQuickSend('jane.brown', { ...savings, crmId: 'jane' }, [may]);
  await dispatch(loadQuickSend());
  // The copy belongs to "jane": the same id lets the transfer count, while "paul" makes it another
  // customer's list and nothing is counted.
  dispatch({ type: actionTypes.SET_CRM_ID, payload: crmId });

  // This resolves without waiting for the count to be written, so reading the list straight from
  // storage could come too early.
  await dispatch(confirmTransfer());
  // Comes after what is still being written.
  const counted = await updateStoredList(
    'frequentTransferZavBeneficiaries',
    isRecord,
    list => list,
  );
  expect(counted).toHaveLength(count);
});
