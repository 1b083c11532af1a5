import { newSession, startOrdinaryDay } from '../bank/ordinaryDay';
import { badAnswers } from './badAnswers';
import { bankJourney } from './journey';

const longSession = newSession({ lifetime: 36_000_000 });

for (const [kind, badAnswer] of Object.entries(badAnswers)) {
  bankJourney(`customers who get ${kind} are told so, and can try again`, async ({ app, bank }) => {
    bank.answerEverything(badAnswer);
    await app.pressLogin();
    await app.seesAtLast('We have encountered an error.');

    await startOrdinaryDay(bank);
    bank.answer('POST /api/login', longSession);
    await app.pressLogin();
    await app.sees('Accept');
    bank.answerEverything(badAnswer);
    await app.press('Accept', 'Bank Accounts');
    await app.seesAtLast('Error loading your bank accounts. Tap to retry.');
    await app.press('Investments');
    await app.seesAtLast('Error loading your investment accounts. Tap to retry.');
    await app.press('Credit Cards');
    await app.seesAtLast('Error loading your credit card accounts. Tap to retry.');
    await startOrdinaryDay(bank);
    await app.press('Error loading your credit card', 'Bank Accounts', 'Error loading your bank');
    await app.sees('•••8265');

    bank.answerEverything(badAnswer);
    await app.press('CHEQUING');
    await app.seesAtLast('Unable To Retrieve Your Transactions');
    await app.press('MORE', 'View Statements');
    await app.seesAtLast('We were unable to retrieve your statements.');
    await startOrdinaryDay(bank);
    await app.press('Retry');
    await app.sees('Statement Date:');
  });
}
