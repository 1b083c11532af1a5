/*
 * Adds, edits and deletes the people and companies a customer pays: beneficiaries at this and
 * other banks, bill payees, top-up recipients and a credit card. The first two journeys walk
 * through the forms and check when a button may be pressed and what is reported, each step
 * building on entries made earlier in the same journey. The last one makes the bank refuse and
 * compares the calls it received with what the forms showed.
 */
import { participatingBanks } from '@/mock/transfers/participatingBanks';
import type { Bank } from '../bank/startBank';
import { bankJourney, journey } from './journey';

const serverError = 'We have encountered an error.';

journey('beneficiaries of both kinds are added, edited and deleted', async ({ app }) => {
  await app.logIn();
  await app.press('Menu', 'Transfer', 'Add ZAV Beneficiary', 'ZAV Business');
  // Neither the leading space nor the lower case makes this nickname different from the existing
  // Keisha.
  await app.type('Nickname', ' keisha');
  await app.type('Business Name', 'Corner Bakery');
  await app.sees('The nickname is already in use please try another.');
  // Long enough for the form, but no real account: once the nickname is fixed, it is the answer to
  // Save that refuses it.
  await app.type('Account Number', '000000000');
  await app.cannotPress('Save');
  await app.isAccessible();
  await app.type('Nickname', 'Bakery');
  await app.press('Save');
  await app.sees('This account is invalid or cannot be added as a beneficiary.');
  await app.press('OKAY');
  await app.type('Account Number', '404550871');
  await app.press('Save');
  await app.sees('Your beneficiary has been successfully added.', ', Marlon');

  await app.press('Menu', 'Transfer', 'Make Transfer', 'CHEQUING', 'Next', 'OTHER BANK', 'Add');
  // The branches depend on the bank, so asking for one first brings up a message instead of a
  // list.
  await app.press('Beneficiary Branch');
  await app.sees('Please select the beneficiary bank.');
  await app.press('OKAY', 'Chequing', 'Beneficiary Bank', 'FIRST HARBOUR');
  await app.press('Beneficiary Branch', '42700026 - Spanish Town');
  await app.type('Beneficiary Name', 'Tamara Reid');
  await app.type('Account Number', '90017745');
  await app.type('Nickname', 'Tamara');
  await app.press('Beneficiary Bank');
  await app.type('Search', 'blue');
  // Another bank makes the chosen Spanish Town branch meaningless. Save stays blocked until a
  // branch of the new bank is picked.
  await app.press('BLUE MOUNTAIN');
  await app.cannotPress('Save');
  await app.press('Beneficiary Branch', '21500029');
  await app.isAccessible();
  await app.press('Save');
  await app.sees('•••7745', 'Your beneficiary has been successfully added.');
  await app.press('Close', 'Yes');

  await app.press('Menu', 'Transfer', 'Edit/Delete Beneficiary');
  // Nothing is selected yet. The same holds after an update or a deletion, which clear the
  // selection.
  await app.cannotPress('EDIT');
  // The apostrophe in the saved nickname breaks the form's own rule, so the complaint shows as
  // soon as the form opens.
  await app.press("Mama's Account", 'EDIT');
  await app.sees('Special characters');
  await app.press('Close', 'Yes', 'Bakery');
  await app.isAccessible();
  await app.press('EDIT');
  // An unchanged form has nothing to update.
  await app.cannotPress('UPDATE');
  await app.type('Nickname', 'Bread');
  await app.isAccessible();
  await app.type('Account Number', '');
  // With an edit pending, going back asks first, and No has to return to the form with the new
  // nickname kept: Bread is what gets saved.
  await app.goBack();
  await app.sees('Cancel Updating Beneficiary');
  await app.press('No');
  await app.type('Account Number', '404550872');
  await app.press('UPDATE');
  await app.sees('Your Beneficiary has been successfully updated!', 'Bread', '•••0872');
  await app.cannotPress('EDIT');

  await app.press('OTHER BANK', 'Tamara');
  // Lets the success message disappear before the next press. The later pauses of this length do
  // the same.
  await app.sleep(0.1);
  await app.press('EDIT');
  await app.isAccessible();
  await app.press('DELETE');
  await app.sees('Are you sure you would like to delete Tamara as your beneficiary?');
  await app.press('Delete');
  await app.sees('Your beneficiary has been deleted!', 'Landlord');
  await app.noLongerSees('Tamara');
});

