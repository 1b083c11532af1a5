import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { CARD_BORDER_RADIUS, color, shadow, text } from '@/shared/theme/theme';
import { forgetEarlierFlows } from '@/state/actions/forgetEarlierFlows';
import { openLiveChat } from '@/state/actions/liveChat/openLiveChat';
import { useAppDispatch } from '@/state/hooks';

/** Opens the chat with customer care. Its name slides out once, so that customers learn what it is. */
export function LiveChatButton() {
  const dispatch = useAppDispatch();
  const shown = useNameShownOnce();
  const insets = useSafeAreaInsets();
  const width = (size: number) =>
    shown.interpolate({ inputRange: [0, 1], outputRange: [0, size], extrapolate: 'clamp' });

  function startChat() {
    dispatch(forgetEarlierFlows());
    return dispatch(openLiveChat('Live_Chat_Init_From_Account_Listing'));
  }

  return (
    <Touchable
      role="button"
      aria-label="Live Chat"
      onPress={startChat}
      style={[styles.button, { bottom: insets.bottom + 20 }]}
    >
      <Animated.View
        style={[
          styles.name,
          { width: width(125), paddingLeft: width(15), paddingRight: width(25) },
        ]}
      >
        <Text aria-hidden maxFontSizeMultiplier={1} numberOfLines={1} style={styles.words}>
          Live Chat
        </Text>
      </Animated.View>
      <View style={styles.icon}>
        <images.liveChatIcon width={50} height={50} />
      </View>
    </Touchable>
  );
}

function useNameShownOnce() {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slideTo = (toValue: number, delay: number) =>
      Animated.timing(shown, {
        toValue,
        delay,
        duration: 1000,
        easing: Easing.elastic(1),
        useNativeDriver: false,
      });
    const run = Animated.sequence([slideTo(1, 1600), slideTo(0, 3000)]);
    run.start();
    return () => run.stop();
  }, [shown]);
  return shown;
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    flexDirection: 'row',
    borderRadius: CARD_BORDER_RADIUS,
    ...shadow,
  },
  name: {
    height: 50,
    marginRight: -25,
    paddingVertical: 14,
    overflow: 'hidden',
    borderTopLeftRadius: CARD_BORDER_RADIUS,
    borderBottomLeftRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.special.darkYellow,
  },
  // Uncovered as its box widens, never shortened.
  words: { ...text.body.primary.dark, ...text.decoration.bold, minWidth: 90 },
  icon: {
    width: 50,
    height: 50,
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.special.darkYellow,
  },
});
