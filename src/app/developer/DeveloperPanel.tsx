import { buildFlags } from '@/shared/environment';

// Written out, so that the bundler leaves the panel out of what customers get.
const isForCustomers = process.env.EXPO_PUBLIC_PROFILE
  ? process.env.EXPO_PUBLIC_PROFILE === 'production'
  : process.env.NODE_ENV === 'production' && process.env.EXPO_OS !== 'web';

const panel: typeof import('./Debugger') | undefined =
  !isForCustomers && buildFlags.EnableDebugger ? require('./Debugger') : undefined;

/** Tools for developers, in builds that ask for them. */
export const DeveloperPanel = () => panel && <panel.Debugger />;
