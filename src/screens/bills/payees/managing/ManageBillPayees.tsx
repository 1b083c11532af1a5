/*
 * Shows the stored payees, without top-up recipients and sorted by nickname, as cards in a managed
 * list. The component keeps only the key of the selected card; the list calls back with a payee
 * when it is to be edited or deleted, and those thunks do the rest. Payees are fetched on mount
 * and again by pulling down, and both ways refresh the same slice of the store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { type CardChoice, ManagedList } from '@/components/manage/ManagedList';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { compareTexts } from '@/shared/lists';
import { nicknameTitle } from '@/shared/products/nicknames';
import { numberAmong, payeeKey, removeTopUpRecipients } from '@/shared/products/payees';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { text } from '@/shared/theme/theme';
import type { BillPayee } from '@/shared/types/payments';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { explainNoPayees } from '@/state/selectors/billPayment';
import { onDeletePayee, openEditPayee } from './changePayee';

/** The payees of bills, of which one is chosen to be edited or deleted. */
export function ManageBillPayees() {
  const dispatch = useAppDispatch();
  const { billPayeeAccounts, isFetching } = useAppSelector(state => state.billPayee);
  const noPayeesMessage = useAppSelector(explainNoPayees);
  // Holds a key and not the payee itself, so the selection survives a refresh that replaces the
  // payee objects.
  const [selectedKey, setSelectedKey] = useState<string>();
  const payees = removeTopUpRecipients(billPayeeAccounts).sort((a, b) =>
    compareTexts(a.payeeNickname, b.payeeNickname),
  );

  useEffect(() => void dispatch(getBillPayees()), [dispatch]);

  return (
    <ManagedList
      entries={payees}
      keyOf={payeeKey}
      renderCard={(payee, choice) => (
        <PayeeCard payee={payee} number={numberAmong(payees, payee)} {...choice} />
      )}
      empty={<Text style={styles.empty}>{noPayeesMessage}</Text>}
      refreshControl={
        <PullToRefresh refreshing={isFetching} onRefresh={() => dispatch(getBillPayees())} />
      }
      isSelected={payee => payeeKey(payee) === selectedKey}
      onSelect={payee => setSelectedKey(payeeKey(payee))}
      onEdit={payee => dispatch(openEditPayee(payee))}
      onDelete={payee => dispatch(onDeletePayee(payee))}
    />
  );
}

type PayeeCardProps = CardChoice & {
  readonly payee: BillPayee;
  /**
   * When undefined, the card has no lower line, and `filter(Boolean)` keeps a stray comma out of
   * the spoken label.
   */
  readonly number: string | undefined;
};

/**
 * What remains in `choice` comes from the list and is spread last on the card, so it wins over a
 * prop of the same name set here.
 */
function PayeeCard({ payee, number, ...choice }: PayeeCardProps) {
  const title = nicknameTitle(payee.payeeNickname);
  // A screen reader would say the power company's initials as a word.
  const spoken = title.includes('Jps') ? `${title}, ${title.replaceAll('Jps', 'J-P-S')}` : title;
  // For a title 'Jps Home' and number '123' the label reads 'Jps Home, J-P-S Home, 123 PAYEE
  // ITEM.' The written title stays in front of the spelled one; a title without 'Jps' is said
  // once.
  return (
    <Card
      topLeft={title}
      bottomLeft={number}
      pressLabel={`${[spoken, number].filter(Boolean).join(', ')} PAYEE ITEM.`}
      pressHint={accessibilityHints.PAYEE_ITEM}
      fullPress
      touchable
      {...choice}
    />
  );
}

const styles = StyleSheet.create({
  empty: {
    ...text.body.primary.grey,
    ...text.decoration.italic,
    marginVertical: 'auto',
    textAlign: 'center',
  },
});
