/*
 * Puts the map and the sliding list of places on one page and keeps the two in step. A position,
 * from `getPosition` or from the map itself, goes to `useNearByAtms`, which loads the places and
 * then calls `moveTo` to centre the map. The resulting array feeds both the pins and the cards, so
 * an index means the same place in either. Pressing a card moves the map to it and closes the
 * panel.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { RefreshButton } from '@/components/buttons/RefreshButton';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { getPosition, kingston, type Position } from '@/platform/maps/location';
import { PlaceMap, type PlaceMapHandle } from '@/platform/maps/PlaceMap';
import { color } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { AtmCard } from './AtmCard';
import { NearByPanel } from './NearByPanel';
import { describeNearBy, type NearByAtm } from './nearByAtms';
import { useNearByAtms } from './useNearByAtms';

const initialRegion = { ...kingston, latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
const closeUp = { latitudeDelta: 0.005, longitudeDelta: 0.005 };

/** The machines and branches near the customer, on a map and as cards. */
export function ATMMap({ isSelected }: { readonly isSelected: boolean }) {
  const map = useRef<PlaceMapHandle>(null);
  // The optional chaining matters because the ref is null while the map isn't rendered, as when
  // the tab isn't selected. The hook may call this after a load that ends at such a time.
  const moveTo = ({ latitude, longitude }: Position) =>
    map.current?.animateTo({ latitude, longitude, ...closeUp }, 1000);
  const { nearByAtms, hasFailed, reload, loadAtms, onUserLocationChange, getDirectionTo } =
    useNearByAtms(moveTo);
  const isFetching = useAppSelector(state => state.atmLocator.isFetching);
  const [isOpen, setIsOpen] = useState(true);

  // Without an answer, and when the tab is chosen later, the map tells where the customer is.
  const updateABMSForPosition = useEffectEvent(() => {
    // The effect runs on mount only, so `isSelected` is read once, as it stands then. A refused
    // position is swallowed, leaving `onUserPosition` to supply the first one.
    if (isSelected) getPosition().then(loadAtms, () => {});
  });
  useEffect(() => updateABMSForPosition(), []);

  // `index` must be the card's place in `nearByAtms`, since the callouts are numbered by the
  // `places` made from that array.
  function showOnMap(atm: NearByAtm, index: number) {
    moveTo(atm.coords);
    map.current?.showCallout(index);
    setIsOpen(false);
  }

  // This return stays below the hooks so that they run in the same order on each render. The list
  // and `isOpen` are kept while the tab is hidden, as long as the component stays mounted.
  if (!isSelected) return null;
  // A failed reload leaves the former list in place, so three places still read "3 ABMs near you".
  // The count is withheld only when the list is empty because of a failure or a load under way.
  const isUnknown = nearByAtms.length === 0 && (hasFailed || isFetching);

  return (
    <View style={styles.page}>
      <PlaceMap
        ref={map}
        initialRegion={initialRegion}
        places={nearByAtms.map(atm => ({ title: atm.branchName, position: atm.coords }))}
        onCalloutPress={index => nearByAtms[index] && getDirectionTo(nearByAtms[index])}
        onUserPosition={onUserLocationChange}
      />
      <NearByPanel
        title={describeNearBy(isUnknown ? undefined : nearByAtms.length)}
        isOpen={isOpen}
        onToggle={() => setIsOpen(!isOpen)}
      >
        <FlatList
          data={nearByAtms}
          contentContainerStyle={styles.cards}
          refreshControl={
            <PullToRefresh refreshing={isFetching} onRefresh={reload} tintColor={color.light} />
          }
          ListEmptyComponent={
            hasFailed ? <RefreshButton isFetching={isFetching} onPress={reload} /> : null
          }
          renderItem={({ item, index }) => (
            <AtmCard
              atm={item}
              onPress={() => showOnMap(item, index)}
              onDirections={() => getDirectionTo(item)}
            />
          )}
        />
      </NearByPanel>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  cards: { flexGrow: 1, gap: 10, padding: 10 },
});
