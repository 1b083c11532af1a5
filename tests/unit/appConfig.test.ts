/*
 * Holds the links to other apps against the app's configuration, since phones hide apps that were
 * not declared there.
 */
import { externalAppLinks } from '@/shared/links/otherApps';
import { otherApps } from '../../app.config';

test.each(Object.entries(externalAppLinks))(
  'phones let this app find the %s app',
  (_, { androidPackage, iosScheme }) => {
    expect(otherApps.androidPackages).toContain(androidPackage);
    // Links without an iOS scheme skip this check; the configuration lists schemes without "://".
    if (iosScheme) expect(otherApps.iosSchemes).toContain(iosScheme.replace('://', ''));
  },
);
