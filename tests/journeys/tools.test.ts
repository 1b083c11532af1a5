/*
 * Drives the place finder, the currency converter and the FAQ by the names a customer would press,
 * without logging in. The first journey checks distances, directions and sums against the answers
 * the app has by default. The second takes a `bank` and swaps its answers between presses, so that
 * each failure is followed by a retry that works. An answer has to be in place before the press
 * that asks for it.
 */
import { bankJourney, journey } from './journey';

journey(
  'without a login: the places nearby, the way to one, and money both ways',
  async ({ app }) => {
    await app.press('More', 'ABM Locator');
    await app.sees('8 ABMs near you', 'New Kingston Branch', 'Branch | ABM', '~0.2km');
    await app.noLongerSees('Montego Bay');
    await app.isAccessible();

    await app.page.context().route('https://**', route => route.fulfill({ body: '' }));
    // Waiting starts before the press, or the request could go out unnoticed.
    const opening = app.page.context().waitForEvent('request');
    await app.press('Get Directions');
    expect(Object.fromEntries(new URL((await opening).url()).searchParams)).toMatchObject({
      origin: '18.0101,-76.7874',
      destination: '18.0087,-76.7858',
    });

    await app.press('Half Way Tree Branch Branch');
    await app.page.getByRole('button', { name: 'Half Way Tree Branch', exact: true }).waitFor();
    await app.page.getByRole('button', { name: '8 ABMs', expanded: false }).waitFor();

    await app.press('Currency Converter');
    // Digits fill the amount from the cents, so 1899000 becomes 18,990.00, which at 189.90 is
    // 100.00 US dollars.
    await app.type('Enter Amount', '1899000');
    await app.hasTyped('Enter Amount', '18,990.00');
    await app.sees('100.00', '1 USD = JMD 189.90', 'Effective Date: ');
    await app.isAccessible();
    // Two presses turn to the buying rate: 18,990.00 at 170.21 is 3,232,287.90.
    await app.pressTwice('USD');
    await app.sees('US Dollar (Buy)', '3,232,287.90', '1 USD = JMD 170.21');
    await app.press('JMD');
    await app.sees('British Pound (Sell)');
  },
);

bankJourney(
  'places, rates and questions that fail can be asked for again',
  async ({ app, bank }) => {
    const retry = 'No results returned. Tap to retry.';
    const place = { branchName: 'Harbour ABM', latitude: '18.48', longitude: '-77.92' };
    const rate = { baseCurrency: 'JPY', counterCurrency: 'JMD', rateCode: 'CAB', units: 1.05 };
    await app.page.context().grantPermissions(['geolocation']);
    // The place to come lies 0.01 degrees of latitude further north, which is about 1.1 km.
    await app.page.context().setGeolocation({ latitude: 18.47, longitude: -77.92 });
    bank.answer('GET /api/abmLocations', { status: 500 });
    bank.answer('GET /api/fxrates', { status: 500 });

    await app.press('More', 'Money Services', 'Currency Calculator');
    await app.sees(retry);
    bank.answer('GET /api/fxrates', { body: [rate] });
    await app.press(retry);
    await app.sees('1 JPY = –', 'JMD 1.05');

    await app.press('ABM Locator');
    await app.sees(retry);
    await app.noLongerSees('0 ABM near you');
    bank.answer('GET /api/abmLocations', { body: [place] });
    await app.press(retry);
    await app.sees('1 ABM near you', '~1.1km');

    bank.answer('GET /api/abmLocations', { status: 500 });
    // The failure must have arrived before the check, as the old list would be on the screen until
    // then anyway.
    await app.untilAnswered('/api/abmLocations', () => app.pull());
    await app.sees('1 ABM near you', 'Harbour ABM');

    bank.answer('GET /api/faq', { status: 500 });
    await app.press('Back', 'More', 'Support', 'FAQ');
    await app.sees(retry);
    // Held back so that the progress bar stays long enough to be seen.
    const release = bank.holdBack('GET /api/faq', { body: [{ categoryTitle: 'Cards', faqs: [] }] });
    await app.press(retry);
    await app.page.getByRole('progressbar').filter({ visible: true }).waitFor();
    release();
    await app.sees('Cards');
    await app.noLongerSees(retry);
  },
);
