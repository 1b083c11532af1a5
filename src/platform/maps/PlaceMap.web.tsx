/*
 * Draws a map out of plain elements: a ground, the customer's dot, and a marker with an optional
 * title for each place. One camera state holds the region and the time a move takes, and the
 * ground and all markers get their transforms from it. Presses and the ref's handle change that
 * camera or the opened index, and a new render does the rest. The customer's position is asked for
 * once, after mounting.
 */
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import MapPin from 'lucide-react-native/icons/map-pin';
import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getPosition, type Position } from './location';
import { MapGround } from './MapGround';
import { project } from './mapProjection';
import type { PlaceMapProps, Region } from './PlaceMap';

/**
 * The region and its duration change together, so each move brings its own time; the first region
 * appears with 0, without a transition.
 */
type Camera = { region: Region; duration: number };

/**
 * In milliseconds, for moves that start with a press on the map itself.
 */
const moveTime = 1000;

/** Needs no map service: the markers stand at their true places, the ground is only drawn. */
export function PlaceMap(props: PlaceMapProps) {
  const { ref, initialRegion, places, onCalloutPress, onUserPosition } = props;
  const [camera, move] = useState<Camera>({ region: initialRegion, duration: 0 });
  const [user, setUser] = useState<Position>();
  const [opened, setOpened] = useState<number>();

  // The two are independent: showCallout opens a title without moving the map, and animateTo
  // leaves the opened title as it is.
  useImperativeHandle(ref, () => ({
    animateTo: (region, duration) => move({ region, duration }),
    showCallout: setOpened,
  }));
  useFirstPosition(position => {
    setUser(position);
    onUserPosition(position);
  });

  // Only the middle changes; the spread keeps both deltas, and so the zoom.
  const moveTo = ({ latitude, longitude }: Position) =>
    move({ region: { ...camera.region, latitude, longitude }, duration: moveTime });

  // The order matters: the full-size Pressable that closes the title comes before the markers, so
  // they lie above it and take their own presses.
  return (
    <div style={viewport}>
      <MapGround {...camera} />
      <Pressable
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={() => setOpened(undefined)}
      />
      {user && (
        <Placed at={user} {...camera}>
          <View role="img" accessibilityLabel="Your location" style={styles.user} />
        </Placed>
      )}
      {places.map(({ title, position }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a branch and its machine may share name and place
        <Placed key={index} at={position} inFront={index === opened} {...camera}>
          <Pressable
            role="button"
            accessibilityLabel={`${title} on the map`}
            style={styles.marker}
            onPress={() => {
              setOpened(index);
              moveTo(position);
            }}
          >
            <MapPin size={36} color="#fff" fill={bankBlue} strokeWidth={1.5} />
          </Pressable>
          {index === opened && (
            <Pressable role="button" style={styles.callout} onPress={() => onCalloutPress(index)}>
              <Text style={styles.calloutText}>{title}</Text>
            </Pressable>
          )}
        </Placed>
      ))}
      {user && (
        <Pressable
          role="button"
          accessibilityLabel="Show my location"
          style={styles.locate}
          onPress={() => moveTo(user)}
        >
          <LocateFixed size={22} color="#33414d" />
        </Pressable>
      )}
    </div>
  );
}

/**
 * Tells the listener at most once per mounting. A rejected position is passed over, which leaves
 * the map without the dot and the locate button.
 */
function useFirstPosition(listener: (position: Position) => void) {
  const found = useEffectEvent(listener);
  useEffect(() => {
    // The request can't be called back, so an answer that comes after unmounting is dropped here.
    let isShown = true;
    getPosition().then(
      position => isShown && found(position),
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, []);
}

type PlacedProps = Camera & { at: Position; inFront?: boolean; children: ReactNode };

/**
 * Starts at the middle of the viewport and shifts by the projected pixels, so a place at the
 * region's centre gets 0, 0. The opened one is raised so that other markers don't cover its title.
 */
function Placed({ at, region, duration, inFront, children }: PlacedProps) {
  const { x, y } = project(at, region);
  return (
    <div
      style={{
        position: 'absolute',
        left: '50%',
        top: '50%',
        zIndex: inFront ? 1 : undefined,
        transform: `translate(${x}px, ${y}px)`,
        transition: `transform ${duration}ms ease-in-out`,
      }}
    >
      {children}
    </div>
  );
}

const bankBlue = '#0078c2';
/**
 * The ground reaches a tile beyond each edge and is cut off here. Unlike 'hidden', 'clip' also
 * rules out scrolling, which focus on a marker out of sight could otherwise cause.
 */
const viewport = { flex: 1, position: 'relative', overflow: 'clip' } as const;

/**
 * Offsets count from the place's point, as its wrapper has no size: the 36 pixel marker at -18,
 * -36 is centred with its bottom edge on it, and the title at 42 leaves 6 pixels above the marker.
 */
const styles = StyleSheet.create({
  user: {
    position: 'absolute',
    left: -10,
    top: -10,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 3,
    borderColor: '#fff',
    backgroundColor: '#1a73e8',
    boxShadow: '0 0 0 10px #1a73e833',
  },
  marker: { position: 'absolute', left: -18, top: -36 },
  callout: {
    position: 'absolute',
    bottom: 42,
    left: -90,
    width: 180,
    padding: 12,
    borderRadius: 10,
    backgroundColor: '#fff',
    boxShadow: '0 4px 14px #0b2f4d40',
  },
  calloutText: { textAlign: 'center', fontSize: 14, fontWeight: '600', color: '#22303b' },
  locate: {
    position: 'absolute',
    top: 12,
    right: 12,
    padding: 10,
    borderRadius: 22,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px #0b2f4d40',
  },
});
