/** What the bank or a customer may call something, at worst. */
export const longText =
  'An uncommonly long name that some customer gave the electricity bill of the house';
