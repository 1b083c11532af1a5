/*
 * Runs `askForLocation` against a real store with the permissions replaced, and checks two
 * outcomes for each case: how often the system was asked, and which dialog is open.
 */
import { type PermissionState, permissions } from '@/platform/device/permissions';
import { createAppStore } from '@/state/store';
import { askForLocation } from './askForLocation';

/**
 * Jest lifts the mock above the imports and lets its factory use outside variables only if their
 * names start with `mock`. The getter reads the value anew, so each case can set its own system.
 */
let mockSystem = 'ios';
jest.mock('@/platform/platformOS', () => ({
  get platformOS() {
    return mockSystem;
  },
}));

test.each<[string, PermissionState, number, string]>([
  ['ios', 'denied', 1, ''],
  ['ios', 'blocked', 0, 'LocationPermission'],
  ['ios', 'granted', 0, ''],
  ['android', 'denied', 0, ''],
])('on %s with the location %s', async (system, location, questions, dialog) => {
  mockSystem = system;
  const answers = { location, storage: 'other', notifications: 'other' } as const;
  jest.spyOn(permissions, 'check').mockResolvedValue(answers);
  const request = jest.spyOn(permissions, 'request').mockResolvedValue(answers);
  const store = createAppStore();

  await store.dispatch(askForLocation());
  expect(request).toHaveBeenCalledTimes(questions);
  expect(store.getState().modal.activeModal).toBe(dialog);
});
