import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Route {
  readonly name: string;
  /** Tells one opening of a view from the next. */
  readonly key?: string | number;
  readonly params?: object | undefined;
}

/** Its moves, which are lent to the router while it is mounted. */
export interface Stack {
  routes(): readonly Route[];
  push(name: string, params?: object): void;
  replace(name: string, params?: object): void;
  pop(count: number): void;
  reset(name: string, params?: object): void;
}

export interface StackedView {
  name: string;
  /** A swipe from the edge takes it away, without asking anybody. */
  isSwipedAway: boolean;
  draw(params: object | undefined): ReactNode;
}

export interface ViewStackProps {
  /** All that can be opened. The first one is open at the start. */
  views: readonly StackedView[];
  /** Receives the stack's moves, and returns what takes them back. */
  onReady(stack: Stack): () => void;
  /** Is told of a move once it is drawn, however long a slow phone takes for that. */
  onMoved(): void;
}

const { Navigator, Screen } = createNativeStackNavigator<Record<string, object | undefined>>();

/** For one drawing of the app: Android may begin the next before it takes the last one down. */
function createStack() {
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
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
  return { navigation, stack };
}

/** Views that lie on each other as the phone stacks them; only the one on top is seen. */
export function ViewStack({ views, onReady, onMoved }: ViewStackProps) {
  const [{ navigation, stack }] = useState(createStack);
  useEffect(() => onReady(stack), [stack, onReady]);

  return (
    <NavigationContainer
      ref={navigation}
      documentTitle={{ enabled: false }}
      onStateChange={onMoved}
    >
      <Navigator screenOptions={{ headerShown: false }}>
        {views.map(({ name, isSwipedAway, draw }) => (
          <Screen key={name} name={name} options={{ gestureEnabled: isSwipedAway }}>
            {({ route, navigation: { isFocused } }) => (
              // A covered view takes no press: the second of two quick ones, while the next slides in.
              <View style={styles.view} onStartShouldSetResponderCapture={() => !isFocused()}>
                {draw(route.params)}
              </View>
            )}
          </Screen>
        ))}
      </Navigator>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
