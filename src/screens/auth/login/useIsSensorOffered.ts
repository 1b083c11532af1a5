import { useEffect, useState } from 'react';
import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials } from '@/platform/storage/secureStorage';
import { useAppSelector } from '@/state/hooks';
import { isSensorOffered } from './loginRules';

/** Whether the phone's sensor may stand for the password that hasn't been typed. */
export function useIsSensorOffered(typed: Credentials): boolean {
  const phone = useAppSelector(state => state.global);
  const isReady = phone.biometryAuthenticationStatus;
  const [owner, setOwner] = useState<string>();
  useEffect(() => {
    if (isReady) void credentials.read().then(kept => setOwner(kept?.username));
  }, [isReady]);
  return isSensorOffered(phone, typed, owner);
}
