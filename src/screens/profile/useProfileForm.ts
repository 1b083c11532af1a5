/*
 * Loads the customer's profile into an entry form, tells when it may be sent, and sends it. A load
 * runs on mount and again after each successful update, so the form then starts from what the bank
 * returns. The record in held is what edits are compared with and where the ids for an update come
 * from.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { router } from '@/routing/router';
import { watchScene } from '@/routing/watchScene';
import { formConstants } from '@/shared/formConstants';
import { PopupSnackbar } from '@/shared/overlays';
import type { CustomerInfo } from '@/shared/types/profile';
import { getUserProfile, getUserProfileInfo } from '@/state/actions/tools/getUserProfile';
import { updateUserProfile } from '@/state/actions/tools/updateUserProfile';
import { useAppDispatch } from '@/state/hooks';
import { type ContactDetails, changesOf, contactDetailsOf } from './contactDetails';

const initialValues: ContactDetails = { email: '', cellPhone: '', homePhone: '' };

/** The form over what the bank holds, which is undefined while it is being asked. */
export function useProfileForm() {
  const dispatch = useAppDispatch();
  const form = useEntryForm<ContactDetails>(formConstants.profileManagement, { initialValues });
  const [held, setHeld] = useState<CustomerInfo>();

  // Clearing held first hides the fields and blocks updates during the load; the form is filled
  // before held is set again, so the fields appear with their values. If either request fails, the
  // screen closes, unless the customer has already left it and pop would close another one.
  async function loadProfileInfo(hasLeft: () => boolean) {
    setHeld(undefined);
    const profile = await dispatch(getUserProfile());
    const info = profile.ok ? await dispatch(getUserProfileInfo()) : profile;
    if (info.ok) {
      form.initialize(contactDetailsOf(info.data));
      setHeld(info.data);
    } else if (!hasLeft()) {
      router.pop();
    }
  }

  const load = useEffectEvent(loadProfileInfo);
  // The void keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void load(watchScene()), []);

  async function onUpdate() {
    if (!held) return;
    // Watched from before the request, so that leaving during the update also counts when the
    // reload fails.
    const hasLeft = watchScene();
    const { ok } = await dispatch(updateUserProfile(changesOf(form.values, held)));
    // After a failure both the form and held stay untouched, so the customer can try again with
    // what they typed.
    if (!ok) return;
    PopupSnackbar.show('Your profile details has been updated successfully.');
    await loadProfileInfo(hasLeft);
  }

  const canUpdate = held !== undefined && form.isValid && !form.isPristine;
  // All three go to the bank, so a fault in one that is left alone holds up the change of another.
  const isLeftAlone = (name: keyof ContactDetails) =>
    held !== undefined && !form.isPristine && form.values[name] === contactDetailsOf(held)[name];
  return { form, held, isLeftAlone, canUpdate, onUpdate };
}
