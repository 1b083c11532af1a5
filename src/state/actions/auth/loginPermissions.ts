import { type PermissionName, permissions } from '@/platform/device/permissions';
import { platformOS } from '@/platform/platformOS';

const wanted: PermissionName[] = ['location', 'notifications'];

/** What the phone says about itself helps to keep accounts safe; refusing it keeps nobody out. */
export const loginPermissions = {
  /** Whether any was refused that the phone may ask for again. */
  async areDenied(): Promise<boolean> {
    if (platformOS !== 'android') return false;
    const states = await permissions.check(wanted).catch(() => ({}));
    return Object.values(states).includes('denied');
  },

  async request(): Promise<void> {
    await permissions.request(wanted).catch(() => {});
  },
};
