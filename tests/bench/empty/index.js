import { registerRootComponent } from 'expo';
import { createElement, useState } from 'react';
import { Pressable, Text } from 'react-native';

/** The least that an Expo page can be: one control that answers a press. */
function EmptyPage() {
  const [isPressed, press] = useState(false);
  return createElement(
    Pressable,
    {
      role: 'checkbox',
      'aria-label': 'Press',
      'aria-checked': isPressed,
      onPress: () => press(true),
    },
    createElement(Text, null, 'Press'),
  );
}

registerRootComponent(EmptyPage);
