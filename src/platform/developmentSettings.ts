import type { PermissionName, PermissionState } from './device/permissions';
import type { PushMessage } from './services/pushMessages';

/** What a developer or a test lets the browser play, at any time, through `window.zavDevelopment`. */
export interface DevelopmentSettings {
  /** A fingerprint reader, and what a press on it brings. */
  sensor?: 'ACCEPTED' | 'CANCELLED' | 'NOT_AVAILABLE' | 'NOT_ENROLLED';
  /** Package names of the other apps that count as installed. */
  installedApps?: string[];
  permissions?: Partial<Record<PermissionName, PermissionState>>;
  /** The system's text size, as the layout is told it; journeys enlarge the letters to match. */
  textScale?: number | undefined;
  pushToken?: string;
  /** The push message whose notification started the app; it has to be there before the page loads. */
  startedBy?: PushMessage;
  /** Delivers a push message while the app is in front; the app puts this here by itself. */
  receive?: (message: PushMessage) => void;
  /** Opens a notification while the app is in the background; the app puts this here by itself. */
  open?: (message: PushMessage) => void;
  /** Opens a scene, "TOKEN_MANAGEMENT" for one, also where no menu leads; the app puts this here by itself. */
  openScene?: (key: string) => void;
}

declare global {
  interface Window {
    zavDevelopment?: DevelopmentSettings;
  }
}

export function developmentSettings(): DevelopmentSettings {
  // The bundler drops the second half from production, where nothing can be played.
  if (process.env.EXPO_PUBLIC_PROFILE === 'production') return {};
  window.zavDevelopment ??= {};
  return window.zavDevelopment;
}
