/** The customer of every run. All their records bear the one number, else the app logs them out. */
export const customer = {
  crmId: '204518736',
  firstName: 'Marlon',
  lastName: 'Bennett',
  trn: '104582396',
} as const;

export const accountNumbers = {
  loan: '704112358',
  chequing: '404118265',
  savings: '064521907',
  usdSavings: '064887342',
} as const;
