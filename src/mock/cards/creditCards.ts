/*
 * Builds the customer's credit cards as they stand when the books open. The list has two uses: the
 * books start from it, and card details derive each limit from its opening balances, so changing a
 * balance here also changes the limit.
 */
import type { CreditCardAccount } from '@/shared/types/accounts';
import { customer } from '../customer';

/**
 * The serial number identifies a card, as product names repeat. The expiry stays text and is never
 * parsed here, so a day such as June 31 passes through unchanged.
 */
const creditCard = (
  productName: string,
  cardType: string,
  numbers: readonly [serialNumber: string, cardNumber: string],
  currency: string,
  availableBalance: number,
  expiryDate: string,
): CreditCardAccount => ({
  crmId: customer.crmId,
  productName,
  status: 'NORM',
  primaryCard: '1',
  serialNumber: numbers[0],
  cardNumber: numbers[1],
  cardType,
  availableBalance,
  expiryDate: `${expiryDate} 00:00:00.0`,
  currency,
});

// Two of the months end later than in any calendar, as the card system has them.
export const creditCards: readonly CreditCardAccount[] = [
  creditCard(
    'ZAV International Mastercard',
    'Mastercard',
    ['2104817', '541877******3026'],
    'USD',
    1500000,
    '2025-06-31',
  ),
  creditCard(
    'ZAV Visa Gold',
    'Visa',
    ['2104835', '476521******8814'],
    'JMD',
    2720000,
    '2023-04-31',
  ),
  creditCard('Signature', 'Visa', ['2107262', '476533******1057'], 'JMD', 820000, '2023-04-31'),
  creditCard(
    'ZAV Wrenlow Vantex',
    'Vantex',
    ['2109540', '771208******6643'],
    'JMD',
    200000,
    '2021-03-31',
  ),
  creditCard(
    'ZAV Wrenlow Vantex',
    'Vantex',
    ['2109558', '771208******9371'],
    'JMD',
    500000,
    '2021-03-31',
  ),
  creditCard('ZAV Visa Gold', 'Visa', ['2110213', '476521******2290'], 'USD', 5000, '2021-03-31'),
  creditCard('ZAV Visa Gold', 'Visa', ['2110221', '476521******7408'], 'JMD', 650000, '2021-03-31'),
];
