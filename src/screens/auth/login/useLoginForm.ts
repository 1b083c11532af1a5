import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useEntryForm } from '../../../components/forms/useEntryForm';
import { formConstants } from '../../../shared/formConstants';
import { getUsername } from '../../../state/actions/auth/username';
import type { AppState } from '../../../state/rootReducer';
import type { AppDispatch } from '../../../state/thunk';

/** The username and password, with the name that this phone remembers. */
export function useLoginForm() {
  const dispatch = useDispatch<AppDispatch>();
  const username = useSelector((state: AppState) => state.saveUsername.username);
  const form = useEntryForm(formConstants.login, { initialValues: { username, password: '' } });

  useEffect(() => void dispatch(getUsername()), [dispatch]);

  // The name is read a moment after the first drawing; what is typed by then stays.
  const fillIn = useEffectEvent((remembered: string) => {
    if (form.isPristine) form.initialize({ username: remembered, password: '' });
  });
  useEffect(() => fillIn(username), [username]);

  return form;
}
