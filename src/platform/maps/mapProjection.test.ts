/*
 * Checks the pixel offsets from the region's middle that project returns.
 */
import { project } from './mapProjection';

const region = { latitude: 60, longitude: 10, latitudeDelta: 1, longitudeDelta: 1 };

test('north is up, and a degree east is half as long at 60 degrees', () => {
  expect(project(region, region)).toEqual({ x: 0, y: 0 });
  const north = project({ latitude: 60.1, longitude: 10 }, region);
  const east = project({ latitude: 60, longitude: 10.1 }, region);
  expect(north.y).toBeLessThan(0);
  // The cosine of 60 degrees is 0.5; the minus is there because y grows downwards.
  expect(east.x).toBeCloseTo(-north.y / 2);
});
