import { existsSync } from 'node:fs';
import path from 'node:path';
import packagedChromium from '@sparticuz/chromium';
import { type Browser, chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

/**
 * The browser that drives the app: CHROMIUM_PATH's, else one on PATH, else the installed Chrome on
 * Windows and macOS and the one inside the npm package on Linux.
 */
export async function launchBrowser(): Promise<Browser> {
  // A list that is still scrolling by itself swallows a press, and whoever presses here doesn't look.
  const args = ['--disable-smooth-scrolling'];
  const executablePath = await findBrowser();
  return chromium.launch(executablePath ? { executablePath, args } : { channel: 'chrome', args });
}

const findBrowser = async () =>
  process.env.CHROMIUM_PATH ||
  findOnPath() ||
  (process.platform === 'linux' ? await packagedChromium.executablePath() : '');

function findOnPath(): string | undefined {
  const folders: readonly string[] = (process.env.PATH ?? '').split(path.delimiter).filter(Boolean);
  return folders
    .flatMap(folder => names.map(name => path.join(folder, name)))
    .find(file => existsSync(file));
}

/** Runs before the workers start: two of them would unpack the browser into the same place. */
export default async function prepareBrowser() {
  process.env.CHROMIUM_PATH = await findBrowser();
}
