import { newSession } from '../bank/ordinaryDay';
import { refusals } from './badAnswers';
import { bankJourney } from './journey';

for (const [kind, refusal] of Object.entries(refusals)) {
  bankJourney(`${kind} is never taken for a yes`, async ({ app, bank }) => {
    bank.answer('POST /api/login', newSession({ lifetime: 36_000_000 }));
    bank.answer('POST /api/accountAlias', refusal);
    bank.answer('POST /api/debitCard/changeStatus', refusal);
    await app.logIn();
    await app.press('Bank Accounts', 'CHEQUING', 'edit button');
    await app.type('Account Nickname', 'Household');
    await app.press('SAVE');
    await app.seesAtLast('There was an error creating your bank account alias.');
    await app.sees('CHEQUING');

    await app.press('Block card', 'Yes');
    await app.seesAtLast('We have encountered an error.');
    await app.sees('ACTIVE');
    await app.press('Back');
    await app.sees('CHEQUING');
  });
}
