import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

type Page = {
  readonly primaryTitle: string;
  readonly secondaryTitle: string;
  readonly url: string;
};

const closed = { isVisible: false, title: { primary: '', secondary: '' }, uri: '' };

/** The web page that is open over the app. */
export const webView = slice(closed, {
  [actionTypes.SHOW_WEB_VIEW]: (page: Page | null) => ({
    isVisible: true,
    title: { primary: page?.primaryTitle ?? '', secondary: page?.secondaryTitle ?? '' },
    uri: page?.url ?? '',
  }),
  [actionTypes.CLEAR_WEB_VIEW]: () => closed,
});
