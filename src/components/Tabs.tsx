import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { clipped } from '@/platform/display/clipped';
import { useDimensions } from '@/platform/display/dimensions';
import { mouseSwipe } from '@/platform/display/mouseSwipe';
import { spellBankName } from '@/shared/texts/strings';
import { BAR_TEXT_SCALE, color, tabs as look } from '@/shared/theme/theme';
import { HeaderBand } from './grounds/HeaderBand';
import { NotificationBubble } from './NotificationBubble';

export type Tab = {
  readonly key: string;
  readonly title: string;
  /** How many entries are unread; none and 0 show no badge. */
  readonly count?: number;
  readonly content: ReactNode;
};

type Props = {
  readonly tabs: readonly Tab[];
  readonly index: number;
  /** Called once for each change, by a press or a swipe. */
  readonly onIndexChange: (index: number) => void;
  readonly swipeEnabled?: boolean;
};

/**
 * Fills a `Container` from its top: the blue band behind the header, the titles, the shown tab.
 * The owner keeps the index. Every tab stays mounted; only the shown one can be reached.
 */
export function Tabs({ tabs, index, onIndexChange, swipeEnabled = true }: Props) {
  // The bank may switch a tab off while it shows.
  const shown = Math.min(index, tabs.length - 1);
  const routes = tabs.map(tab => ({ ...tab, accessibilityLabel: spokenTitle(tab) }));
  // What is out of sight follows once the shown tab has been seen.
  const drawsAll = useDeferredValue(true, false);
  const swipe = mouseSwipe(step => {
    if (swipeEnabled && tabs[shown + step]) onIndexChange(shown + step);
  });

  return (
    <TabView
      navigationState={{ index: shown, routes }}
      onIndexChange={onIndexChange}
      swipeEnabled={swipeEnabled}
      style={clipped}
      initialLayout={{ width: useDimensions().width }}
      commonOptions={{ label: Title }}
      renderTabBar={bar => (
        <View>
          <HeaderBand />
          <TabBar
            {...bar}
            style={styles.bar}
            tabStyle={styles.tab}
            indicatorStyle={look.indicator}
          />
        </View>
      )}
      renderScene={({ route }) => {
        const isHidden = route.key !== tabs[shown]?.key;
        return (
          // A browser's Tab key would go on into what is out of sight.
          <View {...{ inert: isHidden }} {...swipe} style={look.container}>
            {(drawsAll || !isHidden) && route.content}
          </View>
        );
      }}
    />
  );
}

/** Begins with the words that are seen, by which voice control finds the tab. */
function spokenTitle({ title, count }: Tab) {
  const spelled = spellBankName(title);
  const seen = count ? `${title} ${count} unread` : title;
  return spelled === title ? seen : `${seen}, ${spelled}`;
}

function Title({ route, focused }: { readonly route: Tab; readonly focused: boolean }) {
  const { title, count = 0 } = route;
  return (
    <View style={styles.title}>
      <Text
        maxFontSizeMultiplier={BAR_TEXT_SCALE}
        style={[focused ? look.selectedLabel : look.unselectedLabel, styles.words]}
      >
        {/* Without the space, title and count are one word to voice control. */}
        {count > 0 ? `${title} ` : title}
      </Text>
      {count > 0 && <NotificationBubble count={count} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: color.header, elevation: 0, shadowOpacity: 0, boxShadow: 'none' },
  tab: { paddingHorizontal: 6, paddingVertical: 8 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  words: { flexShrink: 1 },
});
