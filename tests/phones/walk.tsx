import { format } from 'node:util';
import { render } from '@testing-library/react-native';
import { tellingLines } from '../Customer';
import { App } from './App';
import { findLeaks } from './secrets';

/** A Wednesday at ten in Kingston, when all of the bank is open. */
const now = new Date('2026-03-11T10:00:00-05:00');

type Road = (tools: { readonly app: App }) => Promise<void>;

let hasStarted = false;

/**
 * One customer on a fresh phone with the bank inside, once for each system. A file holds one walk,
 * because the app starts once in it.
 */
export function walk(name: string, road: Road) {
  if (hasStarted) throw new Error('A second walk needs a file of its own.');
  hasStarted = true;
  test(name, () => openApp(road));
}

/** For long walks: the played libraries note every call, and with it keep every scene in memory. */
export const forgetNativeCalls = () => jest.clearAllMocks();

/**
 * Draws the app with what it remembers, and takes the road. Any warning or error in the console fails,
 * and any secret in the analytics or the plain storage.
 */
export async function openApp(road: Road) {
  const complaints: string[] = [];
  for (const level of ['warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...words) => complaints.push(format(...words)));
  }
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask'] });

  const { ZAVMobileApp } = await import('@/app/ZAVMobileApp');
  render(<ZAVMobileApp />);
  try {
    await road({ app: tellingLines(new App()) });
  } finally {
    // Also where the road broke off, as a complaint is then the likely reason.
    expect(complaints).toEqual([]);
    expect(findLeaks()).toEqual([]);
  }
}
