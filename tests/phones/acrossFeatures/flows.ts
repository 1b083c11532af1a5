import type { App } from '../App';
import { findTexts, isWithinReach } from '../onScreen';

/** Something that a customer begins at the accounts home, and may or may not bring to an end. */
export type Flow = {
  /** Sees that each field is as on the first day, and fills it in. */
  begin(app: App): Promise<void>;
  /** From there to its end, and home. */
  finish(app: App): Promise<void>;
  /** What it takes from the chequing account. */
  readonly cost?: number;
  /** Its scene has no close button. */
  readonly isLeftOnlyBackwards?: true;
};

/** The accounts home keeps open the group that was last looked at. */
export async function unfold(app: App, group: string, account: string) {
  if (!findTexts(account).some(isWithinReach)) await app.press(group);
}

const cardAmount = 'Enter amount you would like to pay';

export const flows = {
  transfer: {
    async begin(app) {
      await app.press('Transfer');
      await app.cannotPress('Next');
      await app.press('CHEQUING', 'Next');
      await app.cannotPress('Next');
      await app.press('OTHER ZAV', 'Sherene', 'Next');
      await app.cannotPress('Next');
      await app.hasTyped('FOR', '');
      await app.type(/^Send, /, '100.00');
      await app.type('FOR', 'School fees');
    },
    finish: app => app.press('Next', 'Submit', 'Back to Accounts'),
    cost: 100,
  },
  bill: {
    async begin(app) {
      await app.press('Bill Pay');
      await app.press('Source of bill 1, From', 'CHEQUING');
      await app.press('Payee of bill 1, Select Payee', 'Landline');
      await app.cannotPress('Make Payment');
      await app.type(/^Bill 1, /, '2,000.00');
    },
    finish: app => app.press('Make Payment', 'Submit', 'Back to Accounts'),
    cost: 2000,
  },
  cardBill: {
    async begin(app) {
      await unfold(app, 'Credit Cards', '•••8814');
      await app.choose('•••8814');
      await app.press('PAY CC BILL', 'FROM', '•••8265');
      await app.cannotPress('Pay This Bill');
      await app.type(cardAmount, '30.00');
    },
    finish: app => app.press('Pay This Bill', 'Submit', 'Back to Accounts'),
    cost: 30,
    isLeftOnlyBackwards: true,
  },
  topUp: {
    async begin(app) {
      await app.press('Top-Up');
      await app.sees('Select account', 'Select phone number', 'Select top-up amount');
      await app.press('1 From');
      await app.choose('•••8265');
      await app.press('2 To');
      await app.choose('Keisha');
      await app.press('3 Amount', 'JMD 500');
    },
    finish: app => app.press('Send', 'Back to Accounts'),
    cost: 625,
  },
  newAccount: {
    async begin(app) {
      await app.press('Menu', 'Open New Account');
      await app.cannotPress('Next');
      await app.press('Savings Accounts', 'Summit Plan', 'Next');
      await app.press('Preferred ZAV Branch, Select', 'KING STREET BRANCH');
    },
    finish: app => app.press('Close', 'Yes'),
  },
  beneficiary: {
    async begin(app) {
      await app.press('Menu', 'Transfer', 'Add ZAV Beneficiary');
      await app.hasTyped('First and Last Name', '');
      await app.type('First and Last Name', 'Tamara Reid');
    },
    async finish(app) {
      await app.type('Account Number', '404550871');
      await app.type('Nickname', `Tamara ${Date.now() % 1e6}`);
      await app.press('Save');
      await app.sees('Your beneficiary has been successfully added.');
    },
  },
  profile: {
    async begin(app) {
      await app.press('Menu', 'Profile', 'Update Email Address');
      await app.cannotPress('Update');
      await app.type('Cellphone Number', `1876${Date.now() % 1e7}`);
    },
    finish: app => app.press('Close', 'Yes'),
  },
} satisfies Record<string, Flow>;
