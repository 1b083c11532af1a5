/*
 * Shows the draft of a transfer as one scrolling form. What the customer can change is dispatched
 * to the store and read back from it, while the parties and the day are shown as text. The only
 * state kept here is whether the note has the focus: the note reports it upwards, and a hook uses
 * it to scroll the page when the keyboard comes up.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { InfoIcon } from '@/components/buttons/InfoIcon';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { FormTextField } from '@/components/forms/FormTextField';
import { ShownField } from '@/components/forms/ShownField';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { dateTimeFormats } from '@/shared/dates/dates';
import { PopupModal } from '@/shared/overlays';
import { isAtOtherBank } from '@/shared/products/transfers';
import { formField, PAGE_MARGIN } from '@/shared/theme/theme';
import type { BankAccount } from '@/shared/types/accounts';
import type { OtherBankMethod, TransferDestination } from '@/shared/types/transfers';
import { selectRemarks } from '@/state/actions/transfers/transfer';
import { useAppDispatch, useAppSelector, useIsFeatureAvailable } from '@/state/hooks';
import { selectTransferDay } from '@/state/selectors/transfer';
import { chooseMethod } from './chooseMethod';
import { describeDestination, describeSource } from './describeParties';
import { TransferAmount } from './TransferAmount';
import { noteProblem } from './transferProblem';

type Props = { readonly source: BankAccount; readonly destination: TransferDestination };

export function TransferDetailsForm({ source, destination }: Props) {
  // The day is formatted inside the selector because strings compare by value, whereas a date
  // object made anew on each run would look like a change.
  const day = useAppSelector(state => selectTransferDay(state).format(dateTimeFormats.date.full));

  const { page, setIsNoteFocused } = useNoteInView();

  // With taps "handled", a button in the form reacts to the first tap while the keyboard is open,
  // instead of that tap just closing the keyboard.
  return (
    <ScrollView
      ref={page}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.form}
    >
      <TransferAmount source={source} destination={destination} />
      {isAtOtherBank(destination) && <Method />}
      <ShownField label="From" {...describeSource(source)} />
      <ShownField label="To" {...describeDestination(destination)} />
      <Note onFocusChange={setIsNoteFocused} />
      <ShownField
        label="ON"
        value={day ?? ''}
        accessibilityLabel={`PAYMENT DATE WOULD BE ${day}`}
      />
    </ScrollView>
  );
}

/** In milliseconds: by then the page has made room for the keyboard. */
const keyboardSettling = 200;

/** The phone keeps only the typed line above the keyboard; the page's end shows the note's message too. */
function useNoteInView() {
  // Empty until the scroll view is mounted, hence the optional call when scrolling.
  const page = useRef<ScrollView>(null);
  const [isNoteFocused, setIsNoteFocused] = useState(false);
  const keyboardHeight = useKeyboardHeight();
  // In large text the day below it would push the note out at the top.
  const isTextLarge = useIsTextLarge();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page's end moves with the keyboard
  useEffect(() => {
    // Without the focus, or in large text, no scroll is planned and there is nothing to clean up.
    if (!isNoteFocused || isTextLarge) return;
    const timer = setTimeout(() => page.current?.scrollToEnd(), keyboardSettling);
    // A new focus, keyboard height or text size cancels the scroll still waiting. If the
    // keyboard's height arrives 50 ms after the focus, the first timer is dropped and the page
    // scrolls once, 200 ms after the height. Unmounting cancels it as well.
    return () => clearTimeout(timer);
  }, [isNoteFocused, keyboardHeight, isTextLarge]);

  return { page, setIsNoteFocused };
}

function Method() {
  const dispatch = useAppDispatch();
  // Read from the draft and not set on the tap: chooseMethod can refuse or the customer can
  // decline, and then the earlier value stays.
  const chosen = useAppSelector(({ transfer }) => transfer.destinationType);
  // Only ACH is disabled by its feature here. RTGS can still be pressed, and chooseMethod checks
  // the feature for either of them.
  const hasAch = useIsFeatureAvailable('otherBankTransferACH');
  const choice = (method: OtherBankMethod) => ({
    text: method,
    onChange: () => dispatch(chooseMethod(method)),
  });

  return (
    <View style={formField.container}>
      <CustomRadioButton
        labelText="Via"
        icon={<InfoIcon onPress={() => PopupModal.show('OtherBanksTransferModal')} />}
        leftButton={choice('RTGS')}
        rightButton={{ ...choice('ACH'), isDisabled: !hasAch }}
        value={chosen}
      />
    </View>
  );
}

/**
 * The note is controlled by the draft and limited to 20 characters. It counts as touched from the
 * start, so the message from noteProblem does not wait for the customer to leave the field.
 */
function Note({ onFocusChange }: { readonly onFocusChange: (isFocused: boolean) => void }) {
  const dispatch = useAppDispatch();
  const note = useAppSelector(({ transfer }) => transfer.remarks);
  return (
    <FormTextField
      name="remarks"
      label="FOR"
      placeholder="ADD NOTE"
      maxLength={20}
      returnKeyType="done"
      noPadding
      input={{
        value: note,
        onChange: typed => dispatch(selectRemarks(typed)),
        // Focus and blur drive the scrolling in useNoteInView; without them the page would not
        // move for the keyboard.
        onFocus: () => onFocusChange(true),
        onBlur: () => onFocusChange(false),
      }}
      meta={{ touched: true, error: noteProblem(note) }}
    />
  );
}

const styles = StyleSheet.create({ form: { padding: PAGE_MARGIN } });
