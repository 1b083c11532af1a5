import { onHardwareBack } from './hardwareBack';

test('the newest listener is asked first, and the next only when it leaves the press alone', () => {
  const asked: string[] = [];
  const answer = (name: string, handles: boolean) => () => {
    asked.push(name);
    return handles;
  };
  onHardwareBack(answer('scene', true));
  onHardwareBack(answer('menu', false));
  const removeDialog = onHardwareBack(answer('dialog', true));

  window.dispatchEvent(new Event('popstate'));
  removeDialog();
  window.dispatchEvent(new Event('popstate'));

  expect(asked).toEqual(['dialog', 'menu', 'scene']);
});
