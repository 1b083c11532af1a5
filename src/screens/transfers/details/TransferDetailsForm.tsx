import { StyleSheet, View } from 'react-native';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { FormTextField } from '@/components/forms/FormTextField';
import { ShownField } from '@/components/forms/ShownField';
import { InfoIcon } from '@/components/InfoIcon';
import { dateTimeFormats } from '@/shared/dates/dates';
import { PopupModal } from '@/shared/overlays';
import { isAtOtherBank } from '@/shared/products/transfers';
import { formField } from '@/shared/theme/theme';
import type { BankAccount } from '@/shared/types/accounts';
import type { OtherBankMethod, TransferDestination } from '@/shared/types/transfers';
import { selectRemarks } from '@/state/actions/transfers/transfer';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectIsFeatureAvailable } from '@/state/selectors/features';
import { selectTransferDay } from '@/state/selectors/transfer';
import { chooseMethod } from './chooseMethod';
import { describeDestination, describeSource } from './describeParties';
import { TransferAmount } from './TransferAmount';
import { noteProblem } from './transferProblem';

type Props = { readonly source: BankAccount; readonly destination: TransferDestination };

export function TransferDetailsForm({ source, destination }: Props) {
  const day = useAppSelector(state => selectTransferDay(state).format(dateTimeFormats.date.full));

  return (
    <>
      <TransferAmount source={source} destination={destination} />
      {isAtOtherBank(destination) && <Method />}
      <ShownField label="From" {...describeSource(source)} />
      <ShownField label="To" {...describeDestination(destination)} />
      <Note />
      <ShownField
        label="ON"
        value={day ?? ''}
        accessibilityLabel={`PAYMENT DATE WOULD BE ${day}`}
      />
    </>
  );
}

function Method() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(({ transfer }) => transfer.destinationType);
  const hasAch = useAppSelector(state => selectIsFeatureAvailable(state, 'otherBankTransferACH'));
  const choice = (method: OtherBankMethod) => ({
    text: method,
    onChange: () => dispatch(chooseMethod(method)),
  });

  return (
    <View style={styles.method}>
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

function Note() {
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
      input={{ value: note, onChange: typed => dispatch(selectRemarks(typed)) }}
      meta={{ touched: true, error: noteProblem(note) }}
    />
  );
}

const styles = StyleSheet.create({ method: formField.container });
