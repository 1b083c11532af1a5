import { featuresOn } from '@tests/samples';
import { dismissTokenResyncModal } from '@/state/actions/auth/resyncToken';
import { actionTypes } from '@/state/actionTypes';
import { rootReducer } from '@/state/rootReducer';
import { selectTokenNotice } from './tokenNotice';

const features = featuresOn('resyncToken');
const tokenInfo = (payload: object) => ({ type: actionTypes.GetTokenInfo.SUCCESS, payload });
const after = (...actions: readonly { readonly type: string }[]) =>
  selectTokenNotice(actions.reduce(rootReducer, rootReducer(undefined, { type: '' })));

const outOfStep = tokenInfo({ resyncRequired: true, locked: false });

test.each([
  ['a locked profile', [tokenInfo({ locked: true, resyncRequired: true })], 'locked'],
  ['a token out of step', [features, outOfStep], 'outOfStep'],
  ['a bank that has switched resyncing off', [outOfStep], undefined],
  ['a lock that is not known', [features, tokenInfo({ resyncRequired: true })], undefined],
  ['a customer who said later', [features, outOfStep, dismissTokenResyncModal()], undefined],
  ['a token in step', [features, tokenInfo({ resyncRequired: false, locked: false })], undefined],
])('%s', (_, actions, notice) => expect(after(...actions)).toBe(notice));
