import { images } from '@/assets/images/images';
import { platformOS } from '@/platform/platformOS';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { transactionTypes } from '@/shared/constants';
import type { MenuAction, MenuEntry } from '../MenuEntry';
import { ifAvailable } from '../menuActions';

const sendTopUp: MenuAction = ({ actions, router }) => {
  router.push(sceneNames.MOBILE_TOP_UP);
  logEvent(`Top_Up_Started_From_Nav_Menu_${platformOS}`);
  actions.setTransactionType(transactionTypes.mobileTopUp);
};

const addRecipient: MenuAction = ({ router }) => {
  router.push(sceneNames.ADD_MOBILE_TOP_UP_RECIPIENT);
  logEvent('Add_Top_Up_Recipient_From_Nav_Menu');
};

const manageRecipients: MenuAction = ({ router }) => {
  router.push(sceneNames.MANAGE_MOBILE_TOP_UP_RECIPIENTS);
  logEvent('Manage_Top_Up_Recipients_From_Nav_Menu');
};

export const topUp: MenuEntry = {
  text: 'Top-Up',
  icon: images.menuIcons.mobileTopUpDark,
  description: 'Buy credit for your phone or send to others.',
  searchQueries: ['credit', 'phone', 'card', 'topup', 'top up', 'phonecard', 'digicel', 'flow'],
  subMenuItems: [
    {
      text: 'Send Top-Up',
      onPress: ifAvailable(['submitMobileTopUp'], 'MobileTopUpDisabled', sendTopUp),
    },
    {
      text: 'Add Recipient',
      searchQueries: ['create'],
      // A recipient is also a payee, so both features are needed.
      onPress: ifAvailable(
        ['addMobileTopUpRecipient'],
        'AddRecipientDisabled',
        ifAvailable(['addPayee'], 'AddRecipientDisabled', addRecipient),
      ),
    },
    {
      text: 'Edit/Delete Recipients',
      searchQueries: ['update', 'remove'],
      onPress: ifAvailable(
        ['editMobileTopUpRecipient', 'deleteMobileTopUpRecipient'],
        'ManageRecipientDisabled',
        manageRecipients,
      ),
    },
  ],
};
