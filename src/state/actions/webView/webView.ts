import { opening } from '@/platform/otherApps/opening';
import { platformOS } from '@/platform/platformOS';
import type { WebLink } from '@/shared/links/webLinks';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

const showWebView = (primaryTitle: string, secondaryTitle: string, url: string) => ({
  type: actionTypes.SHOW_WEB_VIEW,
  payload: { primaryTitle, secondaryTitle, url },
});
export const clearWebView = creator(actionTypes.CLEAR_WEB_VIEW);

/** Opens a page in the app on every system. */
export const showWebLink = ({ primaryTitle, secondaryTitle, link }: WebLink) =>
  showWebView(primaryTitle, secondaryTitle, link);

/** Opens a page as each system's customers are used to: iOS in the app, Android in the browser. */
export const onHyperlinkPress =
  ({ primaryTitle, secondaryTitle, link }: Pick<WebLink, 'link'> & Partial<WebLink>): Thunk =>
  dispatch => {
    if (platformOS === 'android') {
      void opening.address(link);
    } else {
      dispatch(
        showWebView(
          primaryTitle || 'Zavora Bank',
          secondaryTitle || 'Access Your Account Online',
          link,
        ),
      );
    }
  };
