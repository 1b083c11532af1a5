import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { ViewStack } from '@/platform/display/ViewStack';
import { analyticsService } from '@/platform/services/analyticsService';
import { router } from '@/routing/router';
import type { SceneName } from '@/routing/sceneNames';
import { color, container } from '@/shared/theme/theme';
import type { Scene } from './Scene';
import { SceneBoundary } from './SceneBoundary';
import { SceneParamsContext } from './sceneContext';
import { useSceneKeyboard } from './useSceneKeyboard';

export type Scenes = { readonly [Name in SceneName]?: Scene };

type Props = {
  /** The first one is open at the start. */
  readonly scenes: Scenes;
};

/** The one stack of scenes. It lends its moves to the router. */
export function SceneStack({ scenes }: Props) {
  useSceneKeyboard(scenes);
  const views = Object.entries(scenes).map(([name, scene]) => ({
    name,
    // A swipe goes back without asking, so it is left to scenes that ask nothing.
    isSwipedAway: scene.left === 'back' && !scene.back,
    draw: (params: object | undefined) => (
      <SceneParamsContext value={params}>
        <View style={[styles.scene, scene.theme !== 'dark' && styles.blue]}>
          <StatusBar style={scene.theme === 'dark' ? 'dark' : 'light'} />
          <SceneBoundary scene={scene} />
        </View>
      </SceneParamsContext>
    ),
  }));
  return <ViewStack views={views} onReady={router.attach} onMoved={reportMove} />;
}

function reportMove() {
  router.moves.send();
  // The same scene opened on top of itself is no new view.
  const scene = router.getCurrentRoute();
  if (scene && scene !== router.getPreviousRoute()) analyticsService.logScreenView(scene);
}

const styles = StyleSheet.create({
  scene: container,
  // What the white title stands on until the screen is there.
  blue: { backgroundColor: color.special.darkBlue },
});
