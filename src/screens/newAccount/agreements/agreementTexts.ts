/*
 * Holds the wording of the agreements as data: documents made of sections, and sections made of
 * marked lines. The catalogue finds a document by its code, the dialog goes through its sections,
 * and `readAgreementLine` turns each line into a paragraph when it is shown. The texts therefore
 * stay plain strings, without components or customer details in them. A new document appears on
 * the cards only once the catalogue has an entry with the same code, and the tests check the marks
 * in every line.
 */
import { bank } from '@/shared/links/bank';

/**
 * A title does more than head the section: the paragraphs beneath it are also set in from the
 * left. The lines double as React keys, so they must differ within a section. A placeholder has to
 * stand between spaces, because the reader replaces the whole word around it: "<<firstName>>
 * <<lastName>> of" keeps all its words, while a comma put right after the angle brackets would
 * vanish with them. One caret gives level 1 and two give level 2.
 */
export type AgreementSection = {
  /** Empty when the section has no title. */
  readonly sectionTitle: string;
  /**
   * Carets at the start indent a paragraph. An at sign begins a line with a link, written
   * "~label `address`". A word in double angle brackets stands for the customer's own detail.
   */
  readonly content: readonly string[];
};

/**
 * The place of a document in the list has no effect on the screen, as the order of the cards comes
 * from the catalogue.
 */
export type AgreementDocument = {
  /**
   * Must be unique and equal to the code in the catalogue, or the import of the catalogue throws.
   * For an agreement that belongs to one product it is the product's code too, as with
   * "meadow-plan".
   */
  readonly code: string;
  readonly mainTitle: string;
  /**
   * Shown from first to last. The opening line of each section is its key in the dialog, so it has
   * to differ from those of the other sections in the same document.
   */
  readonly sections: readonly AgreementSection[];
};

const website = bank.website.replace('https://', '');

/**
 * Each argument becomes a paragraph of the same section. Without a title the section gets no
 * heading and its paragraphs start at the left edge; what still sets a new section apart is the
 * space above it. Splitting the paragraphs over several calls therefore changes the spacing and
 * not the wording.
 */
const untitled = (...content: readonly string[]): AgreementSection => ({
  sectionTitle: '',
  content,
});

