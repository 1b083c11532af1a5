/*
 * Draws a button over the app and, once it is pressed, a dark panel with the request log, the
 * store and the list of scenes. One boolean decides both whether the panel is mounted and which
 * look the button takes; the button and the panel's title flip it through the same function.
 * Closing unmounts the three sections, so what was folded open in them is forgotten. The requests
 * outlast that, because requestLog keeps them outside the component.
 */
import { useLayoutEffect, useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { dimensions } from '@/platform/display/dimensions';
import { platformOS } from '@/platform/platformOS';
import { color, text } from '@/shared/theme/theme';
import { JumpToPage } from './JumpToPage';
import { NetworkLogger } from './NetworkLogger';
import { requestLog } from './requestLog';
import { StoreViewer } from './StoreViewer';

/** A floating button that opens the requests, the store and the scenes over everything. */
export function Debugger() {
  const [isOpen, setIsOpen] = useState(false);
  // Also while the panel is closed, and before the start-up sends the first requests.
  useLayoutEffect(() => requestLog.follow(), []);

  function toggle() {
    // Has to come before the state change: configureNext animates the layout that the next render
    // brings, here over 100 ms.
    if (platformOS === 'ios') {
      LayoutAnimation.configureNext(LayoutAnimation.create(100, 'linear', 'scaleXY'));
    }
    setIsOpen(!isOpen);
  }

  return (
    <>
      {isOpen && (
        <View style={styles.panel}>
          <Text role="heading" onPress={toggle} style={styles.title}>
            Tools
          </Text>
          <ScrollView>
            <NetworkLogger />
            <StoreViewer />
            <JumpToPage />
          </ScrollView>
        </View>
      )}
      <Touchable
        role="button"
        aria-label={isOpen ? 'Close tools' : 'Open tools'}
        onPress={toggle}
        activeOpacity={0.7}
        style={[styles.button, isOpen ? styles.closeButton : styles.openButton]}
      >
        {isOpen ? (
          <images.cancelLight width={16} height={16} />
        ) : (
          <images.settings width={24} height={24} />
        )}
      </Touchable>
    </>
  );
}

/**
 * Half of it as the corner radius makes the open button a circle. With left at -25, half of its 50
 * lies beyond the screen's edge, so its icon is aligned to the end: 24 wide, it fits into the 25
 * that stay visible.
 */
const buttonSize = 50;

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    paddingTop: dimensions.height * 0.06,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
  title: { ...text.subtitle.light, alignSelf: 'center', marginBottom: 20 },
  button: {
    position: 'absolute',
    width: buttonSize,
    height: buttonSize,
    justifyContent: 'center',
  },
  openButton: {
    top: dimensions.height * 0.09,
    left: -25,
    alignItems: 'flex-end',
    borderRadius: buttonSize / 2,
    backgroundColor: `${color.special.darkGrey}80`,
  },
  closeButton: { top: dimensions.height * 0.06, left: '5%' },
});
