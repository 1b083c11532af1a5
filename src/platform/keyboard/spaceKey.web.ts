import type { pressWithSpaceKey as PressWithSpaceKey } from './spaceKey';

const roles = ['checkbox', 'radio', 'switch', 'tab', 'menuitem'];

/** Of the controls that aren't elements of the browser's own, only buttons know the space key. */
export const pressWithSpaceKey: typeof PressWithSpaceKey = () => {
  const press = (event: KeyboardEvent) => {
    const control = event.target;
    if (event.key !== ' ' || !(control instanceof HTMLElement)) return;
    if (!roles.includes(control.getAttribute('role') ?? '')) return;
    event.preventDefault();
    control.click();
  };
  addEventListener('keydown', press, { capture: true });
  return () => removeEventListener('keydown', press, { capture: true });
};
