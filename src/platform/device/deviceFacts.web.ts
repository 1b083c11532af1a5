import { version } from '../../../package.json';
import { storage } from '../storage/storage';
import type { DeviceFacts } from './deviceFacts';
import { hardwareIdIn } from './hardwareId';

export const deviceFacts: DeviceFacts = {
  model: 'Browser',
  name: 'Browser',
  appVersion: `${version}.0`,
};

export const getHardwareId: () => Promise<string> = hardwareIdIn(storage);
