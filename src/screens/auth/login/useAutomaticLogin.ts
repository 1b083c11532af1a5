import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { usePassedProps } from '../../../navigation/sceneContext';
import { sceneNames } from '../../../navigation/sceneNames';
import { logEvent } from '../../../shared/analytics';
import { setUserId } from '../../../shared/analyticsUser';
import { readBiometricLogin } from '../../../state/actions/auth/biometricLogin';
import { automaticBiometricAuthenticationFeatureUsed } from '../../../state/actions/global/global';
import type { AppState } from '../../../state/rootReducer';
import type { AppDispatch } from '../../../state/thunk';
import type { LogIn } from './useLogIn';

/** Learns how this phone's customer can log in, and starts the sensor for those who want that. */
export function useAutomaticLogin(logIn: LogIn) {
  const dispatch = useDispatch<AppDispatch>();
  const isRooted = useSelector((state: AppState) => state.global.isDeviceRooted);
  const isWanted = usePassedProps(sceneNames.LOGIN)?.autoLoginWithBiometric !== false;

  const start = useEffectEvent(async () => {
    if (isRooted) return;
    void setUserId();
    logEvent('ON-APP-LAUNCH');
    const { startsByItself } = await dispatch(readBiometricLogin());
    if (!startsByItself || !isWanted) return;
    dispatch(automaticBiometricAuthenticationFeatureUsed());
    await logIn.withSensor();
  });
  useEffect(() => void start(), []);
}
