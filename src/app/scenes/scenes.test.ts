import { openScenes } from '@tests/openScenes';
import { leaveScene } from '@/navigation/leaveScene';
import { router } from '@/routing/router';
import { type SceneKey, sceneNames } from '@/routing/sceneNames';
import { popupModalEvents } from '@/shared/overlays';
import type { ConnectionStatus } from '@/shared/types/liveChat';
import type { Action } from '@/state/action';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { scenes } from './scenes';

// The bank never answers, so that only the press itself counts.
jest.mock('@/state/actions/openApi', () => ({ openApi: () => new Promise(() => undefined) }));

/** What a press on a control of the top scene leaves: the scenes, or the dialog that it asks with. */
function press(control: 'back' | 'close', keys: readonly SceneKey[], ...before: Action[]) {
  const { names, detach } = openScenes(...keys.map(key => sceneNames[key]));
  const popups: unknown[] = [];
  const stopListening = popupModalEvents.listen(event => popups.push(event));
  const { dispatch, getState } = createAppStore();
  for (const action of before) dispatch(action);

  const top = keys.at(-1);
  const scene = top && scenes[sceneNames[top]];
  const tools = { dispatch, getState, router };
  if (control === 'close') scene?.close?.(tools);
  else leaveScene(scene, tools);

  detach();
  stopListening();
  if (popups.length > 0) return 'a notice';
  return getState().modal.activeModal || names().length;
}

const home = 'ACCOUNT_LISTING';
const chatIs = (payload: ConnectionStatus) => ({
  type: actionTypes.LiveChat.SET_CONNECTION_STATUS,
  payload,
});

test.each<[SceneKey[], back: string | number, close: string | number, ...Action[]]>([
  [[home, 'SETTINGS'], 1, 2],
  [[home], 'Logout', 1],
  [[home, 'ACCOUNT_SELECTOR', 'BILL_PAYMENT'], 2, 'CancelTransactionModal'],
  [[home, 'ACCOUNT_DETAILS', 'BILL_PAYMENT'], 'CancelTransactionModal', 'CancelTransactionModal'],
  [[home, 'MANAGE_BENEFICIARIES', 'EDIT_BENEFICIARY'], 2, 'CancelEditBeneficiary'],
  [
    [home, 'MANAGE_BENEFICIARIES', 'EDIT_BENEFICIARY'],
    'CancelEditBeneficiary',
    'CancelEditBeneficiary',
    { type: actionTypes.EDIT_BENEFICIARY_CHANGED, payload: true },
  ],
  [[home, 'LIVE_CHAT'], 1, 1],
  [[home, 'LIVE_CHAT'], 'EndLiveChat', 'EndLiveChat', chatIs('CONNECTION_SUCCESSFUL')],
  [[home, 'LIVE_CHAT'], 1, 1, chatIs('CONNECTION_CLOSED')],
  [['LOGIN', 'SIGN_UP_SELECT_TOKEN_TYPE'], 'CancelSecuritySetupModal', 'CancelSecuritySetupModal'],
  [[home, 'TOKEN_MANAGEMENT', 'SIGN_UP_SELECT_TOKEN_TYPE'], 2, 'CancelSecuritySetupModal'],
  [['LOGIN', 'SIGN_UP_SETUP_SOFT_TOKEN'], 1, 'CancelSecuritySetupModal'],
  [
    ['LOGIN', 'SIGN_UP_REQUEST_HARD_TOKEN'],
    'a notice',
    'a notice',
    { type: actionTypes.RequestHardToken.SUCCESS, payload: {} },
  ],
  [[home, 'TOKEN_MANAGEMENT', 'USER_VERIFICATION'], 2, 2],
  [[home, 'NPS', 'NPS_SUCCESS'], 1, 1],
])('leaving %j by its arrow: %s, by its cross: %s', (keys, back, close, ...before) => {
  expect([press('back', keys, ...before), press('close', keys, ...before)]).toEqual([back, close]);
});
