/*
 * Shows a web page in an overlay, driven by the `webView` part of the store. `WebViewModal` only
 * decides whether `OpenPage` is mounted; `OpenPage` reads title and address, draws the header, and
 * follows the loading by what `WebPage` reports. The close button and the overlay's `onDismiss`
 * both end in `close`, which dispatches `clearWebView`; the page goes once `isVisible` is false.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets/images/images';
import { useDimensions } from '@/platform/display/dimensions';
import { WebPage } from '@/platform/display/WebPage';
import { platformOS } from '@/platform/platformOS';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, container, iconSize, text } from '@/shared/theme/theme';
import { clearLiveChatStates } from '@/state/actions/liveChat/liveChat';
import { clearWebView } from '@/state/actions/webView/webView';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from './buttons/Touchable';
import { useSlideOffset } from './motion/useSlideOffset';
import { Overlay } from './overlays/Overlay';
import { ShapeLabel } from './text/ShapeLabel';

/** The app's own browser: shows the page that the store names, over everything. */
export function WebViewModal() {
  // Picks the flag alone, so that a change of title or address doesn't render this outer part.
  const isVisible = useAppSelector(state => state.webView.isVisible);
  return isVisible ? <OpenPage /> : null;
}

/**
 * A component of its own, so that its hooks run only while a page is open and `progress` starts at
 * 0 each time.
 */
function OpenPage() {
  const dispatch = useAppDispatch();
  const { title, uri } = useAppSelector(state => state.webView);
  // `||` lets an empty title fall back too. Overlay and page get this name, while the header
  // prints `title.primary` as it is.
  const name = title.primary || 'Web page';
  // A fraction: 0.4 draws a bar 40% wide and announces 40, and at 1 the bar disappears.
  const [progress, setProgress] = useState(0);
  // Fixed at `true`, as the page only slides in; it is unmounted on closing, with no way back to
  // animate.
  const slide = useSlideOffset(true, useDimensions().height);
  // The top inset goes into the header, where the close button starts below it; the bottom one
  // keeps the page clear of the screen's foot.
  const { top: paddingTop, bottom: paddingBottom } = useSafeAreaInsets();

  function close() {
    // The survey of a finished chat was open: the customer returns to the accounts.
    const scene = router.getCurrentRoute();
    // From any other scene the customer stays where they are, and the chat's state is left alone.
    if (scene === sceneNames.LIVE_CHAT || scene === sceneNames.TRANSACTION_SUMMARY) {
      router.popTo(sceneNames.ACCOUNT_LISTING);
      dispatch(clearLiveChatStates());
    }
    // Needed on both paths: the store alone decides whether the page shows.
    dispatch(clearWebView());
  }

  return (
    <Overlay label={name} onDismiss={close}>
      <Animated.View style={[container, { paddingBottom, transform: slide }]}>
        <View style={[styles.header, { paddingTop }]}>
          <View style={styles.titles}>
            <ShapeLabel role="heading" numberOfLines={1} style={styles.primary}>
              {title.primary}
            </ShapeLabel>
            <ShapeLabel style={styles.secondary}>{title.secondary}</ShapeLabel>
          </View>
          <Touchable
            role="button"
            accessibilityLabel="Close"
            hitSlop={20}
            onPress={close}
            activeOpacity={0.6}
            style={[styles.close, { top: paddingTop }]}
          >
            <images.cancelLight width={iconSize.medium} height={iconSize.medium} />
          </Touchable>
        </View>
        <WebPage address={uri} title={name} onProgress={setProgress} />
        {progress < 1 && (
          <View
            role="progressbar"
            accessibilityLabel="Loading"
            aria-valuenow={Math.round(progress * 100)}
            style={[styles.progress, { width: `${progress * 100}%` }]}
          />
        )}
      </Animated.View>
    </Overlay>
  );
}

/**
 * A set height, because the progress bar is placed absolutely and counts its `top` from the same
 * number.
 */
const headerHeight = getHeightPercentage(platformOS === 'ios' ? 90 : 70);

const styles = StyleSheet.create({
  header: {
    height: headerHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.special.darkBlue,
  },
  titles: { alignItems: 'center', maxWidth: '72%' },
  primary: { ...text.body.primary.light, textAlign: 'center' },
  secondary: { ...text.caption.primary.light, textAlign: 'center' },
  close: { position: 'absolute', right: 15, bottom: 0, justifyContent: 'center' },
  progress: {
    position: 'absolute',
    top: headerHeight + 3,
    left: 0,
    height: 3,
    backgroundColor: color.special.darkBlue,
  },
});
