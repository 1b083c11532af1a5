import { bank } from '@/shared/links/bank';
import type { FaqCategory } from '@/shared/types/tools';

/** One caret begins a bullet, two carets a bullet below it. */
export const faqs: readonly FaqCategory[] = [
  {
    categoryTitle: 'General Questions About the App',
    faqs: [
      {
        question: 'What can I do with the ZAV app?',
        answer: [
          'The app brings most of our services to your phone. You can:',
          '^See the balances and transactions of your accounts, cards, loans and investments',
          '^Send money to your own accounts, to other ZAV customers and to other banks',
          '^Pay bills and credit cards, and top up mobile phones',
          '^Block a card that you cannot find',
          '^Chat with one of our agents',
        ],
      },
      {
        question: 'Who can use the app?',
        answer: [
          'Every customer with a ZAV account and a debit card can. If you already bank with us online, log in with the same username and password. If not, press Sign Up on the login page and have your card and your TRN at hand.',
        ],
      },
      {
        question: 'Does the app cost anything?',
        answer: [
          'No. The app is free to download and to use. Your mobile provider may charge you for data, and some transactions have a fee, which you always see before you confirm.',
        ],
      },
      {
        question: 'How do I keep my account safe?',
        answer: [
          'We protect every connection, and a few habits of yours help a lot:',
          '^Never share your password, your card PIN or a code of your security token, not even with our staff',
          '^Lock your phone and install its updates',
          `^Call ${bank.customerCareNumber} at once when your phone, card or token is missing`,
        ],
      },
    ],
  },
  {
    categoryTitle: 'ZAV Services and Charges',
    faqs: [
      {
        question: 'When does the money arrive that I send?',
        answer: [
          'Between ZAV accounts it arrives at once. An RTGS transfer to another bank takes up to two hours on a business day, an ACH transfer up to one business day.',
        ],
      },
      {
        question: 'What does a transfer cost?',
        answer: [
          'It depends on where the money goes:',
          '^To your own accounts: free',
          '^To another ZAV customer: free',
          '^To another bank by ACH: a small fee, for amounts that are not urgent',
          '^To another bank by RTGS: a higher fee, for large or urgent amounts',
        ],
      },
      {
        question: 'How do I pay a bill?',
        answer: [
          'First add whom you pay, then pay:',
          '^Open the menu and press Manage Bill Pay',
          '^Press the button that adds a payee',
          '^Choose the company and enter your customer number as it stands on your bill',
          '^Save the payee',
          '^Press Bill Pay on the home page and choose:',
          '^^the account or card that pays',
          '^^the payee and the amount',
          '^Check everything and confirm',
          '^Save or share the receipt',
        ],
      },
    ],
  },
  {
    categoryTitle: 'Cards and Security Token',
    faqs: [
      {
        question: 'What is the security token for?',
        answer: [
          'It proves that a sensitive instruction comes from you. When we ask for a token code, open the token app on your phone or look at your key-ring token, and enter the six digits that it shows.',
        ],
      },
      {
        question: 'My token code is not accepted. What now?',
        answer: [
          'Please try these steps in order:',
          '^Wait until the token shows a new code and enter that one',
          '^Make sure that your phone sets its date and time by itself',
          '^Open Settings and press Resync Token when the app offers it',
          `^Call Customer Care at ${bank.customerCareNumber}`,
        ],
      },
      {
        question: 'I cannot find my card. How do I block it?',
        answer: [
          'Press the account or credit card on the home page and switch its card to blocked. Nobody can use it from then on, and you can unblock it yourself when it turns up.',
          'If the card was stolen, please also report it, so that we send you a new one.',
        ],
      },
    ],
  },
  {
    categoryTitle: 'New Accounts and Your Profile',
    faqs: [
      {
        question: 'Can I open another account in the app?',
        answer: [
          'Yes. Open the menu and choose Open New Account. It takes about five minutes, and you need no papers, because we know you already.',
        ],
      },
      {
        question: 'How do I change my phone number or e-mail address?',
        answer: [
          'Open the menu, press Profile and then Update Email Address and Telephone Number. To change your name or your address, please bring a document to one of our branches.',
        ],
      },
      {
        question: 'I forgot my password. What can I do?',
        answer: [
          `Press Forgot Password on the login page, or visit ${bank.website}. You choose a new password after we have made sure that it is you.`,
        ],
      },
    ],
  },
];
