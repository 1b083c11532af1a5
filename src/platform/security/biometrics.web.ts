import { developmentSettings } from '../developmentSettings';
import { BiometricsError } from './BiometricsError';
import type { Biometrics } from './biometrics';

export { BiometricsError };

async function support(): Promise<true> {
  const { sensor } = developmentSettings();
  // Neither of the two codes that lead to the phone's settings, so that flows go on with the password.
  if (!sensor) throw new BiometricsError('BROWSER');
  if (sensor === 'NOT_AVAILABLE' || sensor === 'NOT_ENROLLED') throw new BiometricsError(sensor);
  return true;
}

export const biometrics: Biometrics = {
  support,

  async prompt() {
    await support();
    if (developmentSettings().sensor === 'CANCELLED') throw new BiometricsError('CANCELLED');
  },
};
