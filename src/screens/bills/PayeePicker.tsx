import { DropdownMenu } from '@/components/forms/DropdownMenu';
import { nameAmong, payeeKey } from '@/shared/products/payees';
import type { BillPayee } from '@/shared/types/payments';

type Props = {
  /** What a screen reader calls the list. */
  readonly label: string;
  readonly placeholder: string;
  readonly payees: readonly BillPayee[];
  readonly chosen: BillPayee | null | undefined;
  /** Those that can't be chosen, though they are listed. */
  readonly isDisabled?: (payee: BillPayee) => boolean;
  readonly onChoose: (payee: BillPayee) => void;
};

/** A drop-down list of payees. The owner keeps the choice, and so may refuse one. */
export function PayeePicker({ payees, chosen, isDisabled, ...props }: Props) {
  const options = payees.map(payee => ({ payee, isDisabled: isDisabled?.(payee) ?? false }));
  return (
    <DropdownMenu
      accessibilityLabel={props.label}
      options={options}
      disabled={options.length === 0}
      handleRenderRowOptionText={({ payee }) => nameAmong(payees, payee)}
      selectedOption={options.find(({ payee }) => chosen && payeeKey(chosen) === payeeKey(payee))}
      highlightSelectedOption
      mainAreaDisplayText={chosen ? nameAmong(payees, chosen) : props.placeholder}
      onSelect={({ payee }) => props.onChoose(payee)}
    />
  );
}
