/*
 * Takes a customer through changing email and phone numbers, with the bank refusing, challenging,
 * accepting and finally losing its answer. The details the bank holds are swapped between steps,
 * so the form can be compared with what was stored and not with what was typed.
 */
import { afterTokenCode } from '../bank/challenges';
import { bankJourney } from './journey';

const openProfile = ['Menu', 'Profile', 'Update Email Address'];
const serverError = 'We have encountered an error.';
const ids = { emailContactId: 'e1', cellPhoneContactId: 'c2', homePhoneContactId: 'h3' };

bankJourney(
  'a change is refused, challenged, and then shown as the bank holds it',
  async ({ app, bank }) => {
    const holds = (details: object) =>
      bank.answer('GET /api/user/getCustomerInfo', {
        body: { ...ids, trn: '123456789', ...details },
      });
    // The bare "+" is not a valid number, yet the form complains about it only after the first
    // edit.
    holds({ email: 'old@example.com', cellPhone: '+', homePhone: '+18769274135' });
    await app.logIn();
    await app.press(...openProfile);
    await app.sees('Marlon Bennett', '123456789');
    await app.hasTyped('Home Number', '+1 876 927 4135');
    await app.isAccessible();

    await app.noLongerSees('Invalid Phone Number');
    await app.type('Email Address', 'New@example.com');
    await app.sees('Invalid Phone Number');
    await app.cannotPress('Update');
    await app.type('Cellphone Number', '18765550123');
    await app.type('Home Number', '');
    bank.answer('POST /api/user/updateInfo', { status: 409, body: { status: 409 } });
    await app.press('Update');
    await app.sees(serverError);

    bank.answer('POST /api/user/updateInfo', afterTokenCode({ body: {} }));
    holds({ email: 'new@example.com', cellPhone: '+18765550123', homePhone: null });
    await app.press('Update');
    await app.giveTokenCode();
    await app.sees('Your profile details has been updated successfully.');
    await app.hasTyped('Email Address', 'new@example.com');
    await app.cannotPress('Update');

    const sent = bank.callsTo('/api/user/updateInfo');
    // 18765550123 is split into 1, 876 and 5550123, and the emptied home number is sent as null.
    // The email goes out as typed, while the form later shows the bank's lower-case one.
    const body = {
      ...ids,
      email: 'New@example.com',
      cellPhoneCountryCode: '1',
      cellPhoneAreaCode: '876',
      cellPhoneNumber: '5550123',
      homePhoneAreaCode: null,
    };
    // Three equal calls: the one refused with 409, the challenged one, and its repeat with the
    // token code.
    expect(sent.map(call => call.body)).toEqual([body, body, body]);

    const home = '+18769274135';
    // Stores the new number before failing, as when an answer is lost on its way.
    bank.answer('POST /api/user/updateInfo', () => {
      holds({ email: 'new@example.com', cellPhone: '+18765550123', homePhone: home });
      return { status: 500 };
    });
    await app.type('Home Number', home);
    await app.press('Update');
    // The answer was lost, but not the change.
    await app.cannotPress('Update');
    // Clearing and retyping the stored number leaves nothing to update.
    await app.type('Home Number', '');
    await app.type('Home Number', home);
    await app.cannotPress('Update');
    await app.goBack();
    await app.press('Yes');

    // When the details cannot be loaded, the customer stays on the accounts with an error.
    bank.answer('GET /api/user/getCustomerInfo', { status: 500 });
    await app.untilAnswered('/api/user/getCustomerInfo', () => app.press(...openProfile));
    await app.sees(serverError, ', Marlon');
  },
);
