/*
 * Describes the menu entry for the customer's profile. One item opens a scene, and the other two
 * show a popup first, whose confirming button leads on.
 */
import { images } from '@/assets/images/images';
import { sceneNames } from '@/routing/sceneNames';
import { contactCustomerCare } from '@/shared/links/bank';
import { PopupModal } from '@/shared/overlays';
import type { MenuEntry } from '../MenuEntry';
import { ifAvailable } from '../menuActions';
import { requestProfileDeletion } from '../requestProfileDeletion';

/**
 * Nothing is switched here: the popup only explains, and its first button contacts Customer Care.
 */
const explainTokenSwitch = () =>
  PopupModal.show({
    header: 'Token Switch',
    body: 'For assistance with switching your token, contact Customer Care Center or visit the nearest branch.',
    yesButtonText: 'Contact Customer Care',
    yesButtonAction: contactCustomerCare,
    noButtonText: 'Dismiss',
  });

/**
 * The press on the item only asks. `requestProfileDeletion` is passed without being called, so it
 * runs on Continue; calling it here would start the request as soon as the popup opens.
 */
const offerProfileDeletion = () =>
  PopupModal.show({
    header: 'Delete Online Profile',
    body: 'You are about to request to have your online banking profile deleted. Once completed, your online banking credentials will no longer be valid.',
    yesButtonText: 'Continue',
    yesButtonAction: requestProfileDeletion,
    noButtonText: 'Cancel',
  });

/**
 * `switch token` is listed because the item itself is named the other way round, Token Switch.
 */
export const profile: MenuEntry = {
  text: 'Profile',
  icon: images.menuIcons.profileDark,
  description: 'Update your contact information and more.',
  searchQueries: ['profile', 'email', 'telephone', 'switch token'],
  subMenuItems: [
    {
      text: 'Update Email Address and Telephone Number',
      onPress: ifAvailable(['manageProfile'], 'ManageProfileDisabled', ({ router }) =>
        router.push(sceneNames.PROFILE_MANAGEMENT),
      ),
    },
    { text: 'Token Switch', onPress: explainTokenSwitch },
    { text: 'Delete Online Profile', onPress: offerProfileDeletion },
  ],
};
