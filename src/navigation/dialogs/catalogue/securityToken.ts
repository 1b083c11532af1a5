import { images } from '@/assets/images/images';
import { platformOS } from '@/platform/platformOS';
import { sceneNames } from '@/routing/sceneNames';
import type { DialogName } from '@/shared/dialogNames';
import { openRSATokenApp } from '@/shared/links/rsaApp';
import { endLeftSession } from '@/state/actions/auth/endLeftSession';
import { resumeSecuritySetUp, setRsaPin } from '@/state/actions/signUp/securitySetup';
import type { CatalogueEntry } from '../CatalogueEntry';

const setUpToken = (
  name: DialogName,
  yesButtonAction: CatalogueEntry['yesButtonAction'],
): CatalogueEntry => ({
  name,
  header: 'Security Setup',
  body: 'We noticed that you didn’t finish your security setup. Let’s setup your security token so you can start using the ZAV mobile app.',
  yesButtonText: 'Setup Token',
  yesButtonAction,
  noButtonText: 'Dismiss',
  noButtonAction: ({ dispatch }) => void dispatch(endLeftSession()),
});

/** Getting a security token, and keeping it in order. */
export const securityToken: readonly CatalogueEntry[] = [
  {
    name: 'RsaTokenPinNotSet',
    header: 'RSA Token Manager',
    body: 'Required updates will be done to your token to avoid disruptions.',
    yesButtonText: 'Okay',
    yesButtonAction: async ({ dispatch, router }) => {
      const outcome = await dispatch(setRsaPin());
      if (outcome.ok) router.reset(sceneNames.SIGN_UP_CONGRATULATIONS);
      else await dispatch(endLeftSession());
    },
    noButtonAction: ({ dispatch }) => void dispatch(endLeftSession()),
  },
  setUpToken('StartSecuritySetUp', ({ router }) =>
    router.push(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE),
  ),
  setUpToken('ResumeSecuritySetUp', ({ dispatch }) => dispatch(resumeSecuritySetUp())),
  {
    name: 'AssignHardTokenDuplicate',
    header: 'Security Token Already Assigned',
    body: 'Your hard token has already been assigned, please submit a different serial number.',
    yesButtonText: 'OKAY',
  },
  {
    name: 'RequestHardTokenSuccess',
    icon: images.rsaHardTokenWhite,
    header: 'Security Token (Hard)',
    body: [
      'Your request for a Security Token has been submitted. You can collect it at ',
      { bold: 'any ZAV Branch after an hour. ' },
      'You will need this to complete the Sign Up process.',
    ],
    yesButtonText: 'OKAY',
  },
  {
    name: 'RequestHardTokenDuplicate',
    icon: images.rsaHardTokenWhite,
    header: 'Security Token (Hard) Request Already Submitted',
    body: [
      'Your request for a Security Token has been already submitted. Please collect your token at ',
      { bold: 'any ZAV Branch.' },
    ],
    yesButtonText: 'OKAY',
  },
  {
    name: 'DownloadRSAAppInStore',
    icon: images.rsaTokenWhite,
    header: 'Security Token (Soft)',
    body: `Please note that this action will open the ${platformOS === 'ios' ? 'AppStore' : 'Playstore'}. Are you sure you want to open it?`,
    yesButtonText: 'Open App',
    yesButtonAction: () => void openRSATokenApp(),
    noButtonText: 'Dismiss',
  },
];
