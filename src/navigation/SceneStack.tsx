import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { analyticsService } from '../platform/analyticsService';
import { color, container } from '../shared/theme';
import { router, type Stack } from './router';
import type { Scene } from './Scene';
import { SceneBoundary } from './SceneBoundary';
import { SceneHeader } from './SceneHeader';
import { SceneParamsContext } from './sceneContext';
import { type SceneName, sceneNames } from './sceneNames';

export type Scenes = { readonly [Name in SceneName]?: Scene };

const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const { Navigator, Screen } = createNativeStackNavigator<Record<string, object | undefined>>();

const stack: Stack = {
  routes() {
    const state = navigation.isReady() ? navigation.getRootState() : undefined;
    return state?.routes.slice(0, state.index + 1) ?? [];
  },
  push: (name, params) => navigation.dispatch(StackActions.push(name, params)),
  replace: (name, params) => navigation.dispatch(StackActions.replace(name, params)),
  pop: count => navigation.dispatch(StackActions.pop(count)),
  reset: (name, params) =>
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] })),
};

function reportMove() {
  router.moves.send();
  // The same scene opened on top of itself is no new view.
  const scene = router.getCurrentRoute();
  if (scene && scene !== router.getPreviousRoute()) analyticsService.logScreenView(scene);
}

/** The one stack of scenes. It starts with the login and lends its moves to the router. */
export function SceneStack({ scenes }: { readonly scenes: Scenes }) {
  useEffect(() => router.attach(stack), []);

  return (
    <NavigationContainer
      ref={navigation}
      documentTitle={{ enabled: false }}
      onStateChange={reportMove}
    >
      <Navigator initialRouteName={sceneNames.LOGIN} screenOptions={{ headerShown: false }}>
        {Object.entries(scenes).map(([name, scene]) => (
          <Screen
            key={name}
            name={name}
            // A swipe goes back without asking, so it is left to scenes that ask nothing.
            options={{ gestureEnabled: scene.left === 'back' && !scene.back }}
          >
            {({ route }) => <OpenScene scene={scene} params={route.params} />}
          </Screen>
        ))}
      </Navigator>
    </NavigationContainer>
  );
}

function OpenScene({ scene, params }: { scene: Scene; params: object | undefined }) {
  return (
    <SceneParamsContext value={params}>
      <View style={[styles.scene, scene.theme !== 'dark' && styles.blue]}>
        <SceneBoundary>
          <scene.screen />
        </SceneBoundary>
        <SceneHeader scene={scene} />
      </View>
    </SceneParamsContext>
  );
}

const styles = StyleSheet.create({
  scene: container,
  // What the white title stands on until the screen is there.
  blue: { backgroundColor: color.special.darkBlue },
});
