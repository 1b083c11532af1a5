import { buildFlags } from '@/shared/environment';

// Written out, so that the bundler leaves the panel out of what customers get.
const panel: typeof import('./Debugger') | undefined =
  process.env.EXPO_PUBLIC_PROFILE !== 'production' && buildFlags.EnableDebugger
    ? require('./Debugger')
    : undefined;

/** Tools for developers, in builds that ask for them. */
export const DeveloperPanel = () => panel && <panel.Debugger />;
