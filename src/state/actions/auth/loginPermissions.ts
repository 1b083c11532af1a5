import { type PermissionName, permissions } from '@/platform/device/permissions';
import { platformOS } from '@/platform/platformOS';
import { PopupModal } from '@/shared/overlays';

const wanted: PermissionName[] = ['location', 'notifications'];

/** Whether any was refused that the phone may ask for again. */
async function areDenied(): Promise<boolean> {
  if (platformOS !== 'android') return false;
  const states = await permissions.check(wanted).catch(() => ({}));
  return Object.values(states).includes('denied');
}

/**
 * What the phone says about itself helps to keep accounts safe; refusing it keeps nobody out. False where
 * the app has taken the question away, and with it the login.
 */
export async function askForLoginPermissions(): Promise<boolean> {
  if (!(await areDenied())) return true;
  if ((await PopupModal.ask('Rational')) === 'none') return false;
  await permissions.request(wanted).catch(() => {});
  return true;
}