journey('payees and recipients are added, edited and deleted', async ({ app }) => {
  await app.logIn();
  await app.press('Menu', 'Pay Bill', 'Add Payee', 'Education');
  // The search stays within the chosen category, so the company is found only after switching to
  // all of them.
  await app.type('Select Merchant', 'jps');
  await app.sees('Nothing found, clear your search to browse the list.');
  await app.press('All Categories');
  await app.type('Select Merchant', 'jps');
  await app.cannotPress('Next');
  await app.press('Jamaica Public Service Company');
  await app.isAccessible();
  await app.press('Next');
  // The list already has a payee of this name, and the complaint blocks Save even though the
  // number is fine.
  await app.type('Bill Nickname', 'jps');
  await app.type('CUSTOMER AND PREMISES NUMBER', '204518000111');
  await app.sees('This nickname is already in use. Please try another.');
  await app.cannotPress('Save');
  await app.isAccessible();
  await app.type('Bill Nickname', 'Beach House');
  await app.press('Save');
  await app.sees('Your payee has been successfully added.', ', Marlon');
  await app.sleep(0.1);

  await app.press('Menu', 'Pay Bill', 'Edit/Delete', "Mama's Light Bill", 'EDIT');
  await app.sees('Special characters');
  await app.press('Close', 'Yes', 'Beach House');
  await app.isAccessible();
  await app.press('EDIT');
  // The saved number must come back into the form, here as it was added and further down as it was
  // updated.
  await app.hasTyped('CUSTOMER AND PREMISES NUMBER', '204518000111');
  await app.cannotPress('UPDATE');
  await app.isAccessible();
  await app.type('CUSTOMER AND PREMISES NUMBER', '204518000222');
  await app.press('UPDATE');
  await app.sees('Are you sure you would like to update Beach House as your payee?');
  await app.press('Update');
  await app.sees('Payee has been updated successfully.');
  await app.sleep(0.1);
  await app.press('EDIT');
  await app.hasTyped('CUSTOMER AND PREMISES NUMBER', '204518000222');
  await app.press('DELETE', 'Delete');
  await app.sees('Payee has been deleted successfully.');
  await app.noLongerSees('Beach House');
  await app.cannotPress('EDIT');
  await app.sleep(0.1);

  await app.press('Back', 'Menu', 'Top-Up', 'Add Recipient');
  // This number already belongs to a recipient, who would otherwise be listed twice.
  await app.type('Mobile Number', '8765217746');
  await app.type('Recipient Nickname', 'Auntie');
  await app.sees('This number is already in your list of recipients.');
  await app.type('Mobile Number', '8765550199');
  // A valid number is not enough, as the network has to be chosen too.
  await app.cannotPress('Save');
  await app.press('Flow');
  await app.isAccessible();
  await app.press('Save');
  await app.sees('Your recipient has been successfully added.', ', Marlon');
  await app.sleep(0.1);

  await app.press('Menu', 'Top-Up', 'Edit/Delete Recipients', 'Auntie');
  await app.isAccessible();
  await app.press('EDIT');
  await app.cannotPress('UPDATE');
  await app.isAccessible();
  await app.type('PHONE NUMBER', '8765550177');
  await app.press('UPDATE', 'Update');
  await app.sees('Payee has been updated successfully.', '8765550177');
  await app.sleep(0.1);
  await app.press('DELETE');
  await app.sees('delete Auntie from your list of recipients?');
  await app.press('Delete');
  await app.noLongerSees('Auntie');
  // The deleted recipient was the selected one, so there is nothing left to delete.
  await app.cannotPress('DELETE');
  await app.sleep(0.1);

  await app.press('Back', 'Credit Cards');
  await app.choose('•••1057');
  await app.sees('JMD 153,750.00');
  await app.press('PAY CC BILL', 'Add Card');
  // The number ends in 1057 like the card chosen above. Once it is saved as a payee, PAY CC BILL
  // leads to the payment instead of offering to add the card.
  await app.type('CARD NUMBER', '4765330000001057');
  await app.type('Bill Nickname', 'Signature');
  await app.press('Save', 'PAY CC BILL');
  await app.sees('PAY CREDIT CARD BILL');
});

