/*
 * Drives watchScene with a hand-made stack of one scene, whose key the test changes.
 */
import { router } from './router';
import { sceneNames } from './sceneNames';
import { watchScene } from './watchScene';

test('a scene that is opened again is another; the late report of its own opening is no move', () => {
  let key = 1;
  const routes = () => [{ name: sceneNames.CARD_MANAGEMENT, key }];
  router.attach({ routes, push() {}, replace() {}, pop() {}, reset() {} });

  const hasLeft = watchScene();
  router.moves.send();
  expect(hasLeft()).toBe(false);
  // The name stays the same, so the key alone tells the openings apart.
  key = 2;
  expect(hasLeft()).toBe(true);
});
