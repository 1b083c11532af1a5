/*
 * Follows a signed-in customer through the FAQ and a live chat to the closing screen, then out of
 * the app. Beside the screens it checks what the app speaks: announcements are expected on iOS,
 * and none on any other system.
 */
import { AccessibilityInfo } from 'react-native';
import { platformOS } from '@/platform/platformOS';
import { walk } from './walk';

walk('an answer from the FAQ, then a chat up to its receipt', async ({ app }) => {
  await app.logIn();
  await app.press('Menu', 'Support', 'FAQ', 'General Questions', 'Who can use the app?');
  await app.sees('Every customer with a ZAV account');
  await app.goBack();

  await app.press('Live Chat', 'Bank Account', 'Balance');
  await app.sees('Estimated Wait Time', 'Simone G. has joined the chat', 'How may I help you?');
  await app.type('Type your message', 'What is my balance?');
  await app.press('Send');
  await app.hasTyped('Type your message', '');
  await app.sees('What is my balance?', 'Simone G. is typing', 'a few more details?');
  // This is the mock's own list and not a copy, so later announcements join it and the check after
  // logging out can read them here.
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  const news = [/has joined the chat$/, /^Simone G\.: Hello/, /^Simone G\.: Thank you/];
  // The lists must match in length too: on iOS a spoken "is typing", or the customer's own message
  // read back, would fail as a fourth entry.
  expect(spoken.map(([words]) => words)).toEqual(
    platformOS === 'ios' ? news.map(expect.stringMatching) : [],
  );
  await app.press('Close', 'Yes');
  await app.sees('Thank you for chatting with us today.');
  await app.press('Back to Accounts');
  await app.sees(', Marlon');

  await app.press('Log Out', 'Yes');
  await app.sees('You have been logged out.');
  // With an empty list `at(-1)` gives undefined, which is the expected answer off iOS.
  expect(spoken.at(-1)?.[0]).toBe(platformOS === 'ios' ? 'You have been logged out.' : undefined);
});
