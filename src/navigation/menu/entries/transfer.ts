import { images } from '../../../assets/images/images';
import { logEvent } from '../../../shared/analytics';
import { appFeatures } from '../../../shared/appFeatures';
import {
  destinationType,
  type ListType,
  listType,
  transactionTypes,
} from '../../../shared/constants';
import { getBeneficiaryDetails } from '../../../state/actions/accounts/getBeneficiaryDetails';
import { setTransactionType } from '../../../state/actions/global/global';
import { clearBeneficiary } from '../../../state/actions/transfers/clearBeneficiary';
import { getOtherBeneficiaryDetails } from '../../../state/actions/transfers/getOtherBeneficiaryDetails';
import { getParticipatingBanks } from '../../../state/actions/transfers/getParticipatingBanks';
import { sceneNames } from '../../sceneNames';
import type { MenuAction, MenuEntry } from '../MenuEntry';
import { ifAvailable } from '../menuActions';

const startTransfer: MenuAction = ({ dispatch, router }) => {
  logEvent('START_TRANSFER_MENU');
  router.push(sceneNames.ACCOUNT_SELECTOR, {
    selectionType: 'source',
    listType: listType.account,
    destinationType: destinationType.INTERNAL_OWN,
    isBillPayment: false,
  });
  dispatch(setTransactionType(transactionTypes.transfer));
};

const addBeneficiary =
  (transferBeneficiaryType: ListType): MenuAction =>
  ({ dispatch, router }) => {
    dispatch(getBeneficiaryDetails());
    dispatch(clearBeneficiary());
    router.push(sceneNames.ADD_BENEFICIARY, { transferBeneficiaryType });
  };

const manageBeneficiaries: MenuAction = ({ dispatch, router }) => {
  dispatch(getParticipatingBanks());
  dispatch(getBeneficiaryDetails());
  dispatch(getOtherBeneficiaryDetails());
  dispatch(clearBeneficiary());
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
      onPress: ifAvailable([appFeatures.transfers], 'TransfersDisabled', startTransfer),
    },
    {
      text: 'Add ZAV Beneficiary',
      searchQueries: ['create'],
      onPress: ifAvailable(
        [appFeatures.addBeneficiary],
        'AddBeneficiaryDisabled',
        addBeneficiary(listType.beneficiary),
      ),
    },
    {
      text: 'Add Other Bank Beneficiary',
      searchQueries: ['create'],
      onPress: ifAvailable(
        [appFeatures.addOtherBeneficiary],
        'AddBeneficiaryDisabled',
        addBeneficiary(listType.otherBeneficiary),
      ),
    },
    {
      text: 'Edit/Delete Beneficiary',
      searchQueries: ['update', 'remove'],
      onPress: ifAvailable(
        [
          appFeatures.deleteBeneficiaries,
          appFeatures.editBeneficiaries,
          appFeatures.deleteOtherBankBeneficiaries,
          appFeatures.editOtherBankBeneficiaries,
        ],
        'EditDeleteBeneficiariesDisabled',
        manageBeneficiaries,
      ),
    },
  ],
};
