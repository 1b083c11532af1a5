/*
 * Returns a function that shows the nickname modal for the given account and passes the saved text
 * to saveAccountAlias, which does the checking and the reporting.
 */
import { useRef } from 'react';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal } from '@/shared/overlays';
import type { BankAccount } from '@/shared/types/accounts';
import { useAppDispatch } from '@/state/hooks';
import { AccountAliasModal } from './AccountAliasModal';
import { saveAccountAlias } from './saveAccountAlias';

/** Opens the dialog that names the account. It offers what was typed last. */
export function useNickname(account: BankAccount) {
  const dispatch = useAppDispatch();
  // A ref rather than state, as typing needn't render the host again. It outlives the modal, so
  // text that was cancelled is there at the next opening.
  const typed = useRef('');

  return () => {
    logEvent('Create_Account_Alias_Button_Pressed');
    PopupModal.show({
      header: 'Account Nickname',
      body: (
        <AccountAliasModal
          initialAlias={typed.current}
          onChange={alias => {
            typed.current = alias;
          }}
          onSave={alias => void dispatch(saveAccountAlias(account, alias))}
        />
      ),
      yesButtonText: 'SAVE',
      noButtonText: 'CANCEL',
    });
  };
}
