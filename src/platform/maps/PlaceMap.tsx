import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { type MapMarker, Marker } from 'react-native-maps';
import type { Position } from './location';

/** What the map shows: its middle, and how many degrees it spans. */
export type Region = {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
};

export type Place = { title: string; position: Position };

export type PlaceMapProps = {
  ref?: Ref<PlaceMapHandle>;
  initialRegion: Region;
  places: readonly Place[];
  /** The place's title was pressed, not its marker. */
  onCalloutPress: (index: number) => void;
  /** Where the customer is: at first, and on phones with every step. */
  onUserPosition: (position: Position) => void;
};

export type PlaceMapHandle = {
  /** The duration is in milliseconds. */
  animateTo: (region: Region, duration: number) => void;
  showCallout: (index: number) => void;
};

const bankBlue = '#0078c2';

export function PlaceMap(props: PlaceMapProps) {
  const { ref, initialRegion, places, onCalloutPress, onUserPosition } = props;
  const map = useRef<MapView>(null);
  const markers = useRef(new Map<number, MapMarker>());

  useImperativeHandle(ref, () => ({
    animateTo: (region, duration) => map.current?.animateToRegion(region, duration),
    showCallout: index => markers.current.get(index)?.showCallout(),
  }));

  return (
    <MapView
      ref={map}
      style={styles.map}
      initialRegion={initialRegion}
      showsUserLocation
      showsMyLocationButton
      onUserLocationChange={({ nativeEvent: { coordinate } }) => {
        if (coordinate) onUserPosition(coordinate);
      }}
    >
      {places.map(({ title, position }, index) => (
        <Marker
          // biome-ignore lint/suspicious/noArrayIndexKey: a branch and its machine may share name and place
          key={index}
          ref={marker => {
            if (marker) markers.current.set(index, marker);
            return () => {
              markers.current.delete(index);
            };
          }}
          title={title}
          coordinate={position}
          pinColor={bankBlue}
          onCalloutPress={() => onCalloutPress(index)}
        />
      ))}
    </MapView>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
