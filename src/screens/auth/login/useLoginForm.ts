import { useEffect, useEffectEvent, useState } from 'react';
import type { Credentials } from '@/platform/storage/credentialStore';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { useAppSelector } from '@/state/hooks';

/** The username and password: the name that this phone remembers, until another is typed. */
export function useLoginForm() {
  const remembered = useAppSelector(state => state.saveUsername.username);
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
