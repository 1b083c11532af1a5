import { keyOf } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import { DropdownMenu } from '../forms/DropdownMenu';

type Props<Choice extends Account> = {
  /** What a screen reader calls the list. */
  readonly label: string;
  readonly placeholder: string;
  readonly theme?: 'light' | 'contrasted';
  readonly accounts: readonly Choice[];
  readonly chosen: Choice | null | undefined;
  readonly describe: (account: Choice) => string;
  readonly onChoose: (account: Choice) => void;
};

/** A drop-down list of accounts and cards. The owner keeps the choice, and so may refuse one. */
export function AccountPicker<Choice extends Account>(props: Props<Choice>) {
  const { accounts, chosen, describe } = props;
  return (
    <DropdownMenu
      accessibilityLabel={props.label}
      theme={props.theme}
      options={accounts}
      disabled={accounts.length === 0}
      handleRenderRowOptionText={describe}
      selectedOption={accounts.find(account => chosen && keyOf(account) === keyOf(chosen))}
      highlightSelectedOption
      mainAreaDisplayText={chosen ? describe(chosen) : props.placeholder}
      onSelect={props.onChoose}
    />
  );
}
