import { devices } from '@/mock/notifications/devices';
import { inbox } from '@/mock/notifications/messages';
import { offers } from '@/mock/notifications/offers';
import type { PermissionState } from '@/platform/device/permissions';
import type { App } from './App';
import { hit } from './hit';
import { bankJourney, journey } from './journey';

const message = {
  data: {
    notificationId: '200',
    notificationType: 'transaction',
    title: 'Money in',
    body: 'JMD 5',
  },
};

const switchOf = ({ page }: App, name: string, checked: boolean) =>
  page.getByRole('switch', { name, exact: true, checked });

/** Presses a switch, and waits until it has moved. */
async function turn(app: App, name: string, to: 'on' | 'off') {
  await hit(switchOf(app, name, to === 'off'));
  await switchOf(app, name, to === 'on').waitFor();
}

const hasTab = ({ page }: App, name: string) =>
  page.getByRole('tab', { name, exact: true }).waitFor();

const comeBackWith = ({ page }: App, permission: PermissionState) =>
  page.evaluate(notifications => {
    Object.assign(window.zavDevelopment ?? {}, { permissions: { notifications } });
    document.dispatchEvent(new Event('visibilitychange'));
  }, permission);

journey('offers and messages are read, and push messages lead to them', async ({ app }) => {
  const { page } = app;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.logIn();
  await app.press('Menu', 'Offers and Alerts', 'MESSAGES');
  await app.pressTwice('Request from Keisha');
  await app.sees('SEND WITH QUICK SEND');
  await hasTab(app, 'MESSAGES 6 unread');
  await app.isAccessible();

  await app.press('OFFERS', 'Credit Card Offer', 'COPY CODE');
  await app.sees('Visa Signature', 'CODE COPIED');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('637TQ9');
  await hasTab(app, 'OFFERS 6 unread');
  await app.isAccessible();
  await app.press('Back');
  await page.getByLabel('12 unread').first().waitFor();

  await page.evaluate(it => window.zavDevelopment?.receive?.(it), message);
  await app.sees('Money in');
  await app.isAccessible();
  await app.press('Money in', 'Read BUTTON', 'Happy Birthday!', 'Back');
  await page.evaluate(it => window.zavDevelopment?.open?.(it), message);
  await app.press('ATM Withdrawal');

  await page.addInitScript(
    startedBy => Object.assign(window.zavDevelopment ?? {}, { startedBy }),
    message,
  );
  await page.reload();
  await app.pressLogin();
  await app.press('Request from Keisha');
  await hasTab(app, 'OFFERS 6 unread');
  await app.press('OFFERS', 'Unsecured Loan Offer', 'View Offer');
  await app.sees('Accept Your INSTALOAN Loan Offer Today');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('418KD7');
});

bankJourney(
  'an inbox that fails, is empty, and holds a thousand messages',
  async ({ app, bank }) => {
    const messages = 'GET /api/notifications/targeted/1';
    bank.answer('GET /api/offers', { status: 500 });
    bank.answer(messages, { body: { not: 'a list' } });
    await app.logIn();
    await app.press('Menu', 'Offers and Alerts');
    await app.sees('Sorry, We Could Not Get Your Messages Right Now.');
    const retry = (list: string) =>
      hit(app.page.getByLabel(`Now viewing list of ${list}`).getByRole('button'));
    bank.answer(messages, { body: [] });
    await retry('Messages');
    await app.sees('You Have No Messages Right Now!');

    await app.press('OFFERS');
    const release = bank.holdBack('GET /api/offers', { body: { loans: offers().loans } });
    await retry('Offers');
    await app.page.getByLabel('Now viewing list of Offers').getByRole('progressbar').waitFor();
    release();
    await app.sees('Instaloan Loan Offer');

    const [first] = inbox();
    const many = Array.from({ length: 1000 }, (_, id) => ({
      ...first,
      id,
      pushNotificationRead: undefined,
    }));
    bank.answer(messages, { body: many });
    await app.press('Back', 'Menu', 'Offers and Alerts', 'MESSAGES');
    await hasTab(app, 'MESSAGES 1000 unread');
    await app.untilAnswered('/api/notifications/report/read/0', () => app.press('Request from'));
    expect(await app.page.getByText('Request from').count()).toBeLessThan(200);
  },
);

journey(
  'the customer chooses which phones are notified',
  async ({ app }) => {
    await app.logIn();
    await app.press('Menu', 'Settings', 'Notifications');
    await app.page.getByLabel('This device').waitFor();
    await turn(app, 'Samsung S10', 'off');
    await turn(app, 'Samsung S10', 'on');
    await app.press('Remove ', 'Remove Button');
    await app.sees('Would you like to register this device');
    await app.isAccessible();
    await app.press('Register ');
    await app.noLongerSees('Unregistered Device');

    await turn(app, 'Personalized Notifications', 'off');
    await app.noLongerSees('Samsung S10');
    await comeBackWith(app, 'blocked');
    await app.noLongerSees('Personalized Notifications');
    await comeBackWith(app, 'granted');
    await app.sees('Samsung S10');
  },
  { plays: { pushToken: 'this-phone' } },
);

bankJourney(
  'a phone is taken over from another customer, at the second attempt',
  async ({ app, bank }) => {
    const device = '/api/notifications/push-notification-device';
    const registration = '/api/notifications/subscriber-device-registration';
    const status = (isMine: boolean) => ({
      body: { isDeviceRegistered: true, isDeviceRegisteredToCrmId: isMine },
    });
    bank.answer(`POST ${device}/registered-status`, status(false));
    bank.answer(`POST ${registration}`, { status: 500 });
    await app.logIn();
    await app.press('Enable Button', 'No, Dismiss', 'Menu', 'Settings', 'Notifications');
    await app.sees('Another user is receiving notifications on this device.');

    await app.untilAnswered(`${device}/disable`, () => hit(switchOf(app, 'Samsung S10', true)));
    await app.press('Register ');
    await app.sees('Sorry, there was an issue assigning this device to you.');
    await switchOf(app, 'Samsung S10', true).waitFor();

    bank.answer(`POST ${device}/registered-status`, status(true));
    bank.answer(`POST ${registration}`, {});
    await app.press('Register ');
    await app.noLongerSees('Unregistered Device');

    const changes = bank.calls.filter(({ path }) => /disable|deregister|registration$/.test(path));
    const ofThisPhone = { firebaseRegistrationToken: 'this-phone' };
    const attempt = [
      { path: `${device}/deregister`, body: ofThisPhone },
      { path: registration, body: { ...ofThisPhone, deviceOs: 'android' } },
    ];
    expect(changes).toMatchObject([
      {
        path: `${device}/disable`,
        body: { firebaseRegistrationToken: devices[1]?.firebaseRegistrationToken },
      },
      ...attempt,
      ...attempt,
    ]);
  },
  { plays: { pushToken: 'this-phone', sensor: 'ACCEPTED' } },
);
