/*
 * Draws the fingerprint or face settings and decides whether they count as on. The sign-in row
 * needs a known biometryType, while the auto-login row and the password prompt appear once the
 * switch is on. That position is derived in useBiometricSwitch from the store, from a stored key
 * and from a check of whose sensor login it is, so it must be read from there and not from one
 * flag alone.
 */
import { useEffect, useState } from 'react';
import { images } from '@/assets/images/images';
import { biometricWords } from '@/shared/texts/biometricWords';
import {
  disableBiometricLogin,
  isSensorAnothers,
  setAutomaticLogin,
} from '@/state/actions/auth/biometricLogin';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { actionTypes } from '@/state/actionTypes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { PasswordPromptSetting } from './PasswordPromptSetting';
import { SettingsGroup, SwitchRow } from './SettingsRow';
import { useStoredSetting } from './useStoredSetting';

/** Logging in with a fingerprint or face, and what can be chosen only while that is on. */
export function BiometricSettings() {
  const dispatch = useAppDispatch();
  const biometryType = useAppSelector(state => state.global.biometryType);
  // Compared with true below, so an unset value shows as off, and `!isAutomatic` then makes the
  // first press turn it on.
  const isAutomatic = useAppSelector(state => state.global.automaticBiometricAuthenticationStatus);
  const [isOn, onSwitch] = useBiometricSwitch();
  const { title: sensor, signIn } = biometricWords(biometryType);
  // Whatever is not 'FaceID' gets the fingerprint, null included, though with null the rows using
  // the icon are not drawn.
  const icon = biometryType === 'FaceID' ? images.faceIdLight : images.fingerprintWhite;

  return (
    <>
      {biometryType !== null && (
        <SettingsGroup>
          <SwitchRow
            icon={icon}
            title={signIn}
            description={`Use ${sensor} to Sign In`}
            isOn={isOn}
            onSwitch={onSwitch}
          />
          {isOn && (
            <SwitchRow
              icon={icon}
              title={`Auto-login With ${signIn}`}
              description={`Automatically Sign In With ${sensor} On App Launch`}
              isOn={isAutomatic === true}
              onSwitch={() => dispatch(setAutomaticLogin(!isAutomatic))}
            />
          )}
        </SettingsGroup>
      )}
      {isOn && <PasswordPromptSetting signIn={signIn} />}
    </>
  );
}

function useBiometricSwitch() {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(state => state.global.biometryAuthenticationStatus);
  // Stays on where the phone has lost the password, so that it can still be switched off.
  const [isEnabled, reread] = useStoredSetting('isBiometricAuthenticationEnabled');
  // Starts as false, so until the first check answers, the switch rests on the two flags alone.
  const [isAnothers, setIsAnothers] = useState(false);
  // Another customer's sensor login outweighs both flags. With isReady false and isEnabled true
  // the switch is on; once isAnothers is true it is off, whatever the flags say. A stored value
  // not yet read is undefined and counts as off.
  const isOn = !isAnothers && (isReady === true || isEnabled === true);

  // Whoever types their password here takes the sensor over, once the bank has accepted it.
  const isChecking = useAppSelector(
    state => state.auth.state === actionTypes.BIOMETRIC_LOGIN_REQUEST,
  );
  // Runs on mount and again when a biometric login request ends. While the request is under way
  // the check is skipped, since the owner may be about to change.
  useEffect(() => {
    if (!isChecking) void isSensorAnothers().then(setIsAnothers);
  }, [isChecking]);

  // Switching off acts at once and then rereads the stored key, without which isEnabled would keep
  // the switch on. Switching on merely opens the password modal; nothing changes here until that
  // has done its work.
  function onSwitch() {
    if (isOn) void dispatch(disableBiometricLogin()).then(reread);
    else dispatch(toggleActiveModal('EnableBiometricAuthenticationWithPassword'));
  }
  return [isOn, onSwitch] as const;
}
