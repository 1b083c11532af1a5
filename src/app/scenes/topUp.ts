import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { AddMobileTopUpRecipient } from '@/screens/topUp/recipients/AddMobileTopUpRecipient';
import { EditMobileTopUpRecipient } from '@/screens/topUp/recipients/EditMobileTopUpRecipient';
import { ManageMobileTopUpRecipients } from '@/screens/topUp/recipients/ManageMobileTopUpRecipients';
import { MobileTopUp } from '@/screens/topUp/wizard/MobileTopUp';
import { ask } from './actions';

export const topUpScenes = {
  [sceneNames.ADD_MOBILE_TOP_UP_RECIPIENT]: {
    screen: () => AddMobileTopUpRecipient,
    title: 'ADD RECIPIENT',
    back: ask('CancelAddMobileTopUpRecipient'),
    close: ask('CancelAddMobileTopUpRecipient', 'Add_Top_Up_Recipient_Cancel_Btn'),
  },
  [sceneNames.MANAGE_MOBILE_TOP_UP_RECIPIENTS]: {
    screen: () => ManageMobileTopUpRecipients,
    title: 'EDIT/DELETE RECIPIENT',
    left: 'back',
  },
  [sceneNames.EDIT_MOBILE_TOP_UP_RECIPIENT]: {
    screen: () => EditMobileTopUpRecipient,
    title: 'EDIT RECIPIENT',
    left: 'back',
    back: ask('CancelEditMobileTopUpRecipient'),
    close: ask('CancelEditMobileTopUpRecipient', 'Edit_Top_Up_Recipient_Cancel_Btn'),
  },
  [sceneNames.MOBILE_TOP_UP]: {
    screen: () => MobileTopUp,
    title: 'PREPAID MOBILE TOP-UP',
    theme: 'dark',
    back: ask('CancelMobileTopUpModal'),
    close: ask('CancelMobileTopUpModal', 'Top_Up_Cancel_Btn'),
  },
} satisfies Scenes;
