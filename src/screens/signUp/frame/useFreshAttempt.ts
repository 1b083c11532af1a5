import type { PressHandler } from '@/components/buttons/useSinglePress';
import { PopupSnackbar } from '@/shared/overlays';
import { clearServerError } from '@/state/actions/global/global';
import { useAppDispatch } from '@/state/hooks';

/** A press that tries something: what went wrong with the attempt before is not told after this one. */
export function useFreshAttempt(onPress: PressHandler): PressHandler {
  const dispatch = useAppDispatch();
  return () => {
    PopupSnackbar.hide();
    dispatch(clearServerError());
    return onPress();
  };
}
