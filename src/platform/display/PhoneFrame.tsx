import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

export type PhoneFrameProps = { children: ReactNode };

/**
 * A phone is its own frame, and tells scenes and overlays where its own signs and controls lie. In a wide
 * browser window the whole app stands in one, overlays included.
 */
export function PhoneFrame({ children }: PhoneFrameProps) {
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
