import { developmentSettings } from '../developmentSettings';
import type { PermissionState, Permissions } from './permissions';

const states: Record<string, PermissionState> = {
  granted: 'granted',
  denied: 'blocked',
  // The browser asks by itself as soon as a position is wanted.
  prompt: 'other',
};

async function locationState(): Promise<PermissionState> {
  try {
    const { state } = await navigator.permissions.query({ name: 'geolocation' });
    return states[state] ?? 'other';
  } catch {
    return 'other';
  }
}

const check: Permissions['check'] = async () => ({
  location: await locationState(),
  storage: 'granted',
  notifications: 'granted',
  ...developmentSettings().permissions,
});

export const permissions: Permissions = {
  check,

  async request(names) {
    const answers = await check(names);
    if (!names.includes('location') || answers.location !== 'other') return answers;
    await new Promise(resolve => navigator.geolocation.getCurrentPosition(resolve, resolve));
    return check(names);
  },
};
