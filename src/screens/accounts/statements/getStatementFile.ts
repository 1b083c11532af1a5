import { toBankDay } from '@/shared/dates/dates';
import { PopupSnackbar } from '@/shared/overlays';
import { isCard } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import { getBankAccountStatementDetails } from '@/state/actions/statements/statements';
import type { Thunk } from '@/state/thunk';
import { dayOf, nameDay, type Statement } from './statementDocument';

/**
 * The document of a statement, a PDF as Base64 text. A card's came with the list, an account's is
 * loaded now. Without one the customer has been told.
 */
export const getStatementFile =
  (account: Account, statement: Statement): Thunk<Promise<string | undefined>> =>
  async dispatch => {
    let file: string | undefined;
    if ('statementDate' in statement) {
      file = statement.file;
    } else if (!isCard(account)) {
      const day = toBankDay(dayOf(statement));
      const outcome = await dispatch(
        getBankAccountStatementDetails(account.accountNumber, statement.id, day),
      );
      if (!outcome.ok && outcome.reason === 'cancelled') return undefined;
      file = outcome.ok ? outcome.data.file : undefined;
    }
    if (!file) {
      PopupSnackbar.show(
        `There was an issue getting your statement for, ${nameDay(statement)}. Please try again.`,
      );
    }
    return file;
  };
