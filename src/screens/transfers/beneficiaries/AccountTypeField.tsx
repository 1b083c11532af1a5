import { ChoiceField } from '@/components/forms/ChoiceField';
import { savingsAccountType } from '@/shared/constants';

/** The kind of an account at another bank, kept as the form's `accountType`. */
export const AccountTypeField = () => (
  <ChoiceField
    field={{
      type: 'radiobutton',
      name: 'accountType',
      label: 'ACCOUNT TYPE',
      config: {
        leftButton: { text: savingsAccountType.SAVINGS, customText: 'Saving' },
        rightButton: { text: savingsAccountType.CHECKING, customText: 'Chequing' },
      },
    }}
  />
);
