import type { BankApi } from '@/networkRequests/BankApi';
import { deviceFacts } from '@/platform/device/deviceFacts';
import { appFeatures } from '@/shared/appFeatures';
import { appFeaturesDetails } from './appFeaturesDetails';

const { quickActions, ...features } = appFeatures;

/** The installed version is the latest, and every feature is on. */
export const configurationOperations = {
  checkForUpdates: async () => ({
    latestVersion: { android: deviceFacts.appVersion, ios: deviceFacts.appVersion },
    changes: {
      feats: ['Open a new account in the app', 'Send money with Quick Send'],
      bugFixes: ['Statements open faster'],
    },
  }),
  getToggledFeatures: async () =>
    [...Object.values(features), ...Object.values(quickActions)].map(featureName => ({
      featureName,
      android: true,
      ios: true,
    })),
  getAppFeaturesDetails: async () => appFeaturesDetails,
  reportDiscrepancy: async () => {},
} satisfies Partial<BankApi>;
