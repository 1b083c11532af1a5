import { convertStringToFloat, formatMoney } from '@/shared/money/money';
import { FormTextField } from './FormTextField';
import type { FormTextFieldProps } from './TextEntry';

type Props = Omit<FormTextFieldProps, 'name' | 'input'> & {
  readonly amount: number | null;
  /** Told null once the field is emptied. */
  readonly onAmountChange: (amount: number | null) => void;
};

/** A sum of money, typed from the cents up. */
export function AmountField({ amount, onAmountChange, ...field }: Props) {
  return (
    <FormTextField
      name="amount"
      placeholder="0.00"
      type="NUMERIC"
      returnKeyType="done"
      isCurrency
      hasHint={false}
      noPadding
      {...field}
      input={{
        value: amount ? formatMoney(amount) : '',
        onChange: typed => onAmountChange(convertStringToFloat(typed)),
      }}
    />
  );
}
