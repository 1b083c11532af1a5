import { opening } from '@/platform/otherApps/opening';
import type { DialogName } from '@/shared/dialogNames';
import type { CatalogueEntry } from '../CatalogueEntry';

const missingPermission = (name: DialogName, permission: string): CatalogueEntry => ({
  name,
  header: 'Please Note',
  body: `In order to use this feature, you need to enable Permission for ${permission} for the ZAV App.`,
  yesButtonText: 'Go to Setting',
  yesButtonAction: () => void opening.appSettings(),
});

export const permissions: readonly CatalogueEntry[] = [
  missingPermission('LocationPermission', 'Location'),
  missingPermission('StoragePermission', 'Storage Access'),
  {
    // Whoever shows it asks for the permissions in `onDismiss`.
    name: 'Rational',
    header: 'For Your Security',
    body: 'ZAV will request device permissions. Please allow, as these help to validate account safety at all times. If you deny, this may result in restricted/ limited usage.\n\nVisit Settings > Apps to manage permissions.',
    yesButtonText: 'OKAY',
  },
];
