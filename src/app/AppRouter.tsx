import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useDialogTools } from '../components/dialogs/DialogTools';
import { DialogHost } from '../components/dialogs/DialogHost';
import { Loader } from '../components/Loader';
import { OverlayHost } from '../components/overlays/OverlayHost';
import { PopupSnackbar } from '../components/snackbars/PopupSnackbar';
import { findDialog } from '../navigation/dialogs/findDialog';
import { router } from '../navigation/router';
import { SceneStack } from '../navigation/SceneStack';
import { goBack } from '../navigation/useSceneActions';
import { onHardwareBack } from '../platform/hardwareBack';
import { spinnerText } from '../shared/texts';
import type { AppState } from '../state/rootReducer';
import { scenes } from './scenes/scenes';

/** The scenes and, above them in this order, everything that any of them may raise. */
export function AppRouter() {
  useHardwareBack();
  const isFetching = useSelector((state: AppState) => state.global.isFetching);

  return (
    <OverlayHost>
      <SceneStack scenes={scenes} />
      <DialogHost findDialog={findDialog} />
      <PopupSnackbar />
      <Loader toggleSpinner={isFetching} toggleSpinnerText={spinnerText} />
    </OverlayHost>
  );
}

/** The phone's back key leaves a scene as its header's arrow does; the platform never closes the app. */
function useHardwareBack() {
  const tools = useDialogTools();
  const leaveScene = useEffectEvent(() => {
    const scene = Object.entries(scenes).find(([name]) => name === router.getCurrentRoute())?.[1];
    goBack(scene, tools);
    return true;
  });
  useEffect(() => onHardwareBack(() => leaveScene()), []);
}
