import { featuresOn } from '@tests/samples';
import { appFeaturesDetails } from '@/mock/configuration/appFeaturesDetails';
import { opening } from '@/platform/otherApps/opening';
import * as phone from '@/platform/platformOS';
import { router } from '@/routing/router';
import { appFeatures, type FeatureName } from '@/shared/appFeatures';
import { env } from '@/shared/environment';
import { popupModalEvents } from '@/shared/overlays';
import { getAllActions } from '@/state/actions/allActions';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { findDialog } from '../dialogs/findDialog';
import type { MenuAction, MenuTools } from './MenuEntry';
import { menus, shownEntries } from './menus';

// The bank never answers, so that only the press itself counts.
jest.mock('@/state/actions/openApi', () => ({ openApi: () => new Promise(() => undefined) }));

/** The scenes, apps, pages and dialogs that were opened. */
const opened: string[] = [];

beforeAll(() => {
  const note = (what: string) => opened.push(what);
  router.attach({
    routes: () => [],
    push: name => note(name),
    replace: note,
    pop: () => undefined,
    reset: note,
  });
  popupModalEvents.listen(event => {
    if (event.kind === 'show') note(typeof event.entry === 'string' ? event.entry : 'dialog');
  });
  for (const way of ['address', 'dial', 'otherApp'] as const) {
    jest.spyOn(opening, way).mockImplementation(async () => note(way) > 0);
  }
});
beforeEach(() => {
  opened.length = 0;
});

function toolsWith(
  features: readonly FeatureName[],
  creditCards: readonly object[] = [],
): MenuTools {
  const { dispatch, getState } = createAppStore();
  dispatch(featuresOn(...features));
  dispatch({ type: actionTypes.GET_APP_FEATURES_DETAILS_SUCCESS, payload: appFeaturesDetails });
  dispatch({ type: actionTypes.PrimeAccounts.SUCCESS, payload: creditCards });
  dispatch({ type: actionTypes.GetNewAccountOpeningFlowData.SUCCESS, payload: { products: [] } });
  return { dispatch, getState, router, actions: getAllActions(dispatch) };
}

const actions = Object.values(menus)
  .flat()
  .flatMap(entry => entry.subMenuItems ?? [entry])
  .map(({ text, onPress }): [string, MenuAction] => [text, onPress]);

const isRefusal = (what: string) => /Disabled$|Unavailable$/.test(what);

const everyFeature = Object.values(appFeatures).flatMap(feature =>
  typeof feature === 'string' ? [feature] : Object.values(feature),
);

test.each(actions)('%s leads somewhere, or says why not', async (_, onPress) => {
  const allowed = toolsWith(everyFeature);
  await onPress(allowed);
  expect(opened.length + Number(allowed.getState().webView.isVisible)).toBe(1);
  expect(opened.some(isRefusal)).toBe(false);

  opened.length = 0;
  const denied = toolsWith([]);
  await onPress(denied);
  const notice = opened.find(isRefusal);
  if (!notice) return;
  expect(findDialog(notice)).toBeDefined();
  expect(opened).toEqual([notice]);
  expect(denied.getState().global.transactionType).toBe('');
});

test.each<[string, FeatureName[], string]>([
  ['Add Recipient', ['addMobileTopUpRecipient'], 'AddRecipientDisabled'],
  ['Add Recipient', ['addPayee'], 'AddRecipientDisabled'],
  ['Edit/Delete Recipients', ['deleteMobileTopUpRecipient'], ''],
  ['Edit/Delete Beneficiary', ['editOtherBankBeneficiaries'], ''],
  ['Edit/Delete Beneficiary', ['addBeneficiary'], 'EditDeleteBeneficiariesDisabled'],
  ['View Statements', ['viewCreditCardStatements'], ''],
])('%s with %j', async (text, features, notice) => {
  await actions.find(([name]) => name === text)?.[1](toolsWith(features));
  expect(opened.find(isRefusal) ?? '').toBe(notice);
});

test.each([
  ['android', [{}], ['Tavix', 'Money Services.Tavix']],
  ['android', [], []],
  ['ios', [{}], []],
] as const)('the wallet on %s with the cards %j', (platformOS, creditCards, places) => {
  const own = jest.replaceProperty(phone, 'platformOS', platformOS);
  const shown = shownEntries('Main', toolsWith([], creditCards).getState()).flatMap(
    ({ text, subMenuItems = [] }) => [text, ...subMenuItems.map(item => `${text}.${item.text}`)],
  );
  own.restore();
  expect(shown.filter(text => text.endsWith('Tavix')).sort()).toEqual([...places].sort());
});

test.each([
  ['staging', true],
  ['production', false],
] as const)('a new account in the menu of %s: %s', (profile, isOffered) => {
  const own = jest.replaceProperty(env, 'ENVIRONMENT', profile);
  const shown = shownEntries('Main', toolsWith(everyFeature).getState());
  own.restore();
  expect(shown.some(({ text }) => text === 'Open New Account')).toBe(isOffered);
});