/** What customers agree to when they open an account in the app. */
export const agreementTexts: readonly AgreementDocument[] = [
  {
    code: 'efinancialServicesAgreement',
    mainTitle: 'ZAV E-FINANCIAL SERVICES AGREEMENT',
    sections: [
      untitled(
        'This agreement is made between Zavora Bank Jamaica Limited ("the Bank") and the customer who accepts it electronically ("the Customer").',
        'It governs every account that is opened, and every service that is used, through the mobile app, the website, the telephone or any other electronic channel of the Bank.',
        'It stands beside the terms of the account itself. Where the two differ on a matter of electronic service, this agreement applies.',
        'The Customer should keep a copy. The Bank provides one free of charge at any branch.',
      ),
      untitled(
        'The Bank may rely on every instruction that is given with the credentials of the Customer, as if the Customer had signed it by hand.',
        'The Customer shall keep all credentials secret, and shall tell the Bank without delay when anybody else may know them.',
      ),
      {
        sectionTitle: 'Electronic Signature and Records',
        content: [
          'By pressing Submit I confirm that I wish to sign this application electronically, and that my electronic signature binds me as a written one does.',
          'The Bank keeps an electronic record of the application, with the date, the time and the network address from which it was sent. This record is evidence of what was agreed.',
          'Notices and statements are sent electronically, to the address that the Customer last gave. They count as received on the next business day.',
          'The Customer may ask for paper documents at any time. The fee that is then in force applies.',
        ],
      },
      {
        sectionTitle: 'Ending the Service',
        content: [
          'The Customer may end the electronic services at any time by telling the Bank. Instructions that were given before are still carried out.',
          'The Bank may suspend or end them with 30 days of notice, or at once where the law, the safety of the account or a breach of this agreement requires it.',
        ],
      },
    ],
  },
  {
    code: 'creditBureauConsentAgreement',
    mainTitle: 'CREDIT BUREAU CONSENT FORM',
    sections: [
      untitled(
        'I, <<firstName>> <<lastName>> of <<address>> with the Taxpayer Registration Number <<trn>> hereby authorise Zavora Bank Jamaica Limited and its affiliates, for as long as I have an account or a credit facility with them:',
        '^to ask any licensed credit bureau for my credit report and my credit score;',
        '^to give licensed credit bureaus information about my accounts and credit facilities;',
        '^to do so when I apply for an account, a loan, a card or any other credit facility;',
        '^to do so when I offer to guarantee the debt of another person;',
        '^to do so when an existing facility is reviewed, renewed, restructured or collected;',
        '^to use the information in deciding on my application and on its conditions;',
        '^to include information about late payments, and about payments made on time;',
        '^to keep the information for as long as the Credit Reporting Act allows;',
        '^to correct, at my request, whatever is shown to be wrong.',
      ),
      untitled(
        'This consent was read and given freely by <<firstName>> <<lastName>> who knows that it may be withdrawn in writing once no credit facility is outstanding.',
      ),
    ],
  },
  {
    code: 'fatcaAgreement',
    mainTitle: 'FOREIGN ACCOUNT TAX COMPLIANCE ACT (FATCA) AGREEMENT',
    sections: [
      {
        sectionTitle: 'What the Bank Must Do',
        content: [
          '^The Bank must find out which of its customers are tax residents or citizens of the United States of America or of another reporting country.',
          '^It must report the accounts of these customers to Tax Administration Jamaica every year.',
          '^Tax Administration Jamaica passes the report on to the tax authority of the country concerned.',
        ],
      },
      {
        sectionTitle: 'What the Customer Declares and Agrees To',
        content: [
          '^The answers about tax residence that were given with this application are true and complete.',
          '^The Customer tells the Bank within 30 days when one of these answers changes.',
          '^The Customer provides the forms that the Bank needs to prove them.',
          '^The Customer is a specified U.S. person when any of these is true:',
          '^^the Customer is a citizen of the United States, also beside another citizenship;',
          '^^the Customer was born in the United States and has not given up its citizenship;',
          '^^the Customer holds a permanent resident card of the United States;',
          '^^the Customer spent at least 183 days of the relevant period in the United States;',
          '^^the Customer files tax returns there as a resident.',
        ],
      },
      untitled(
        'Where the Customer gives no answer or a wrong one, the Bank may treat the account as reportable, hold back tax where the law requires it, or close the account.',
      ),
    ],
  },
  {
    code: 'meadow-plan',
    mainTitle: 'MEADOW PLAN AGREEMENT',
    sections: [
      {
        sectionTitle: 'Terms of the Meadow Plan',
        content: [
          'I, <<firstName>> <<lastName>> ask Zavora Bank Jamaica Limited to open a Meadow Plan account in my name, on the following terms.',
          'I choose an amount to save each month, and pay it into the account by the last business day of every month.',
          'The account earns interest on its daily balance. After twelve months without a missed payment it earns a bonus on the interest of that year.',
          'One withdrawal in each quarter is free. Every further one carries a fee, and the bonus of that year is lost.',
          'After six months of regular saving I may apply for a personal loan at the preferential rate of the plan. The Bank decides on every application by itself.',
          'I may change my monthly amount or close the account at any time. Interest is then paid up to the day of closing.',
        ],
      },
    ],
  },
  {
    code: 'pacer-standard',
    mainTitle: 'PACER - STANDARD AGREEMENT',
    sections: [
      untitled(
        'I confirm that I have asked for a Pacer - Standard current account, and that I am at least 18 years old.',
        '@The fees of this account are listed on ~the ZAV website ``. They may change with 45 days of notice.',
      ),
      untitled(
        'The account may be used for deposits, withdrawals, cheques, debit card payments, standing orders and transfers, without a limit on their number.',
        `@The daily limits of each of them are published at ~${website} \`${website}\` and in every branch.`,
      ),
      untitled(
        'A cheque book is issued on request. The Customer keeps it safe, and fills in every cheque so that it cannot be altered.',
        'A cheque is paid when the balance covers it. One that is returned for lack of funds carries a fee.',
        'A stop order must reach the Bank before the cheque is presented.',
      ),
      untitled(
        'The account may not be overdrawn unless the Bank has agreed to an overdraft in writing. An overdrawn balance is due at once, with interest at the published rate.',
      ),
      untitled(
        'The Bank provides a statement every month. Errors should be reported within 30 days, after which the statement counts as accepted.',
        'An account without any transaction for twelve months becomes inactive, and can be used again after a visit to a branch.',
      ),
      untitled(
        'With my electronic signature I confirm that:',
        '^the money in this account is my own and comes from lawful sources;',
        '^I use the account for personal and not for business purposes;',
        '^I have read this agreement and accept it.',
      ),
    ],
  },
  {
    code: 'summit-plan',
    mainTitle: 'SUMMIT PLAN AGREEMENT',
    sections: [
      untitled(
        'I, <<firstName>> <<lastName>> ask Zavora Bank Jamaica Limited to open a Summit Plan account in my name.',
      ),
      untitled('The Summit Plan is for customers who are 55 years of age or older.'),
      untitled(
        'The account carries no monthly service charge, and earns the higher interest rate of the plan on balances above the published minimum.',
      ),
      untitled(
        'Pensions and benefits of the National Insurance Scheme can be paid straight into the account.',
      ),
      untitled(
        'Holders of the plan are served first in every branch, and pay no fee for their first cheque book of each year.',
      ),
      untitled(
        `@The present interest rate and all benefits are listed on ~the ZAV website \`${website}\`.`,
      ),
      untitled(
        'The customer may name a person who is to be told about unusual transactions. This person cannot use the account.',
        'The account can be closed at any time without a fee.',
        'With my electronic signature I confirm that I have read this agreement, that I meet its conditions and that I accept it.',
      ),
    ],
  },
];
