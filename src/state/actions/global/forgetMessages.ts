import { PopupSnackbar } from '@/shared/overlays';
import { selectDismissals } from '../../selectors/errors';
import type { Thunk } from '../../thunk';

/** What was told of something earlier would be taken for the outcome of what begins now. */
export const forgetMessages = (): Thunk => (dispatch, getState) => {
  PopupSnackbar.hide();
  for (const dismissal of selectDismissals(getState())) dispatch(dismissal);
};
