/*
 * Turns the registered phones in the store into rows, each with a switch and a button that removes
 * the phone. The rows are worked out anew on each render by listDevices, and a press only
 * dispatches a thunk or action, so a switch shows what the store holds and not what was just
 * pressed. The owner of the phone in hand matters here for the height of the list alone.
 */
import { images } from '@/assets/images/images';
import { Switch } from '@/components/forms/Switch';
import { Separator } from '@/components/Separator';
import { Spinner } from '@/components/Spinner';
import { ReadingArea } from '@/components/scrolling/ReadingArea';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { disableDevice, enableDevice } from '@/state/actions/notifications/pushDevices';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DeviceRow } from './DeviceRow';
import { listDevices, selectOwner } from './deviceRules';
import { removeDevice } from './removeDevice';
import { Section } from './Section';

/** The customer's phones, each to be switched on or off, or removed. */
export function Devices({ currentToken }: { readonly currentToken: string }) {
  const dispatch = useAppDispatch();
  const registered = useAppSelector(state => state.notifications.registeredDevices);
  const isFetching = useAppSelector(state => state.notifications.isFetchingDevices);
  const owner = useAppSelector(selectOwner);
  // A row counts as the phone in hand only if its token equals currentToken. Where none does, the
  // order is by name alone and no row gets the dot.
  const devices = listDevices(registered, currentToken);

  // With no rows there is no header either: a spinner during a fetch, otherwise nothing. A fetch
  // that starts while rows are listed leaves them in place and shows no spinner.
  if (devices.length === 0) {
    return (
      isFetching && (
        <>
          <Separator />
          <Spinner />
        </>
      )
    );
  }
  return (
    <Section
      testID={accessibilityLabels.notificationsSettingsPage.devicesSection}
      header="Devices"
      note="Enable the devices on which you would like to receive personalized notifications."
    >
      {/* Shorter where the offer to take this phone over has to fit below. */}
      <ReadingArea
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        style={{ flexGrow: 0, maxHeight: owner === 'another' ? 170 : 320 }}
      >
        {devices.map(device => (
          <DeviceRow
            key={device.token}
            name={device.name}
            hasDot={device.isCurrent && devices.length > 1}
            button={{
              label: `Remove ${device.name}`,
              Icon: images.trashBlue,
              // Can be dispatched straight away, since removeDevice asks the customer to confirm
              // before it deregisters anything.
              onPress: () => dispatch(removeDevice(device)),
            }}
          >
            <Switch
              accessibilityLabel={device.name}
              isActive={device.isEnabled}
              onPress={() =>
                dispatch((device.isEnabled ? disableDevice : enableDevice)(device.token))
              }
            />
          </DeviceRow>
        ))}
      </ReadingArea>
    </Section>
  );
}
