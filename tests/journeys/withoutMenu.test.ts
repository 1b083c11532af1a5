/*
 * Reaches two screens by opening their scenes directly through the development hook, after logging
 * in. The survey journey has the bank fail first and then accept, while the token journey runs on
 * the app's default answers.
 */
import type { SceneKey } from '@/routing/sceneNames';
import type { App } from './App';
import { bankJourney, journey } from './journey';

const open = ({ page }: App, scene: SceneKey) =>
  page.evaluate(key => window.zavDevelopment?.openScene?.(key), scene);

bankJourney('the survey thanks only once the bank has the answers', async ({ app, bank }) => {
  const survey = '/api/nps/submitSurvey';
  await app.logIn();
  await open(app, 'NPS');
  // A score is required before the survey can be sent.
  await app.cannotPress('Submit');
  await app.press('Score: 4');
  await app.page.getByPlaceholder('Enter your comments').fill('Too many taps');
  await app.isAccessible();

  bank.answer(`POST ${survey}`, { status: 500 });
  await app.press('Submit');
  await app.sees('We have encountered an error.');
  await app.noLongerSees('Thanks for your feedback!');
  await app.sleep(0.1);

  bank.answer(`POST ${survey}`, {});
  // Nothing is filled in again, so the score and the comment must have outlasted the error. The
  // last call is checked for both.
  await app.press('Submit');
  await app.sees('Thanks for your feedback!');
  await app.isAccessible();
  expect(bank.callsTo(survey).at(-1)?.body).toMatchObject({ score: 4, reason: 'Too many taps' });
  await app.press('Close');
  await app.sees(', Marlon');
});

journey('a token is changed for the code of the old one', async ({ app }) => {
  await app.logIn();
  await open(app, 'TOKEN_MANAGEMENT');
  await app.press('No Button', 'Next');
  await app.sees('Next Steps', 'Visit Site');
  await app.isAccessible();
  // No led to advice only; changing the answer to Yes on the way leads to the code of the old
  // token.
  await app.press('Yes Button', 'Next');
  await app.giveTokenCode();
  await app.press('Hard Token', 'Next', 'Request Token');
  await app.sees('35%');
});
