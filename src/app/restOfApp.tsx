import { useEffect, useEffectEvent } from 'react';
import { DialogHost } from '@/components/dialogs/DialogHost';
import { Loader } from '@/components/Loader';
import { ErrorSnackbar } from '@/components/snackbars/ErrorSnackbar';
import { PopupSnackbar } from '@/components/snackbars/PopupSnackbar';
import { useTools } from '@/components/tools';
import { WebViewModal } from '@/components/WebViewModal';
import { useDeepLinks } from '@/navigation/deepLinks';
import { findDialog } from '@/navigation/dialogs/findDialog';
import { leaveScene } from '@/navigation/leaveScene';
import { Menu } from '@/navigation/menu/Menu';
import { SceneHeader } from '@/navigation/SceneHeader';
import { onHardwareBack } from '@/platform/device/hardwareBack';
import { router } from '@/routing/router';
import { loginActions } from '@/screens/auth/login/loginActions';
import { provideLoginActions } from '@/screens/auth/login/useLoginActions';
import { SessionTimeout } from '@/screens/auth/session/SessionTimeout';
import { RSAPopupModal } from '@/screens/auth/tokenCode/RSAPopupModal';
import { spinnerText } from '@/shared/texts/texts';
import { useAppSelector } from '@/state/hooks';
import { rootReducer } from '@/state/rootReducer';
import { DeveloperPanel } from './developer/DeveloperPanel';
import { PushMessages } from './PushMessages';
import { RootedDeviceNotice } from './RootedDeviceNotice';
import { scenes } from './scenes/scenes';
import { startUp } from './startUp';

/** All that the login can be drawn without. */
export const restOfApp = {
  rootReducer,
  scenes,
  SceneHeader,
  SceneOverlays,
  TopOverlays,
  RootedDeviceNotice,
};

/** What scenes raise above themselves, in this order. */
function SceneOverlays() {
  return (
    <>
      <ErrorSnackbar />
      <WebViewModal />
      <Menu />
      <DialogHost findDialog={findDialog} />
      <RSAPopupModal />
    </>
  );
}

/** What stands above every overlay. */
function TopOverlays() {
  useStart();
  useHardwareBack();
  useDeepLinks();
  const isFetching = useAppSelector(state => state.global.isFetching);
  return (
    <>
      <PopupSnackbar />
      <PushMessages />
      <SessionTimeout />
      <Loader toggleSpinner={isFetching} toggleSpinnerText={spinnerText} />
      <DeveloperPanel />
    </>
  );
}

/** By now every overlay is mounted, and shows what the login's controls ask for. */
function useStart() {
  const { dispatch } = useTools();
  useEffect(() => {
    void startUp(dispatch);
    provideLoginActions(loginActions);
  }, [dispatch]);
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
