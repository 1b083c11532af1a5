/*
 * Gets a statement's file and puts it where the customer can find it. iOS offers a share sheet for
 * files, while Android needs the storage permission first and then saves to Downloads, with
 * snackbars along the way. Failures on both paths end in the same message.
 */
import { permissions } from '@/platform/device/permissions';
import { documents } from '@/platform/documents/documents';
import { share } from '@/platform/documents/sharing';
import { platformOS } from '@/platform/platformOS';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { dateTimeFormats } from '@/shared/dates/dates';
import { PopupSnackbar } from '@/shared/overlays';
import type { Account } from '@/shared/types/accounts';
import { toggleActiveModal } from '@/state/actions/global/modal';
import type { Thunk } from '@/state/thunk';
import { getStatementFile } from './getStatementFile';
import { dataAddressOf, fileNameOf, type Statement, titleOf } from './statementDocument';

/** Saves a statement as each system's customers are used to. On Android it is over when the file is saved. */
export const downloadStatement =
  (account: Account, statement: Statement): Thunk<Promise<void>> =>
  async dispatch => {
    const base64 = await dispatch(getStatementFile(account, statement));
    // The customer has been told already, or the request was cancelled, so a second message would
    // be wrong.
    if (!base64) return;
    if (platformOS === 'ios') {
      chooseFolder(account, statement, base64);
    } else if (await dispatch(mayStore())) {
      await saveToDownloads(fileNameOf(account, statement), base64);
    }
  };

/** Nobody waits for it, as an iPhone doesn't always tell that its question was swiped away. */
function chooseFolder(account: Account, statement: Statement, base64: string) {
  share({
    file: dataAddressOf(base64),
    name: fileNameOf(account, statement, dateTimeFormats.date.medium),
    title: titleOf(account, statement),
    type: 'application/pdf',
    to: 'files',
  }).catch(tellFailure);
}

/**
 * Asks only when the state is 'denied', and then judges the new answer. From 'denied' to 'blocked'
 * opens the dialog, while a plain second 'denied' just ends the download.
 */
const mayStore = (): Thunk<Promise<boolean>> => async dispatch => {
  let { storage } = await permissions.check(['storage']);
  if (storage === 'denied') ({ storage } = await permissions.request(['storage']));
  if (storage === 'blocked') dispatch(toggleActiveModal('StoragePermission'));
  return storage === 'granted';
};

const { INDEFINITE, MEDIUM } = PopupSnackbar.Duration;

/** From the list the document opens, beside the viewer it need not. */
async function saveToDownloads(name: string, base64: string) {
  // Has no end of its own, so success has to hide it and failure has to follow it with another
  // message.
  PopupSnackbar.show('Your statement is downloading. Please wait...', INDEFINITE);
  try {
    const saved = await documents.saveToDownloads({ name: `${name}.pdf`, base64 });
    PopupSnackbar.hide();
    // Off the list the && skips opening altogether. That case and a document that would not open
    // both lead to the message that names the folder.
    const isOpen =
      router.getCurrentRoute() === sceneNames.STATEMENT_LIST && (await documents.open(saved));
    if (!isOpen) PopupSnackbar.show('Your statement was saved to your Downloads folder.', MEDIUM);
  } catch {
    tellFailure();
  }
}

const tellFailure = () =>
  PopupSnackbar.show('Sorry, your statement could not be downloaded.', MEDIUM);
