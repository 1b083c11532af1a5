/*
 * Describes the menu entry for accounts and cards as plain data, with the action of each item.
 * Most items open a web link, and the statements are a scene of the app behind `ifAvailable`.
 */
import { images } from '@/assets/images/images';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import type { MenuAction, MenuEntry } from '../MenuEntry';
import { ifAvailable, openLink } from '../menuActions';

/**
 * `openLink` only makes an action, so it has to be called a second time with the tools. The other
 * links need no log entry here and pass the made action on directly.
 */
const activateCard: MenuAction = tools => {
  openLink(webLinks.activateCard)(tools);
  logEvent('Activate_Credit_Card_Link_Tapped');
};

export const manageAccounts: MenuEntry = {
  text: 'Manage Accounts',
  icon: images.menuIcons.manageAccountsDark,
  description: 'View statements, manage cards and settings.',
  searchQueries: ['block', 'email', 'number', 'update'],
  subMenuItems: [
    { text: 'Manage My Cards', onPress: openLink(webLinks.manageCreditCard) },
    { text: 'Activate New Debit/Credit Card', onPress: activateCard },
    {
      text: 'View Statements',
      onPress: ifAvailable(
        ['viewBankAccountStatements', 'viewCreditCardStatements'],
        'ViewStatementsDisabled',
        ({ router }) => router.push(sceneNames.STATEMENTS_ACCOUNT_LIST),
      ),
    },
    {
      text: 'Brindel',
      searchQueries: ['service request', 'complaints'],
      isNew: true,
      onPress: openLink(webLinks.brindel),
    },
  ],
};
