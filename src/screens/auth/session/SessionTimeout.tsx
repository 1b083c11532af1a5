import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { RadialGradientContainer } from '@/components/grounds/RadialGradientContainer';
import { TopLayer } from '@/components/overlays/TopLayer';
import { liveRegion } from '@/platform/display/liveRegion';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { getHeightPercentage, getWidthPercentage } from '@/shared/theme/layout';
import { HITSLOP, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { useSessionWatch } from './useSessionWatch';

/** Watches the session, and asks whether the customer is still there before it ends. */
export function SessionTimeout() {
  const { isEnding, extend, logOut } = useSessionWatch();
  const isUnderLoader = useAppSelector(state => state.global.isFetching);
  if (!isEnding) return null;

  return (
    <TopLayer label="Still There?" isCovered={isUnderLoader}>
      <RadialGradientContainer>
        <ScrollView contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.header}>
            Still There?
          </Text>
          <Text {...liveRegion} style={styles.question}>
            {'Your session is expiring soon.\nWould you like to continue using the app?'}
          </Text>
          <View style={styles.extend}>
            <Button text="Extend my session" onPress={extend} />
          </View>
          <Touchable
            role="button"
            accessibilityLabel="Log out"
            testID={accessibilityLabels.sessionTimeout.logoutButton}
            hitSlop={HITSLOP}
            onPress={logOut}
          >
            <Text style={styles.logOut}>Log out</Text>
          </Touchable>
        </ScrollView>
      </RadialGradientContainer>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // Clear of the phone's own controls, where large text makes it scroll.
    paddingVertical: 60,
    paddingHorizontal: getWidthPercentage(20),
  },
  header: { ...text.title.primary.light, ...text.decoration.bold, textAlign: 'center' },
  question: {
    ...text.body.primary.light,
    marginTop: getHeightPercentage(15),
    textAlign: 'center',
  },
  extend: { flexDirection: 'row', alignSelf: 'stretch', marginTop: getHeightPercentage(40) },
  logOut: {
    ...text.body.primary.light,
    ...text.decoration.underline,
    marginTop: getHeightPercentage(25),
  },
});
