import { share } from '@/platform/documents/sharing';
import { platformOS } from '@/platform/platformOS';
import type { Account } from '@/shared/types/accounts';
import type { Thunk } from '@/state/thunk';
import { downloadStatement } from './downloadStatement';
import {
  dataAddressOf,
  fileNameOf,
  mailTextOf,
  type Statement,
  titleOf,
} from './statementDocument';

/** Hands the statement to an e-mail. On Android it is saved first, as customers there are used to. */
export const emailStatement =
  (account: Account, statement: Statement, base64File: string): Thunk<Promise<void>> =>
  async dispatch => {
    if (platformOS === 'android') await dispatch(downloadStatement(account, statement));
    const title = titleOf(account, statement);
    await share({
      file: dataAddressOf(base64File),
      name: fileNameOf(account, statement),
      title,
      subject: title,
      message: mailTextOf(account, statement),
      type: 'application/pdf',
      to: 'mail',
      // The customer sees for themselves that no e-mail opened.
    }).catch(() => {});
  };
