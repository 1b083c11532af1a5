import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Page } from '@/components/Page';
import { usePassedProps } from '@/navigation/sceneContext';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { sceneNames } from '@/routing/sceneNames';
import type { QuickAction } from '@/shared/products/moneyRequests';
import { pageFoot, text } from '@/shared/theme/theme';
import type { Beneficiary } from '@/shared/types/transfers';
import { loadQuickSend } from '@/state/actions/beneficiaries/quickSendCopy';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import { quickActions } from '../quickActions';
import { chooseRecipient } from './chooseRecipient';
import { selectDraft } from './draft';
import { fillInRequest } from './fillInRequest';
import { QuickSendForm, type Search } from './QuickSendForm';
import { QuickSendList } from './QuickSendList';
import { QuickSendProgressBar } from './QuickSendProgressBar';
import { QuickSendSuccessModal } from './QuickSendSuccessModal';
import { recipientLists } from './recipientLists';
import { useSending } from './useSending';

const noSearch: Search = { query: '', isSearching: false };

/** Quick Send's second step: from the choice of a beneficiary to the receipt. */
export function QuickSendRecipients() {
  const dispatch = useAppDispatch();
  const opened = usePassedProps(sceneNames.QUICK_SEND_RECIPIENTS);
  const { quickAction } = opened;
  const kept = useAppSelector(state => state.quickSend);
  const isComplete = useAppSelector(state => selectDraft(state, quickAction) !== undefined);
  const [search, setSearch] = useState(noSearch);
  const { sending, submit, showReceipt, startOver } = useSending(quickAction);

  useEffect(() => {
    void dispatch('accountNumber' in opened ? fillInRequest(opened) : loadQuickSend());
  }, [dispatch, opened]);

  function choose(beneficiary: Beneficiary) {
    dismissKeyboard();
    setSearch(noSearch);
    dispatch(chooseRecipient(beneficiary));
  }

  return (
    <Page>
      <AboveKeyboard style={styles.room}>
        <QuickSendList
          form={
            <QuickSendForm
              quickAction={quickAction}
              search={search}
              onSearch={changes => setSearch(before => ({ ...before, ...changes }))}
            />
          }
          lists={recipientLists(kept, { quickAction, ...search })}
          hasQuery={search.query !== ''}
          onCardPress={choose}
        />
        {isComplete && sending.phase === 'editing' && (
          <SubmitPanel quickAction={quickAction} onSubmit={submit} />
        )}
      </AboveKeyboard>
      <QuickSendProgressBar
        quickAction={quickAction}
        phase={sending.phase}
        handleSuccess={showReceipt}
      />
      <QuickSendSuccessModal
        quickAction={quickAction}
        receipt={sending.phase === 'done' ? sending.receipt : undefined}
        onClose={startOver}
      />
    </Page>
  );
}

type SubmitProps = { readonly quickAction: QuickAction; readonly onSubmit: () => Promise<void> };

const SubmitPanel = ({ quickAction, onSubmit }: SubmitProps) => (
  <View style={styles.panel}>
    <Button
      deliberate
      text={quickActions[quickAction].verb}
      size="large"
      width="100%"
      disabled={useIsOffline()}
      onPress={onSubmit}
    />
    {quickAction === 'QUICK_SEND' && (
      <Text style={styles.disclaimer}>
        Disclaimer: Once submitted, the transaction CANNOT be undone.
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1 },
  panel: { ...pageFoot, gap: 10, paddingVertical: 15 },
  disclaimer: { ...text.body.tertiary.dark, ...text.decoration.bold, textAlign: 'center' },
});
