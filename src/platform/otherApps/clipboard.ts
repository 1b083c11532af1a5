import { getStringAsync, setStringAsync } from 'expo-clipboard';

export interface Clipboard {
  setText(text: string): Promise<void>;
  /** Empty when there is no text, or when the customer doesn't let the app read it. */
  getText(): Promise<string>;
}

export const clipboard: Clipboard = {
  async setText(text) {
    await setStringAsync(text);
  },
  getText: () => getStringAsync().catch(() => ''),
};
