import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { useIsDrawn } from '@/components/useIsDrawn';
import { SceneStack, type Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { Login } from '@/screens/auth/login/Login';
import { useAppSelector } from '@/state/hooks';

const firstScenes: Scenes = { [sceneNames.LOGIN]: { screen: () => Login } };

/** Draws the login, and loads the rest of the app while the customer looks at it. */
export function AppRouter() {
  const isDeviceRooted = useAppSelector(state => state.global.isDeviceRooted);
  const rest = useRestOfApp();
  if (isDeviceRooted) return rest && <rest.RootedDeviceNotice />;

  return (
    <View style={styles.app}>
      <OverlayHost>
        <SceneStack scenes={rest?.scenes ?? firstScenes} Header={rest?.SceneHeader} />
        {rest && <rest.SceneOverlays />}
      </OverlayHost>
      {rest && <rest.TopOverlays />}
    </View>
  );
}

function useRestOfApp() {
  const isLoginDrawn = useIsDrawn();
  const [rest, setRest] = useState<typeof import('./restOfApp').restOfApp>();

  useEffect(() => {
    if (!isLoginDrawn) return;
    void loadRestOfApp().then(loaded => {
      setRest(loaded);
    });
  }, [isLoginDrawn]);

  return rest;
}

/** Asks until it comes: presses on the login wait for it, and a connection may fail for a moment. */
async function loadRestOfApp() {
  for (;;) {
    try {
      return (await import('./restOfApp')).restOfApp;
    } catch {
      await new Promise(resolve => setTimeout(resolve, 1000));
    }
  }
}

const styles = StyleSheet.create({ app: { flex: 1 } });
