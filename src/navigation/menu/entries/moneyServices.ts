/*
 * Builds the entry for loans and calculators in two forms, one for each side of the login. Both
 * share their texts and most items, so a change to the shared parts shows up in both.
 */
import { images } from '@/assets/images/images';
import { sceneNames } from '@/routing/sceneNames';
import { webLinks } from '@/shared/links/webLinks';
import type { MenuAction, MenuEntry, SubMenuItem } from '../MenuEntry';
import { openInApp, openLink } from '../menuActions';
import { openLoanPopup } from '../openLoanPopup';
import { isWithoutWallet, openWallet } from '../wallet';

/**
 * The same scene as the Currency Calculator, which passes no index.
 */
export const openAbmLocator: MenuAction = ({ router }) =>
  router.push(sceneNames.PRE_LOGIN_FEATURES, { initialIndex: 1 });

/**
 * Both forms have the same `text`, so keys built from it are the same before and after the login.
 */
const entry = {
  text: 'Money Services',
  icon: images.menuIcons.moneyServicesDark,
  description: 'Loans, currency converter, and calculators.',
  searchQueries: ['atm', 'find', 'exchange', 'house', 'vehicle'],
};

const loan: SubMenuItem = { text: 'Apply For A Loan Online', onPress: openLoanPopup };

const calculators: readonly SubMenuItem[] = [
  {
    text: 'Currency Calculator',
    searchQueries: ['fx', 'fx converter', 'foreign exchange', 'buy', 'sell'],
    onPress: ({ router }) => router.push(sceneNames.PRE_LOGIN_FEATURES),
  },
  { text: 'Car Loan Calculator', onPress: openLink(webLinks.loanCalculator) },
  { text: 'Pension Calculator', onPress: openInApp(webLinks.pensionCalculator) },
  { text: 'Mortgage Calculator', onPress: openLink(webLinks.mortgageCalculator) },
];

/**
 * The spread puts the calculators between the locator and the wallet. `isWithoutWallet` decides
 * from the state whether the last item is hidden.
 */
export const moneyServices: MenuEntry = {
  ...entry,
  subMenuItems: [
    loan,
    { text: 'ABM Locator', onPress: openAbmLocator },
    ...calculators,
    { text: 'Tavix', hidden: isWithoutWallet, onPress: openWallet },
  ],
};

/**
 * Leaves out the ABM Locator and the wallet item.
 */
export const moneyServicesBeforeLogin: MenuEntry = {
  ...entry,
  subMenuItems: [loan, ...calculators],
};
