import { formatOffers } from '../../../shared/offers';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

export const getOffers = request(actionTypes.GetOffers, async api =>
  formatOffers(await api.getOffers()),
);
