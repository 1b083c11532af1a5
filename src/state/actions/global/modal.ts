import type { DialogName } from '@/shared/dialogNames';
import type { Action } from '../../action';
import { actionTypes } from '../../actionTypes';

/** Shows a dialog of the catalogue by its name; the empty name closes it. */
export function toggleActiveModal(name: DialogName | '', props?: unknown): Action {
  return { type: actionTypes.TOGGLE_ACTIVE_MODAL, payload: name, props };
}
