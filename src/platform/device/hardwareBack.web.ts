import type { exitApp as ExitApp, onHardwareBack as OnHardwareBack } from './hardwareBack';

const listeners: Array<() => boolean> = [];

const guard = 'hardwareBack';

/** Puts an entry without an address of its own before the page, for the browser's back button to take away. */
function raiseGuard() {
  if (history.state !== guard) history.pushState(guard, '');
}

function pressBack() {
  raiseGuard();
  listeners.findLast(listener => listener());
}

export const onHardwareBack: typeof OnHardwareBack = listener => {
  if (listeners.length === 0) window.addEventListener('popstate', pressBack);
  raiseGuard();
  listeners.push(listener);

  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
    if (listeners.length === 0) window.removeEventListener('popstate', pressBack);
  };
};

/** A page can't close itself. */
export const exitApp: typeof ExitApp = () => {};
