import { images } from '@/assets/images/images';
import { SettingsGroup, SwitchRow } from './SettingsRow';
import { useStoredSetting } from './useStoredSetting';

export function QuickSendSetting() {
  const [quickSendEnabled] = useStoredSetting('quickSendEnabled');

  return (
    <SettingsGroup>
      <SwitchRow
        icon={images.quickSendWhite}
        title="Quick Send"
        description="Enable Quick Send for even faster transfers"
        isOn={quickSendEnabled === true}
      />
    </SettingsGroup>
  );
}
