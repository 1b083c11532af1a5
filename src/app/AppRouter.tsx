import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DialogHost } from '../components/dialogs/DialogHost';
import { Loader } from '../components/Loader';
import { OverlayHost } from '../components/overlays/OverlayHost';
import { ErrorSnackbar } from '../components/snackbars/ErrorSnackbar';
import { PopupSnackbar } from '../components/snackbars/PopupSnackbar';
import { useTools } from '../components/tools';
import { WebViewModal } from '../components/WebViewModal';
import { useDeepLinks } from '../navigation/deepLinks';
import { findDialog } from '../navigation/dialogs/findDialog';
import { leaveScene } from '../navigation/leaveScene';
import { Menu } from '../navigation/menu/Menu';
import { router } from '../navigation/router';
import { SceneStack } from '../navigation/SceneStack';
import { onHardwareBack } from '../platform/hardwareBack';
import { SessionTimeout } from '../screens/auth/session/SessionTimeout';
import { RSAPopupModal } from '../screens/auth/tokenCode/RSAPopupModal';
import { spinnerText } from '../shared/texts';
import type { AppState } from '../state/rootReducer';
import { DeveloperPanel } from './developer/DeveloperPanel';
import { PushMessages } from './PushMessages';
import { RootedDeviceNotice } from './RootedDeviceNotice';
import { scenes } from './scenes/scenes';

/** The scenes and, above them in this order, everything that any of them may raise. */
export function AppRouter() {
  useHardwareBack();
  useDeepLinks();
  const isFetching = useSelector((state: AppState) => state.global.isFetching);
  const isDeviceRooted = useSelector((state: AppState) => state.global.isDeviceRooted);
  if (isDeviceRooted) return <RootedDeviceNotice />;

  return (
    <View style={styles.app}>
      <OverlayHost>
        <SceneStack scenes={scenes} />
        <ErrorSnackbar />
        <WebViewModal />
        <Menu />
        <DialogHost findDialog={findDialog} />
        <RSAPopupModal />
      </OverlayHost>
      <PopupSnackbar />
      <PushMessages />
      <SessionTimeout />
      <Loader toggleSpinner={isFetching} toggleSpinnerText={spinnerText} />
      <DeveloperPanel />
    </View>
  );
}

/** The phone's back key leaves a scene as its header's arrow does; the platform never closes the app. */
function useHardwareBack() {
  const tools = useTools();
  const leave = useEffectEvent(() => {
    const scene = Object.entries(scenes).find(([name]) => name === router.getCurrentRoute())?.[1];
    leaveScene(scene, tools);
    return true;
  });
  useEffect(() => onHardwareBack(() => leave()), []);
}

const styles = StyleSheet.create({ app: { flex: 1 } });
