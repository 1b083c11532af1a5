import { useEffect, useState } from 'react';
import { credentials } from '@/platform/storage/secureStorage';
import { useAppSelector } from '@/state/hooks';

/** Whose password the phone's sensor stands for; undefined until that is known. */
export function useSensorOwner(): string | undefined {
  const isReady = useAppSelector(state => state.global.biometryAuthenticationStatus);
  const [owner, setOwner] = useState<string>();
  useEffect(() => {
    if (isReady) void credentials.read().then(kept => setOwner(kept?.username));
  }, [isReady]);
  return owner;
}
