import type { ChatTopic } from '@/shared/types/liveChat';

type Leaf = readonly [displayName: string, value: string, attributeName: string];

const mainTopic = (displayName: string, leaves: readonly Leaf[], index: number): ChatTopic => ({
  displayName,
  order: index + 1,
  value: null,
  attributeName: null,
  topics: leaves.map(([name, value, attributeName], place) => ({
    displayName: name,
    order: place + 1,
    value,
    attributeName,
    topics: [],
  })),
});

const chatTopics: Readonly<Record<string, readonly Leaf[]>> = {
  'Bank Account': [
    ['Balance', 'Bank_Account.Balance', 'BankAccount.Balance'],
    [
      'Personal Cheque Book Request',
      'Bank_Account.Personal_Cheque_Book_Request',
      'BankAccount.PersonalChequeBookRequest',
    ],
    ['General Query', 'Bank_Account.General_Query', 'BankAccount.GeneralQuery'],
  ],
  'Credit Card': [
    ['Balance', 'Credit_Card.Balance', 'CreditCard.Balance'],
    ['Travel Advisory', 'Credit_Card.Travel_Advisory', 'CreditCard.TravelAdvisory'],
    ['Card Activation', 'Credit_Card.Card_Activation', 'CreditCard.CardActivation'],
    [
      'Card Application Status',
      'Credit_Card.Card_Application_Status',
      'CreditCard.CardApplicationStatus',
    ],
  ],
  'Online Banking': [
    ['General Query', 'Online_Banking.General_Query', 'OnlineBanking.General_query'],
    ['Troubleshooting', 'Online_Banking.Troubleshooting', 'OnlineBanking.Troubleshooting'],
  ],
  'Digital Loans & Credit Cards': [
    [
      'Offer Code Query',
      'Digital_Loans_and_Credit_Cards.Offer_Code_Query',
      'DigitalLoans-CreditCards.OfferCodeQuery',
    ],
  ],
  'Bill Payment': [
    ['Bill Payment Query', 'Bill_Payment.Bill_Payment_Query', 'BillPayment.BillPaymentQuery'],
  ],
  'Product Information': [
    ['Mortgage', 'Product_Information.Mortgage', 'ProductInformation.Mortgage'],
    ['Car Loans', 'Product_Information.Car_Loans', 'ProductInformation.CarLoans'],
    ['Secured Loans', 'Product_Information.Secured_Loans', 'ProductInformation.SecuredLoans'],
    ['Unsecured Loans', 'Product_Information.Unsecured_Loans', 'ProductInformation.UnsecuredLoans'],
  ],
  'Merchant Services': [
    ['General Query', 'Merchant_Services.General_Query', 'MerchantServices.GeneralQuery'],
    [
      'POS Trouble-Shooting',
      'Merchant_Services.POS_Trouble-Shooting',
      'MerchantServices.POS_Trouble-Shooting',
    ],
    ['Settlement query', 'Merchant_Services.Settlement_query', 'MerchantServices.Settlement_query'],
    ['E-Pins Query', 'Merchant_Services.E-Pins_Query', 'MerchantServices.E-PinsQuery'],
  ],
  'INTERNAL DEVELOPMENT': [['Testing', 'ZAV_Internal_Testing', 'TestChat.Temp']],
};

const transferTerms = (fee: number, startTime: string, endTime: string) => ({
  fee,
  feeNote: 'Fee applies to all transfers',
  startTime: `${startTime}:00.000`,
  endTime: `${endTime}:00.000`,
});

export const appFeaturesDetails = {
  transfers: {
    ach: transferTerms(12.25, '8:30', '15:00'),
    rtgs: transferTerms(198.95, '08:30', '14:30'),
    zav: transferTerms(198.95, '5:00', '21:00'),
  },
  liveChat: {
    startTime: '06:00:00.000',
    endTime: '22:00:00.000',
    chatTopics: Object.entries(chatTopics).map(([name, leaves], index) =>
      mainTopic(name, leaves, index),
    ),
  },
  tokenSwitch: { accountBalanceThreshold: 150000 },
};
