/*
 * Gives a button for each dialog: some described on the spot, some that ask for the code of a
 * security token, and one for each entry of the catalogue. The last group is mapped from
 * modalCatalogue, so a new entry appears here without a change.
 */
import { images } from '@/assets/images/images';
import { modalCatalogue } from '@/navigation/dialogs/findDialog';
import type { DialogName } from '@/shared/dialogNames';
import { PopupModal, type PopupModalData } from '@/shared/overlays';
import { tokenCodeQuestions } from '@/state/actions/challenge/tokenCodeQuestions';
import { getUpdatesSuccess } from '@/state/actions/global/global';
import { useAppDispatch } from '@/state/hooks';
import { longText } from './longText';
import { Opener } from './Opener';
import { Sample } from './Sample';

const everything: PopupModalData = {
  header: longText,
  icon: images.digitalLoanIcon,
  body: `${longText}. `.repeat(20),
  yesButtonText: 'Contact Customer Care',
  noButtonText: 'Register Later',
  toastMessage: longText,
};

/**
 * The icon is set to undefined explicitly, since leaving it out would keep the one from the
 * spread.
 */
const pictureAndDisabled: PopupModalData = {
  ...everything,
  icon: undefined,
  body: 'A picture from the web stands at the top of the card.',
  imageUrl: 'favicon.ico',
  toastMessage: '',
  disablePrimaryButton: true,
};

/**
 * Used for both questions; the second adds an error message, as after a refused code.
 */
const tokenCode = {
  title: 'Transfer Verification',
  subtitle: 'Enter the code that your token shows.',
  submitText: 'Submit',
};

export function DialogsSection() {
  const dispatch = useAppDispatch();

  // The updates go into the store before the dialog is shown, so that one which reads them finds a
  // feature and a very long fix to list. This happens for each name in the catalogue, whether its
  // dialog needs them or not.
  function open(name: DialogName) {
    dispatch(getUpdatesSuccess({ changes: { feats: ['Quick Send'], bugFixes: [longText] } }));
    PopupModal.show(name);
  }

  // What ask returns is dropped with void, as nothing here uses the code that is entered.
  return (
    <>
      <Sample name="Made on the spot">
        <Opener text="Everything, very long" onPress={() => PopupModal.show(everything)} />
        <Opener text="A picture, disabled" onPress={() => PopupModal.show(pictureAndDisabled)} />
      </Sample>
      <Sample name="For the code of a security token">
        <Opener text="A first code" onPress={() => void tokenCodeQuestions.ask(tokenCode)} />
        <Opener
          text="After a wrong code"
          onPress={() => void tokenCodeQuestions.ask({ ...tokenCode, errorMessage: longText })}
        />
      </Sample>
      <Sample name="The catalogue">
        {modalCatalogue.map(({ name }) => (
          <Opener key={name} text={name} onPress={() => open(name)} />
        ))}
      </Sample>
    </>
  );
}
