/*
 * Adds a bank beneficiary, a bill payee and a top-up recipient in turn, and then edits or deletes
 * each by way of the menu. Every later part relies on the entry that was saved just before it, so
 * the order matters.
 */
import { walk } from './walk';

walk(
  'a beneficiary, a payee and a recipient are added, then changed or deleted',
  async ({ app }) => {
    await app.logIn();
    await app.press('Menu', 'Transfer', 'Add Other Bank Beneficiary', 'Saving');
    await app.press('Beneficiary Bank', 'FIRST HARBOUR', 'Beneficiary Branch', '42700026');
    await app.type('Beneficiary Name', 'Tamara Reid');
    await app.type('Account Number', '90017745');
    await app.type('Nickname', 'Tamara');
    await app.press('Save');
    await app.sees('Your beneficiary has been successfully added.', ', Marlon');
    await app.press('Menu', 'Transfer', 'Edit/Delete Beneficiary', 'OTHER BANK', 'Tamara', 'EDIT');
    await app.type('Account Number', '90017799');
    await app.goBack();
    // Going back with an unsaved change raises a question. No keeps the form and the typed number,
    // so UPDATE still saves 90017799, which is then shown masked as •••7799.
    await app.press('No', 'UPDATE');
    await app.sees('Your Beneficiary has been successfully updated!', '•••7799');
    await app.goBack();

    await app.press('Menu', 'Pay Bill', 'Add Payee', 'Caribbean Maritime', 'Next');
    await app.type('ACCOUNT NUMBER', '5501');
    await app.type('Bill Nickname', 'College');
    await app.press('Save');
    await app.sees('Your payee has been successfully added.', ', Marlon');
    // The first DELETE picks the action and the second confirms it, after which the payee must be
    // gone from the list.
    await app.press('Menu', 'Pay Bill', 'Edit/Delete', 'College', 'DELETE', 'Delete');
    await app.noLongerSees('College');
    await app.goBack();

    await app.press('Menu', 'Top-Up', 'Add Recipient', 'Digicel');
    await app.type('Mobile Number', '8765550199');
    await app.type('Recipient Nickname', 'Auntie');
    await app.press('Save');
    await app.sees('Your recipient has been successfully added.', ', Marlon');
    await app.press('Menu', 'Top-Up', 'Edit/Delete Recipients', 'Auntie', 'EDIT');
    await app.type('PHONE NUMBER', '8765550177');
    await app.press('UPDATE', 'Update');
    // Shows the new number, so the update reached the saved recipient and not just the form.
    await app.sees('Service Provider', '8765550177');
  },
);
