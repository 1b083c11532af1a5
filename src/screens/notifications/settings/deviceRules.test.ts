/*
 * Pins down how listDevices orders, names and reads the registered phones, and whom selectOwner
 * takes for the owner of the one in hand. The list cases call the function directly, while the
 * owner cases send actions through a new store each time, so they cover the reducer along with the
 * selector.
 */
import { registeredDevice } from '@/mock/notifications/devices';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { listDevices, selectOwner } from './deviceRules';

/**
 * The token is built from the name, so a test can choose the phone in hand by name. The flag comes
 * after the spread in order to replace the one from the mock.
 */
const device = (deviceName: string, notificationEnabled: string | boolean = 'true') => ({
  ...registeredDevice({
    deviceName,
    firebaseRegistrationToken: `token of ${deviceName}`,
    deviceModel: '',
    deviceOs: '',
    hardwareId: '',
  }),
  notificationEnabled,
});

// Tablet leads because its token matches. The rest show that capitals sort before small letters:
// Pixel comes before iPad.
test('the phone in hand comes first, the others by name', () => {
  const devices = ['iPad', 'Tablet', 'Pixel', 'Galaxy'].map(name => device(name));
  const names = listDevices(devices, 'token of Tablet').map(({ name }) => name);
  expect(names).toEqual(['Tablet', 'Galaxy', 'Pixel', 'iPad']);
});

// Sorting goes by the name that is shown, so SM-G973F comes first although it was given second.
test('a phone without a name can still be told from the others', () => {
  const devices = [device(''), { ...device(''), deviceModel: 'SM-G973F' }];
  expect(listDevices(devices, '').map(({ name }) => name)).toEqual(['SM-G973F', 'Unnamed device']);
});

// Only true and the text 'true' switch a phone on; 'Y' counts as off.
test.each([
  [true, true],
  ['true', true],
  [false, false],
  ['false', false],
  ['Y', false],
])('%j is enabled: %s', (flag, isEnabled) => {
  expect(listDevices([device('Pixel', flag)], '')).toMatchObject([{ isEnabled }]);
});

const {
  GetPushNotificationRegistrationStatus: Status,
  GetRegisteredDevices,
  RegisterDevice,
} = actionTypes;
const says = (isDeviceRegistered: boolean, isDeviceRegisteredToCrmId: boolean) => ({
  type: Status.SUCCESS,
  payload: { isDeviceRegistered, isDeviceRegisteredToCrmId },
});
const fails = (type: string, status: string | number) => ({ type, payload: { status } });

// A 404 must outweigh an earlier success, which works only if the failure clears the stored
// status, as selectOwner looks at that first. It counts as a number or as text, but only from the
// status request: a failed registration or another request's 404 leaves the answer alone.
test.each([
  ['nothing was asked', [], 'unknown'],
  ['it is registered to the customer', [says(true, true)], 'customer'],
  ['to somebody else', [says(true, false)], 'another'],
  ['not at all', [says(false, false)], 'nobody'],
  ['the bank has never heard of it', [says(true, true), fails(Status.FAILURE, 404)], 'nobody'],
  ['the bank cannot say', [fails(Status.FAILURE, '500')], 'unknown'],
  [
    'registering it failed',
    [fails(Status.FAILURE, '404'), fails(RegisterDevice.FAILURE, '500')],
    'nobody',
  ],
  ['another request found nothing', [fails(GetRegisteredDevices.FAILURE, '404')], 'unknown'],
])('whose the phone is when %s', (_, actions, owner) => {
  const store = createAppStore();
  for (const action of actions) store.dispatch(action);
  expect(selectOwner(store.getState())).toBe(owner);
});
