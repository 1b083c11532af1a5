import { openScenes } from '@tests/openScenes';
import { savings } from '@tests/samples';
import { sceneNames } from '@/routing/sceneNames';
import { readMoneyRequest } from '@/shared/products/moneyRequests';
import { storeQuickSend } from '@/shared/storage/quickSendStore';
import { createAppStore } from '@/state/store';
import { openMoneyRequest } from './openQuickSend';

const {
  LOGIN: login,
  QUICK_SEND_AMOUNT: keypad,
  QUICK_SEND_RECIPIENTS: form,
  ACCOUNT_DETAILS: account,
  TRANSFER_ACCOUNTS_LISTING_NO_BACK: transfer,
} = sceneNames;

test.each([
  [[login]],
  [[login, keypad]],
  [[login, keypad, form]],
  [[login, form, account, transfer]],
])('a money request over %j leaves nothing below that shares its draft', async open => {
  await storeQuickSend('jane', savings, []);
  const request = readMoneyRequest({ senderAccountNumber: '1' });
  const scenes = openScenes(...open);
  if (request) await createAppStore().dispatch(openMoneyRequest(request));
  expect(scenes.names()).toEqual([login, form]);
  scenes.detach();
});
