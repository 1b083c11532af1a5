import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Credentials } from '../../../platform/credentialStore';
import { formConstants } from '../../../shared/formConstants';
import { formEvents } from '../../../shared/formEvents';
import type { StartingState } from '../../../state/startingStore';

/** The username and password: the name that this phone remembers, until another is typed. */
export function useLoginForm() {
  const remembered = useSelector((state: StartingState) => state.saveUsername.username);
  const [typed, setTyped] = useState<Partial<Credentials>>({});
  const values: Credentials = { username: remembered, password: '', ...typed };
  const read = useEffectEvent((field: string) => new Map(Object.entries(values)).get(field));

  useEffect(
    () =>
      formEvents.open(formConstants.login, {
        reset: () => setTyped({}),
        change: (field, text) => setTyped(before => ({ ...before, [field]: String(text) })),
        read: field => read(field),
      }),
    [],
  );

  return {
    values,
    fill: (text: Partial<Credentials>) => setTyped(before => ({ ...before, ...text })),
  };
}
