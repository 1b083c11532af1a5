import { images } from '@/assets/images/images';
import { PopupModal } from '@/shared/overlays';
import { LoanOptions } from './LoanOptions';

export const openLoanPopup = () =>
  PopupModal.show({
    icon: images.digitalLoanIcon,
    header: 'Select The Loan For You',
    body: <LoanOptions />,
    yesButtonText: 'DISMISS',
  });
