import { registerRootComponent } from 'expo';
import { createElement, useState } from 'react';
import { Pressable, Text } from 'react-native';

/** The least that an Expo page can be: one control that answers a press, named as the login's. */
function EmptyPage() {
  const [isOpen, setIsOpen] = useState(false);
  const label = isOpen ? 'Menu' : 'More ...';
  return createElement(
    Pressable,
    { role: 'button', 'aria-label': label, onPress: () => setIsOpen(true) },
    createElement(Text, null, label),
  );
}

registerRootComponent(EmptyPage);
