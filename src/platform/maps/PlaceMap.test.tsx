/*
 * Renders the map with two places and follows a customer through it: the position arrives, a
 * marker is pressed, then its title.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PlaceMap } from './PlaceMap';

const here = { latitude: 18.0101, longitude: -76.7874 };

// Replaces only the reading of the position, so getPosition in location still runs.
jest.mock('./geolocation', () => ({ readPosition: async () => here }));

test('a marker opens its title, and the title answers with its place', async () => {
  const onCalloutPress = jest.fn();
  const onUserPosition = jest.fn();
  render(
    <PlaceMap
      initialRegion={{ ...here, latitudeDelta: 0.09, longitudeDelta: 0.04 }}
      places={[
        { title: 'Half Way Tree', position: { latitude: 18.0121, longitude: -76.798 } },
        { title: 'Liguanea', position: { latitude: 18.0195, longitude: -76.771 } },
      ]}
      onCalloutPress={onCalloutPress}
      onUserPosition={onUserPosition}
    />,
  );
  expect(await screen.findByLabelText('Your location')).toBeVisible();
  // One call with one argument: the position is told once.
  expect(onUserPosition.mock.calls).toEqual([[here]]);

  fireEvent.press(screen.getByLabelText('Liguanea on the map'));
  // The title is text only once its marker is open; before that it is just part of a label.
  fireEvent.press(screen.getByText('Liguanea'));
  expect(onCalloutPress.mock.calls).toEqual([[1]]);
});
