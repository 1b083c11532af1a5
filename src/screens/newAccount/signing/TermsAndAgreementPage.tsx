/*
 * Gathers the agreements, four consents and the signature, and sends the application. The first
 * two boxes reveal the rest: once both are checked, the lower section appears and the page scrolls
 * to it. Submit needs those two, the signature box, a customer who can sign and a connection; the
 * credit bureau's box is optional and its state is sent along. The page holds the state of the
 * boxes, so unchecking an upper one hides the lower section without clearing it.
 */
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { Checkbox } from '@/components/forms/Checkbox';
import { Separator } from '@/components/Separator';
import type { LongPageHandle } from '@/components/scrolling/LongPage';
import { logEvent } from '@/shared/analytics/analytics';
import { text } from '@/shared/theme/theme';
import { known } from '@/state/actions/load';
import { getUserProfile, getUserProfileInfo } from '@/state/actions/tools/getUserProfile';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import { AgreementCards } from '../agreements/AgreementCards';
import { agreementCatalogue } from '../agreements/agreementCatalogue';
import { NewAccountOpeningPage } from '../NewAccountOpeningPage';
import { selectCanSign } from '../selectSigner';
import { ElectronicSignature } from './ElectronicSignature';
import { submitApplication } from './submitApplication';

const { checkBoxText } = agreementCatalogue;

/** Step 4: the customer reads, agrees, signs and sends. */
export function TermsAndAgreementPage() {
  const dispatch = useAppDispatch();
  const canSign = useAppSelector(selectCanSign);
  const terms = useConsent('E_Fin_Facta');
  const sharing = useConsent('Info_Sharing');
  const creditBureau = useConsent('Credit_Bureau');
  const signature = useConsent('E_Signature');
  const hasAgreed = terms.isChecked && sharing.isChecked;
  const isOffline = useIsOffline();
  const page = useRef<LongPageHandle>(null);

  useEffect(() => {
    // The home asked for the name already, but its answer may have been lost.
    void dispatch(known(getUserProfile));
    // Asks for the tax number, without which `canSign` is false and the signature box stays
    // disabled.
    void dispatch(getUserProfileInfo());
  }, [dispatch]);

  // Towards the end of the page, but with large text not past the boxes that have just appeared.
  function showSigning({ nativeEvent }: LayoutChangeEvent) {
    // Called on layout and not on the press, since the section has no position until it is
    // rendered. A top of 900 scrolls to 885, which keeps 15 of space above the box.
    page.current?.scrollTo(nativeEvent.layout.y - 15);
  }

  return (
    <NewAccountOpeningPage
      nextButtonText="Submit"
      isNextButtonEnabled={!isOffline && hasAgreed && signature.isChecked && canSign}
      onSubmit={() => dispatch(submitApplication(creditBureau.isChecked))}
      ref={page}
    >
      <AgreementCards />
      <View style={styles.consents}>
        <Text style={styles.heading}>
          By checking these boxes below, you agree to the following:
        </Text>
        <Checkbox text={checkBoxText.efinancialAndFatcaText} {...terms} />
        <Checkbox text={checkBoxText.informationSharingConsentText} {...sharing} />
      </View>
      {hasAgreed && (
        <>
          {/* Leaves out the signature: it grows when its details come, and would move the page again. */}
          <View onLayout={showSigning}>
            <Checkbox text={checkBoxText.creditBureauText} {...creditBureau} />
          </View>
          <Separator marginTop={16} />
          <Checkbox
            text={checkBoxText.electronicSignatureText}
            isDisabled={!canSign}
            {...signature}
          />
          <ElectronicSignature />
        </>
      )}
    </NewAccountOpeningPage>
  );
}

/** A box whose every change is reported. */
function useConsent(name: string) {
  // The result is spread into a `Checkbox`, so its names must match that component's props.
  const [isChecked, setIsChecked] = useState(false);
  return {
    isChecked,
    onPress() {
      // Both lines see the value from before the press. An unchecked credit bureau box becomes
      // checked and logs Open_Account_Agree_Credit_Bureau_Yes; the next press logs the same with
      // No.
      setIsChecked(!isChecked);
      logEvent(`Open_Account_Agree_${name}_${isChecked ? 'No' : 'Yes'}`);
    },
  };
}

const styles = StyleSheet.create({
  consents: { gap: 15, paddingBottom: 15 },
  heading: { ...text.body.primary.dark, ...text.decoration.bold },
});
