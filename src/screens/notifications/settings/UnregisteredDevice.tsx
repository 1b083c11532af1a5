/*
 * Asks whether the phone in hand should be registered, in words chosen by its owner, and passes
 * the finished registration to takeOverDevice on a press.
 */
import { images } from '@/assets/images/images';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import type { DeviceRegistration } from '@/shared/types/notifications';
import { takeOverDevice } from '@/state/actions/notifications/pushDevices';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DeviceRow } from './DeviceRow';
import { selectOwner } from './deviceRules';
import { Section } from './Section';

/**
 * The keys are the owners that the early return below lets through. A further owner in selectOwner
 * needs a question here or a place in that return, or the lookup no longer type-checks.
 */
const questions = {
  another:
    'Another user is receiving notifications on this device. Would you like to switch it to you?',
  nobody: 'Would you like to register this device to get your personalized notifications?',
};

/** Offers to register the phone in hand, where it is known not to be the customer's. */
export function UnregisteredDevice({ device }: { readonly device: DeviceRegistration }) {
  const dispatch = useAppDispatch();
  const owner = useAppSelector(selectOwner);
  // An unknown owner is treated like the customer, since neither question could be asked
  // truthfully before the bank has answered.
  if (owner === 'customer' || owner === 'unknown') return null;

  return (
    <Section
      testID={accessibilityLabels.notificationsSettingsPage.unregisteredDevicesSection}
      header="Unregistered Device"
      note={questions[owner]}
    >
      <DeviceRow
        name={device.deviceName}
        button={{
          label: `Register ${device.deviceName}`,
          Icon: images.addBlue,
          onPress: () => dispatch(takeOverDevice(device)),
        }}
      />
    </Section>
  );
}
