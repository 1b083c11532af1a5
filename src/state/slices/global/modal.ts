import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** The dialog of the catalogue that is open, by its name; the empty name is none. */
export const modal = slice(
  { activeModal: '', activeModalProps: null as unknown },
  {
    [actionTypes.TOGGLE_ACTIVE_MODAL]: (activeModal: string, _, props: unknown) => ({
      activeModal,
      activeModalProps: props || null,
    }),
  },
);
