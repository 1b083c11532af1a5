/*
 * Shows one switch whose position comes straight from the store and is not copied locally, so a
 * press moves it only once the dispatched action has changed what selectOwnsQuickSend reads.
 */
import { images } from '@/assets/images/images';
import { disableQuickSend } from '@/state/actions/quickSend/switchQuickSend';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectOwnsQuickSend } from '@/state/selectors/quickSend';
import { setUpQuickSend } from '../quickSend/setUpQuickSend';
import { SettingsGroup, SwitchRow } from './SettingsRow';

export function QuickSendSetting() {
  const dispatch = useAppDispatch();
  // Decides the press as well as the look: disableQuickSend while this is true, setUpQuickSend
  // otherwise.
  const isOn = useAppSelector(selectOwnsQuickSend);

  return (
    <SettingsGroup>
      <SwitchRow
        icon={images.quickSendWhite}
        title="Quick Send"
        description="Enable Quick Send for even faster transfers"
        isOn={isOn}
        onSwitch={() => (isOn ? dispatch(disableQuickSend()) : dispatch(setUpQuickSend()))}
      />
    </SettingsGroup>
  );
}
