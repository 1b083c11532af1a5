import type { isDeviceRooted as Contract } from './integrity';

export const isDeviceRooted: typeof Contract = () => false;
