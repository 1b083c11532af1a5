import { useEffect, useEffectEvent, useState } from 'react';
import { onAppStateChange } from '@/platform/device/appState';
import { pushMessages } from '@/platform/services/pushMessages';

/**
 * Whether the phone lets the app notify, read again on every return to the app. `onChange` hears of
 * a permission that was given or taken back meanwhile, not of one that becomes known.
 */
export function useNotificationPermission(onChange: (isPermitted: boolean) => void): boolean {
  const [permission, setPermission] = useState<boolean | null>(null);
  const tell = useEffectEvent(onChange);

  useEffect(() => {
    let isListening = true;
    let before: boolean | null = null;

    async function read() {
      const now = await pushMessages.hasPermission().catch(() => null);
      if (!isListening) return;
      if (before !== null && now !== null && now !== before) tell(now);
      before = now;
      setPermission(now);
    }

    void read();
    const stop = onAppStateChange(state => state === 'active' && read());
    return () => {
      isListening = false;
      stop();
    };
  }, []);

  return permission === true;
}
