import type { FeatureName } from '@/shared/appFeatures';
import type { DialogName } from '@/shared/dialogNames';
import type { WebLink } from '@/shared/links/webLinks';
import { requireFeature } from '@/state/actions/configuration/features';
import type { MenuAction } from './MenuEntry';

/** Acts while the bank has any of these features switched on; else the named dialog says why not. */
export const ifAvailable =
  (features: readonly FeatureName[], notice: DialogName, action: MenuAction): MenuAction =>
  async tools => {
    if (await tools.dispatch(requireFeature(features, notice))) await action(tools);
  };

/** Opens a page as each system's customers are used to. */
export const openLink =
  (link: WebLink): MenuAction =>
  ({ actions }) =>
    actions.onHyperlinkPress(link);

/** Opens a page in the app on every system. */
export const openInApp =
  (link: WebLink): MenuAction =>
  ({ actions }) =>
    actions.showWebLink(link);