/**
 * Keeps the calls that change a beneficiary or payee, in the order they arrived. Loading lists and
 * logging in are left out.
 */
const changesAt = (bank: Bank) =>
  bank.calls
    .filter(({ method, path }) => method !== 'GET' && /beneficiaries|payees/.test(path))
    .map(({ method, path, body }) => ({ call: `${method} ${path}`, body }));

/**
 * The given properties come last and win, so COURSE becomes mandatory while GUARDIAN keeps the
 * "N".
 */
const field = (id: string, given: object) => ({
  merchantFieldMappingId: id,
  name: id,
  mandatory: 'N',
  ...given,
});

bankJourney(
  'the bank is sent what the forms show, and a refusal is told',
  async ({ app, bank }) => {
    await app.logIn();
    bank.answer('PUT /api/transfers/beneficiaries/730128', { status: 500, body: { status: 500 } });
    await app.press('Menu', 'Transfer', 'Edit/Delete Beneficiary', 'OTHER BANK', 'Landlord');
    // Dismissing the deletion must send nothing: the list at the end has no DELETE in it.
    await app.press('DELETE', 'Dismiss', 'EDIT', 'Saving');
    // Pressed twice, but a single PUT is expected below. After the refusal the customer is still
    // in the form.
    await app.pressTwice('UPDATE');
    await app.sees(serverError, 'EDIT OTHER BANK BENEFICIARY');
    await app.sleep(0.1);
    await app.press('Close', 'Yes', 'Back');

    // The customer sees the descriptions, while the bank is sent the ids: choosing Evening has to
    // send "2".
    const list = [
      { listId: '1', description: 'Day' },
      { listId: '2', description: 'Evening' },
    ];
    const merchantField = [
      field('COURSE', { ruleType: 'SELECTLIST', mandatory: 'Y', merchantList: { list } }),
      field('GUARDIAN', { ruleType: 'ALPHABETIC' }),
    ];
    bank.answer('GET /api/payments/merchantDetails/CAMI', {
      body: { merchantFields: { merchantField } },
    });
    bank.answer('POST /api/payments/payees', { status: 409, body: { status: '409' } });
    await app.press('Menu', 'Pay Bill', 'Add Payee', 'Caribbean Maritime', 'Next');
    // The first option is already chosen, which is why the field is found as "COURSE, Day".
    await app.press('COURSE, Day', 'Evening');
    await app.type('Bill Nickname', 'School');
    await app.pressTwice('Save');
    await app.sees('Invalid merchant details.');
    await app.isFreeOfMessages('Save');
    await app.hasTyped('Bill Nickname', 'School');
    await app.press('Close');
    // The message goes away while the customer is being asked whether to leave. The button they
    // are about to press must not shift when that happens.
    await app.keepsItsPlace('Yes', async () => {
      await app.sleep(0.1);
      await app.noLongerSees('Invalid merchant details.');
    });
    await app.press('Yes');

    // Without merchants there is no form to show, so the customer is left on the accounts with an
    // error.
    bank.answer('GET /api/payments/merchants', { status: 500, body: { status: 500 } });
    await app.press('Menu', 'Pay Bill', 'Add Payee');
    await app.sees(serverError, ', Marlon');

    // An exact list, so a repeated or additional call fails too. GUARDIAN was left blank and is
    // optional, and so it is not sent at all.
    expect(changesAt(bank)).toEqual([
      {
        call: 'PUT /api/transfers/beneficiaries/730128',
        body: {
          beneficiaryType: 'otherbank',
          beneficiaryAccount: '1000482916',
          beneficiaryName: 'ROHAN DACOSTA',
          beneficiaryNickname: 'Landlord',
          beneficiaryAccountType: 'saving',
          beneficiaryCurrency: 'JMD',
          bankRefNo: participatingBanks.find(it => it.branchName === 'PORTMORE')?.bankRefNo,
        },
      },
      {
        call: 'POST /api/payments/payees',
        body: {
          merchantFieldMappings: [{ merchantFieldId: 'COURSE', merchantFieldValue: '2' }],
          merchantId: 'CAMI',
          payeeNickname: 'School',
        },
      },
    ]);
  },
);
