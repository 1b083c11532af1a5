/*
 * Asks whether the customer has their RSA token and branches on the answer. "Yes" starts the
 * change in the app; "No" unfolds the steps for the website and swaps the footer button from
 * "Next" to "Visit Site". The answer and the unfolded steps are separate state, because the steps
 * appear on submitting and not on choosing. Exchange rates are requested on mounting if the store
 * has none.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { Accordion } from '@/components/accordion/Accordion';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import { PAGE_MARGIN, spacing } from '@/shared/theme/theme';
import { getFxRates } from '@/state/actions/tools/getFxRates';
import { showWebLink } from '@/state/actions/webView/webView';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SignUpGround } from '../frame/SignUpGround';
import { changeHeldToken } from './changeToken';
import { NextStepsList } from './NextStepsList';
import { selectNextSteps } from './nextSteps';

type Answer = 'Yes' | 'No';

/** Begins the change of a token: in the app for those who have theirs, on the website for others. */
export function TokenManagement() {
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const nextSteps = useAppSelector(selectNextSteps);
  const [hasRsa, setHasRsa] = useState<Answer>();
  const [showNextSteps, setShowNextSteps] = useState(false);
  useFxRates();

  const choice = (answer: Answer) => ({
    text: answer,
    onChange() {
      // A new answer folds the steps away, while pressing the same one again leaves them open.
      // After "No", "Next" and then "Yes", the footer is back at "Next", so "Visit Site" never
      // stands beside "Yes".
      if (answer !== hasRsa) setShowNextSteps(false);
      setHasRsa(answer);
    },
  });

  // The promise of the change is awaited, so the wrapped handler settles when the change does and
  // not at once.
  const submit = useSinglePress(async () => {
    if (!hasRsa) return;
    logEvent(`Token_Management_Has_RSA_${hasRsa}`);
    if (hasRsa === 'Yes') await dispatch(changeHeldToken());
    else setShowNextSteps(true);
  });

  function visitSite() {
    logEvent('Token_Management_Visit_Site');
    dispatch(showWebLink(webLinks.signIn));
  }

  // The accordion's single item. It stays open, since the opened index is fixed at 0 and the
  // setter does nothing.
  const item = {
    title: 'Change My RSA Token',
    subtitle: 'Switch to a new hard or soft token.',
    useContentHeight: true,
    body: (
      <>
        <CustomRadioButton
          labelText="Do you have your RSA token?"
          leftButton={choice('Yes')}
          rightButton={choice('No')}
          value={hasRsa}
        />
        {showNextSteps && <NextStepsList {...nextSteps} />}
      </>
    ),
    footerActions: {
      rightAction: showNextSteps
        ? { text: 'Visit Site', onPress: visitSite }
        : { text: 'Next', onPress: submit, isDisabled: !hasRsa },
    },
  };

  return (
    <SignUpGround>
      <ScrollView
        ref={page}
        onContentSizeChange={() => {
          // The steps have their height only after layout, so scrolling waits for the new content
          // size. Unfolding anything else leaves the page where it is.
          if (showNextSteps) page.current?.scrollToEnd();
        }}
        contentContainerStyle={styles.page}
      >
        <images.rsaTokenSwitch width="85%" style={styles.picture} />
        <Accordion
          accordionItems={[item]}
          openedCategoryIndex={0}
          setOpenedCategoryIndex={() => {}}
          showArrowIcon={false}
          disableNestedScroll
        />
      </ScrollView>
    </SignUpGround>
  );
}

/** Balances in other currencies can't be counted without them. */
function useFxRates() {
  const dispatch = useAppDispatch();
  const hasRates = useAppSelector(state => state.currencyConversion.rates.length > 0);
  // Reads hasRates as it stands on mounting; rates that arrive or vanish later don't start another
  // request.
  const load = useEffectEvent(() => {
    if (!hasRates) dispatch(getFxRates());
  });
  useEffect(() => load(), []);
}

const styles = StyleSheet.create({
  page: { padding: PAGE_MARGIN },
  picture: { alignSelf: 'center', marginBottom: spacing.large },
});
