import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

export const cancelTransfer = creator(actionTypes.TRANSFER_CANCELLED);

/** Asks whether the bank works on a day (yyyy-MM-dd), and on which day it does next. */
export const getNextBusinessDate = request(actionTypes.GetNextBusinessDate, (api, day: string) =>
  api.getNextBusinessDate(day),
);
