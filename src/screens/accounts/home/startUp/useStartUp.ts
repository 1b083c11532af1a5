import { useEffect, useState } from 'react';
import {
  isToldOfToken,
  selectTokenNotice,
  showTokenNotice,
} from '@/navigation/dialogs/tokenNotice';
import { getShouldShowNewBadge } from '@/navigation/menu/newBadge';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { getValueFromToken } from '@/shared/session/appToken';
import { getAccountAliases } from '@/state/actions/accounts/accountAliases';
import { checkFeature } from '@/state/actions/configuration/features';
import { setIsMainMenuBadgeVisible } from '@/state/actions/global/global';
import { followPushMessage } from '@/state/actions/notifications/pushNotification';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import { getUserProfile } from '@/state/actions/tools/getUserProfile';
import { getNextBusinessDate } from '@/state/actions/transfers/transfer';
import { watchSession } from '@/state/actions/watchSession';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import { offerBiometrics } from './offerBiometrics';
import { registerForPush } from './registerForPush';

/** Does once what a login leaves to be done, and returns the customer's name. */
export function useStartUp(): string {
  const dispatch = useAppDispatch();
  const firstName = useAppSelector(state => state.userProfile.firstName);
  const [username, setUsername] = useState('');

  // Said before anything is offered, and again when the bank's word on the token changes.
  const tokenNotice = useAppSelector(selectTokenNotice);
  useEffect(() => {
    if (tokenNotice) showTokenNotice(tokenNotice);
  }, [tokenNotice]);

  useEffect(() => {
    void dispatch(getAccountAliases());
    void dispatch(startUp());
    void getShouldShowNewBadge('Main').then(isNew => dispatch(setIsMainMenuBadgeVisible(isNew)));
    void dispatch(meetCustomer()).then(isKnown => {
      if (!isKnown) void getValueFromToken('username').then(setUsername, () => {});
    });
  }, [dispatch]);

  return firstName || username;
}

const startUp = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  let question = Promise.resolve();
  if (isToldOfToken(getState())) keptCredentials.forget();
  else question = dispatch(offerBiometrics());
  await dispatch(followPushMessage());
  if (await dispatch(checkFeature('pushNotifications'))) await dispatch(registerForPush(question));
};

/** Loads the customer's profile, then the business date by the bank's clock that came with it. */
const meetCustomer = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  const { ok } = await dispatch(getUserProfile());
  const today = bankNow().format(dateTimeFormats.date.default);
  if (today && !isLoggedOut()) void dispatch(getNextBusinessDate(today));
  return ok;
};
