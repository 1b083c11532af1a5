/*
 * Wraps the form for a new recipient in a page with a Save button. The button and the form's own
 * submit share the same `saveRecipient`, and the callback given to `useNewRecipient` leaves this
 * scene.
 */
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { FormPage } from '@/components/manage/FormPage';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { AddMobileTopUpRecipientForm } from './AddMobileTopUpRecipientForm';
import { useNewRecipient } from './useNewRecipient';

export function AddMobileTopUpRecipient() {
  const { form, canSubmitForm, saveRecipient } = useNewRecipient(() =>
    router.leave(sceneNames.ADD_MOBILE_TOP_UP_RECIPIENT),
  );

  return (
    <FormPage
      form={form}
      footer={
        <NextPageButton
          text="Save"
          withSeparator
          isDisabled={!canSubmitForm}
          onSubmit={saveRecipient}
        />
      }
    >
      <AddMobileTopUpRecipientForm saveRecipient={saveRecipient} />
    </FormPage>
  );
}
