import { images } from '@/assets/images/images';
import { webLinks } from '@/shared/links/webLinks';
import { moneyServicesBeforeLogin, openAbmLocator } from './entries/moneyServices';
import { supportBeforeLogin } from './entries/support';
import type { MenuEntry } from './MenuEntry';
import { openInApp, openLink } from './menuActions';

export const loginMenu: readonly MenuEntry[] = [
  {
    text: 'ABM Locator',
    icon: images.menuIcons.abmLocatorDark,
    description: 'Find the nearest ATMs quickly and easily.',
    onPress: openAbmLocator,
  },
  {
    text: 'Branch Visit',
    icon: images.menuIcons.calendarDark,
    description: 'Schedule an appointment at your preferred location.',
    searchQueries: ['book', 'appointment'],
    isNew: true,
    onPress: openLink(webLinks.scheduleBranchAppointment),
  },
  moneyServicesBeforeLogin,
  supportBeforeLogin,
  {
    text: 'Brindel',
    icon: images.menuIcons.brindelDark,
    description: 'Submit service requests and complaints.',
    searchQueries: ['service request', 'complaints'],
    isNew: true,
    onPress: openLink(webLinks.brindel),
  },
  {
    text: 'Legal & Security',
    icon: images.menuIcons.policies,
    description: 'Review privacy policy and terms of use.',
    subMenuItems: [
      { text: 'Privacy Policy', onPress: openInApp(webLinks.privacyPolicy) },
      { text: 'Terms Of Use', onPress: openInApp(webLinks.termsOfUse) },
    ],
  },
];
