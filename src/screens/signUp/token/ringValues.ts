import type { ProgressMapping } from '@/shared/types/signUp';

/** How far the ring runs on each step of a token's set-up, at the end of a sign-up. */
export const signUpProgress: ProgressMapping = {
  selectTokenType: { startValue: 35, progress: 50 },
  setupSoftToken: { startValue: 42, progress: 70 },
  requestHardToken: { startValue: 42, progress: 70 },
  registerHardToken: { startValue: 70, progress: 80 },
};

/** The same where a customer changes their token. */
export const progressMapping: ProgressMapping = {
  selectTokenType: { startValue: 0, progress: 5 },
  setupSoftToken: { startValue: 5, progress: 50 },
  requestHardToken: { startValue: 5, progress: 35 },
  registerHardToken: { startValue: 35, progress: 70 },
};
