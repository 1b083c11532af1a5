import { images } from '@/assets/images/images';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { type ListType, listType, transactionTypes } from '@/shared/constants';
import type { MenuAction, MenuEntry } from '../MenuEntry';
import { ifAvailable } from '../menuActions';

const startTransfer: MenuAction = ({ actions, router }) => {
  logEvent('START_TRANSFER_MENU');
  router.push(sceneNames.ACCOUNT_SELECTOR);
  actions.setTransactionType(transactionTypes.transfer);
};

const addBeneficiary =
  (transferBeneficiaryType: ListType): MenuAction =>
  ({ actions, router }) => {
    actions.getBeneficiaryDetails();
    actions.clearBeneficiary();
    router.push(sceneNames.ADD_BENEFICIARY, { transferBeneficiaryType });
  };

const manageBeneficiaries: MenuAction = ({ actions, router }) => {
  actions.getParticipatingBanks();
  actions.getBeneficiaryDetails();
  actions.getOtherBeneficiaryDetails();
  actions.clearBeneficiary();
  router.push(sceneNames.MANAGE_BENEFICIARIES);
};

export const transfer: MenuEntry = {
  text: 'Transfer',
  icon: images.menuIcons.transferDark,
  description: 'Do your transfers and manage your beneficiaries.',
  searchQueries: ['send', 'money', 'collect', 'transferee', 'recipient', 'rtgs', 'ach'],
  subMenuItems: [
    {
      text: 'Make Transfer',
      onPress: ifAvailable(['transfers'], 'TransfersDisabled', startTransfer),
    },
    {
      text: 'Add ZAV Beneficiary',
      searchQueries: ['create'],
      onPress: ifAvailable(
        ['addBeneficiary'],
        'AddBeneficiaryDisabled',
        addBeneficiary(listType.beneficiary),
      ),
    },
    {
      text: 'Add Other Bank Beneficiary',
      searchQueries: ['create'],
      onPress: ifAvailable(
        ['addOtherBeneficiary'],
        'AddBeneficiaryDisabled',
        addBeneficiary(listType.otherBeneficiary),
      ),
    },
    {
      text: 'Edit/Delete Beneficiary',
      searchQueries: ['update', 'remove'],
      onPress: ifAvailable(
        [
          'deleteBeneficiaries',
          'editBeneficiaries',
          'deleteOtherBankBeneficiaries',
          'editOtherBankBeneficiaries',
        ],
        'EditDeleteBeneficiariesDisabled',
        manageBeneficiaries,
      ),
    },
  ],
};
