/** "NOT_AVAILABLE": switched off for the app or missing. "NOT_ENROLLED": nobody registered. Any other: cancelled. */
export class BiometricsError extends Error {
  constructor(readonly code: string) {
    super(`Biometrics: ${code}`);
    this.name = 'BiometricsError';
  }
}
