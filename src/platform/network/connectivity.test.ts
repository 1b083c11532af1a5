type Report = (state: { type: string; isConnected: boolean | null }) => void;

let mockReport: Report = () => {};

jest.mock('./networkInformation', () => ({
  networkInformation: {
    onChange: (report: Report) => {
      mockReport = report;
    },
  },
}));

const phone = jest.requireActual<typeof import('./connectivity')>('./connectivity?phone');

test('the listener hears the state once and then only changes; unknown counts as online', () => {
  const heard: boolean[] = [];
  phone.onConnectivityChange(isConnected => heard.push(isConnected));

  // As the phones' own halves of the library report it, whatever its types say.
  mockReport({ type: 'unknown', isConnected: false });
  mockReport({ type: 'wifi', isConnected: true });
  mockReport({ type: 'wifi', isConnected: true });
  mockReport({ type: 'none', isConnected: false });
  mockReport({ type: 'cellular', isConnected: true });

  expect(heard).toEqual([true, true, false, true]);
});
