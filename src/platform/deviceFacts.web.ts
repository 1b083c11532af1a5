import { version } from '../../package.json';
import type { DeviceFacts } from './deviceFacts';
import { hardwareIdIn } from './hardwareId';
import { storage } from './storage';

export const deviceFacts: DeviceFacts = {
  model: 'Browser',
  name: 'Browser',
  appVersion: `${version}.0`,
};

export const getHardwareId: () => Promise<string> = hardwareIdIn(storage);
