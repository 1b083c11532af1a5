import { bank } from '@/shared/links/bank';
import type { TermsAndConditionsDocument } from '@/shared/types/auth';

/** Carets indent a paragraph; an at sign begins a line with a link. */
export const termsAndConditions: TermsAndConditionsDocument = {
  lastUpdated: '2024-04-01',
  mainSections: [
    {
      mainTitle: 'ZAV Electronic Services Agreement',
      sections: [
        {
          sectionTitle: '1. About This Agreement',
          content: [
            'This agreement is between you and Zavora Bank Jamaica Limited ("ZAV", "the bank", "we"). It applies whenever you use our mobile app, our website or any other electronic service that we offer, and it stands beside the agreements of your accounts, cards and loans.',
            'Please read it carefully before you accept. By pressing Accept I confirm that I have read, understood and agree to this agreement and to the terms that follow it.',
          ],
        },
        {
          sectionTitle: '2. What You Can Do',
          content: [
            'With the electronic services you can:',
            '^see the balances, transactions and statements of your accounts and cards;',
            '^transfer money between your own accounts, to other ZAV customers and to accounts at other banks in Jamaica;',
            '^pay bills and credit cards, once or by auto-payment, and top up mobile phones;',
            '^block your debit and credit cards, and apply for further accounts.',
            'We may add services, change them or take them back. Where a change is to your disadvantage we tell you at least 30 days before.',
          ],
        },
        {
          sectionTitle: '3. Keeping Your Access Safe',
          content: [
            'Your username, your password, your card PIN and the codes of your security token prove that it is you. Whoever has them can act in your name, so you agree to:',
            '^keep them secret, also from your family and from our own staff, who never ask for them;',
            '^choose a password that nobody can guess, and change it when you think that somebody knows it;',
            '^keep your phone locked and its software up to date:',
            '^^do not use the app on a phone whose protection was removed;',
            '^^remove a phone that you no longer use from your registered devices;',
            '^tell us at once when your phone, card or token is lost or stolen, or when you see a transaction that you did not make.',
            `You reach Customer Care day and night at ${bank.customerCareNumber}.`,
          ],
        },
        {
          sectionTitle: '4. Your Instructions',
          content: [
            'We carry out every instruction that comes with your username and password and, where we ask for it, with a code of your security token. Please check account numbers and amounts before you confirm: a transfer that has been sent cannot be taken back without the agreement of the person who received it.',
            'Transfers to other banks are sent on business days. An instruction that reaches us after the cut-off time is carried out on the next business day.',
            'We may refuse an instruction or hold it back when your balance does not cover it, when it is above your limit, or when we have reason to believe that it is not yours.',
          ],
        },
        {
          sectionTitle: '5. Fees and Limits',
          content: [
            'The fee of a transaction is shown before you confirm it and is taken from the account that pays, with General Consumption Tax where it applies. Your provider may charge you for the data that the app uses.',
            'Limits protect you. You find the present ones on our website, and our branches can change yours.',
          ],
        },
        {
          sectionTitle: '6. Who Bears a Loss',
          content: [
            'You bear no loss from transactions that were made without you after you told us that your access is no longer safe. For earlier ones you are responsible when you broke the duties of section 3.',
            'We are not responsible for losses that come from failures of networks, of electricity or of your own phone, as long as they are beyond our reasonable control.',
          ],
        },
      ],
    },
    {
      mainTitle: 'Terms and Conditions of Use',
      sections: [
        {
          sectionTitle: '1. Your Information',
          content: [
            'We use your personal information to provide the services, to keep them safe and to meet our legal duties. We keep it confidential and share it only with companies that work for us, with our own group where you have agreed, and with authorities where the law requires it.',
            'To recognise you, the app tells us about your phone: its model, its system, its address on the network and, where you allow it, its location.',
          ],
        },
        {
          sectionTitle: '2. Messages',
          content: [
            'We send you messages about your accounts in the app, by e-mail or by notification. Please keep your contact details up to date. You can switch notifications off at any time in Settings.',
          ],
        },
        {
          sectionTitle: '3. Changes and Ending',
          content: [
            'When we change these terms we ask for your agreement the next time you log in. You may end your use of the electronic services whenever you wish; your accounts stay open until you close them.',
            `@You can read this agreement at any time on ~our website~\`${bank.website}\`. It is governed by the laws of Jamaica.`,
          ],
        },
      ],
    },
  ],
};
