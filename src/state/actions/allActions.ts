import { bindActionCreators } from '@reduxjs/toolkit';
import type { AppDispatch, Thunk } from '../thunk';
import {
  clearBeneficiary,
  getBeneficiaryDetails,
  getOtherBeneficiaryDetails,
  getParticipatingBanks,
} from './beneficiaries/beneficiaries';
import { serverError, setTransactionType } from './global/global';
import { toggleActiveModal } from './global/modal';
import { onHyperlinkPress, showWebLink } from './webView/webView';

/** What the entries of the menus dispatch. Screens import their actions themselves. */
const allActions = {
  clearBeneficiary,
  getBeneficiaryDetails,
  getOtherBeneficiaryDetails,
  getParticipatingBanks,
  onHyperlinkPress,
  serverError,
  setTransactionType,
  showWebLink,
  toggleActiveModal,
};

type Answer<Dispatched> = Dispatched extends Thunk<infer Result> ? Result : Dispatched;

/** Calling one creates its action, dispatches it, and returns what the dispatch returns. */
export type Actions = {
  readonly [Name in keyof typeof allActions]: (typeof allActions)[Name] extends (
    ...values: infer Values
  ) => infer Dispatched
    ? (...values: Values) => Answer<Dispatched>
    : never;
};

export const getAllActions = (dispatch: AppDispatch): Actions =>
  bindActionCreators<typeof allActions, Actions>(allActions, dispatch);
