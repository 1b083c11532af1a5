import { useEffect, useState, useSyncExternalStore } from 'react';
import { isReading, popupSnackbarEvents, type SnackbarMessage } from '@/shared/overlays';
import { useTimeLimit } from './useTimeLimit';

/** The message that `PopupSnackbar` in the overlays' doors was last given, for its time. */
export function usePopupMessage(): SnackbarMessage | null {
  const [message, setMessage] = useState<SnackbarMessage | null>(null);

  useEffect(() => popupSnackbarEvents.listen(setMessage), []);
  // A message that came in this very moment has its own time.
  const end = () => setMessage(latest => (latest === message ? null : latest));
  // It waits for a dialog that must be read, and has its time after that.
  const shown = useSyncExternalStore(isReading.listen, isReading.read) ? null : message;
  useTimeLimit(shown, message?.duration ?? 0, end);
  return shown;
}
