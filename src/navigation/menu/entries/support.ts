import { images } from '@/assets/images/images';
import { sceneNames } from '@/routing/sceneNames';
import { contactCustomerCare } from '@/shared/links/bank';
import { webLinks } from '@/shared/links/webLinks';
import { openLiveChat } from '@/state/actions/liveChat/openLiveChat';
import type { MenuEntry, SubMenuItem } from '../MenuEntry';
import { openInApp, openLink } from '../menuActions';
import { reportIssue } from '../reportIssue';

const entry = {
  text: 'Support',
  icon: images.menuIcons.supportDark,
  description: 'Get help, FAQs, and customer care.',
};

const faq: SubMenuItem = {
  text: 'FAQ',
  onPress: ({ router }) => router.push(sceneNames.FAQS),
};

export const support: MenuEntry = {
  ...entry,
  searchQueries: ['help', 'question', 'aid', 'call', 'book', 'appointment'],
  isNew: true,
  subMenuItems: [
    {
      text: 'Customer Care Live Chat',
      onPress: ({ dispatch }) => dispatch(openLiveChat('Live_Chat_Init_From_Drawer_Menu')),
    },
    { text: 'Message Centre', onPress: reportIssue },
    {
      text: 'Branch Visit',
      searchQueries: ['appointment'],
      isNew: true,
      onPress: openLink(webLinks.scheduleBranchAppointment),
    },
    faq,
    { text: 'Contact Customer Care', onPress: contactCustomerCare },
  ],
};

export const supportBeforeLogin: MenuEntry = {
  ...entry,
  subMenuItems: [faq, { text: 'Feedback', onPress: openInApp(webLinks.otherChannelFeeback) }],
};
