import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { useDimensions } from '@/platform/display/dimensions';
import { liveRegion } from '@/platform/display/liveRegion';
import { hasNativeDriver } from '@/platform/display/nativeDriver';
import { useTextScale } from '@/platform/display/useTextScale';
import { toTitleCase } from '@/shared/texts/strings';
import { palette } from '@/shared/theme/palette';
import { color, iconStyle, text } from '@/shared/theme/theme';
import { SlideUpModal } from '../SlideUpModal';
import { getProgressLegs } from './progressLegs';

/** One of the requests that run one after the other. */
type ProgressEndpoint = {
  /** The seconds that it is expected to take. */
  readonly completionTime: number;
  readonly hasSucceeded: boolean;
};

type Props = {
  readonly endpointData: readonly ProgressEndpoint[];
  readonly isVisible: boolean;
  /** Called once per showing, a moment after the last request has succeeded. */
  readonly handleSuccess: () => void;
  readonly message: {
    readonly beginning: string;
    /** A name; stands out. */
    readonly middle?: string;
    readonly end?: string;
  };
};

const successDelay = 400;

/** A sheet over a screen whose requests take their time. Only its owner hides it, also after a failure. */
export function ProgressBar({ endpointData, isVisible, handleSuccess, message }: Props) {
  const succeeded = endpointData.findLastIndex(({ hasSucceeded }) => hasSucceeded) + 1;
  const isDone = isVisible && succeeded === endpointData.length;

  const succeed = useEffectEvent(handleSuccess);
  useEffect(() => {
    if (!isDone) return;
    const success = setTimeout(() => succeed(), successDelay);
    return () => clearTimeout(success);
  }, [isDone]);

  const height = drawingHeight + messageHeight * useTextScale();
  const { beginning, middle = '', end } = message;
  return (
    <SlideUpModal show={isVisible} label="One moment please" height={height}>
      <View style={styles.content}>
        <View style={styles.circle}>
          <images.sendIconLight {...iconStyle} style={styles.icon} />
        </View>
        <Bar
          seconds={endpointData.map(({ completionTime }) => completionTime)}
          succeeded={succeeded}
        />
        <Text {...liveRegion} style={styles.message}>
          {beginning}
          <Text style={text.decoration.bold}> {toTitleCase(middle.toLowerCase())} </Text>
          {end}
        </Text>
      </View>
    </SlideUpModal>
  );
}

type BarProps = { readonly seconds: readonly number[]; readonly succeeded: number };

/** The phone moves the fill by itself: nothing is drawn again until a request has succeeded. */
function Bar({ seconds, succeeded }: BarProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const width = Math.min(340, useDimensions().width - 2 * sheetPadding);

  const runOn = useEffectEvent((from: number) =>
    Animated.sequence(
      getProgressLegs(seconds, from).map(leg =>
        Animated.timing(progress, {
          ...leg,
          easing: Easing.linear,
          useNativeDriver: hasNativeDriver,
        }),
      ),
    ),
  );
  useEffect(() => {
    const run = runOn(succeeded);
    run.start();
    return () => run.stop();
  }, [succeeded]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <View role="progressbar" aria-label="Progress" style={[styles.bar, { width }]}>
      <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />
    </View>
  );
}

const drawingHeight = 165;
const messageHeight = 125;
const sheetPadding = 20;

const styles = StyleSheet.create({
  content: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: color.special.blue,
  },
  // The plane's nose weighs more than its tail.
  icon: { left: -3 },
  bar: {
    height: 15,
    marginVertical: 15,
    overflow: 'hidden',
    borderRadius: 15,
    backgroundColor: palette.grey.e0e0e0,
  },
  fill: { height: '100%', borderRadius: 15, backgroundColor: color.special.blue },
  message: { ...text.body.primary.dark, width: '90%', textAlign: 'center' },
});
