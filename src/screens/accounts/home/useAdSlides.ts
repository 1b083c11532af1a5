import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { isAppInstalled } from '../../../shared/otherApps';
import type { AppState } from '../../../state/rootReducer';
import { type Ad, creditCardAds, investmentAds, shuffle } from './ads';

type Slides = { readonly creditCards: readonly Ad[]; readonly investments: readonly Ad[] };

/** The ads of both carousels, in an order of their own each time the home screen opens. */
export function useAdSlides(): Slides {
  const { getState } = useStore<AppState>();
  const [slides, setSlides] = useState<Slides>({ creditCards: [], investments: [] });

  useEffect(() => {
    void isAppInstalled('kesmer').then(isKesmerInstalled => {
      const offerTypes = getState().offers.offers.map(({ offerType }) => offerType);
      setSlides({
        creditCards: shuffle(creditCardAds(offerTypes)),
        investments: shuffle(investmentAds(isKesmerInstalled)),
      });
    });
  }, [getState]);

  return slides;
}
