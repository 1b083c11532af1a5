import { useState } from 'react';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { logEvent } from '@/shared/analytics/analytics';
import { formConstants } from '@/shared/formConstants';
import type { TaxNumberIdentifier } from './identityFields';

/** The entries by which somebody proves who they are. `IdentityForm` draws them. */
export function useIdentityForm() {
  const [taxNumberIdentifier, setTaxNumberIdentifier] = useState<TaxNumberIdentifier>();
  const form = useEntryForm(formConstants.userVerification, {
    initialValues: { cardNumber: '', pin: '', trn: '', tin: '' },
  });
  const { cardNumber, pin, trn, tin } = form.values;

  return {
    form,
    taxNumberIdentifier,
    isComplete: taxNumberIdentifier !== undefined && form.isValid,
    // The bank takes either kind of tax number in the same place.
    entries: { cardNumber, pin, trn: taxNumberIdentifier === 'TRN' ? trn : tin },

    chooseIdentifier(chosen: TaxNumberIdentifier) {
      setTaxNumberIdentifier(chosen);
      form.change('trn', '');
      form.change('tin', '');
      logEvent(`Sign_Up_Verify_User_${chosen}_Selected`);
    },
  };
}
