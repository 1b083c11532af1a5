import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppTools } from '@/components/appTools';
import { followFinger } from '@/components/buttons/finger';
import { DialogHost } from '@/components/dialogs/DialogHost';
import { Loader } from '@/components/Loader';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { ErrorSnackbar } from '@/components/snackbars/ErrorSnackbar';
import { PopupSnackbar } from '@/components/snackbars/PopupSnackbar';
import { WebViewModal } from '@/components/WebViewModal';
import { useDeepLinks } from '@/navigation/deepLinks';
import { findDialog } from '@/navigation/dialogs/findDialog';
import { leaveScene } from '@/navigation/leaveScene';
import { Menu } from '@/navigation/menu/Menu';
import { SceneStack } from '@/navigation/SceneStack';
import { onHardwareBack } from '@/platform/device/hardwareBack';
import { router } from '@/routing/router';
import { SessionTimeout } from '@/screens/auth/session/SessionTimeout';
import { RSAPopupModal } from '@/screens/auth/tokenCode/RSAPopupModal';
import { spinnerText } from '@/shared/texts/texts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DeveloperPanel } from './developer/DeveloperPanel';
import { PushMessages } from './PushMessages';
import { RootedDeviceNotice } from './RootedDeviceNotice';
import { scenes } from './scenes/scenes';
import { startUp } from './startUp';

export function AppRouter() {
  const isDeviceRooted = useAppSelector(state => state.global.isDeviceRooted);
  return isDeviceRooted ? <RootedDeviceNotice /> : <ScenesAndOverlays />;
}

/** All that is mounted once, from the bottom to the top. */
function ScenesAndOverlays() {
  const dispatch = useAppDispatch();
  // Before the effects of everything below, which may ask the bank.
  useLayoutEffect(() => startUp(dispatch), [dispatch]);
  useHardwareBack();
  useDeepLinks();

  return (
    <View style={styles.app} onStartShouldSetResponderCapture={followFinger}>
      <OverlayHost>
        <View style={styles.scenes}>
          <SceneStack scenes={scenes} />
        </View>
        <ErrorSnackbar />
        <PopupSnackbar takesRoom />
        <WebViewModal />
        <Menu />
        <DialogHost findDialog={findDialog} />
        <RSAPopupModal />
      </OverlayHost>
      <PopupSnackbar />
      <PushMessages />
      <SessionTimeout />
      <AppLoader />
      <DeveloperPanel />
    </View>
  );
}

function AppLoader() {
  const isFetching = useAppSelector(state => state.global.isFetching);
  return <Loader toggleSpinner={isFetching} toggleSpinnerText={spinnerText} />;
}

/** The phone's back key leaves a scene as its header's arrow does; the platform never closes the app. */
function useHardwareBack() {
  const tools = useAppTools();
  const leave = useEffectEvent(() => {
    const scene = Object.entries(scenes).find(([name]) => name === router.getCurrentRoute())?.[1];
    leaveScene(scene, tools);
    return true;
  });
  useEffect(() => onHardwareBack(() => leave()), []);
}

const styles = StyleSheet.create({ app: { flex: 1 }, scenes: { flex: 1 } });
