import { useState } from 'react';
import { logEvent } from '@/shared/analytics/analytics';
import { endSession } from '@/state/actions/session/logout';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Carousel } from '../frame/Carousel';
import { SignUpConfig } from '../signUpConfig';

/** The end of every token's set-up: a word of advice, and on to the login. */
export function SecuritySetupCongratulations() {
  const dispatch = useAppDispatch();
  const heldType = useAppSelector(state => state.securitySetup.token?.tokenType);
  // Chosen once, so that a late answer doesn't change the button under the finger.
  const [slides] = useState(() =>
    SignUpConfig.SetupCompleteCongrats.filter(
      ({ tokenType }) => !tokenType || tokenType === heldType,
    ),
  );
  const [currentSlideIndex, updateSlideIndex] = useState(0);
  const isLast = currentSlideIndex === slides.length - 1;

  function onButtonPress() {
    logEvent(`Sign_Up_Congratulations_Next_${currentSlideIndex + 1}_Pressed`);
    if (isLast) dispatch(endSession());
    else updateSlideIndex(currentSlideIndex + 1);
  }

  return (
    <Carousel
      content={slides}
      currentSlideIndex={currentSlideIndex}
      updateSlideIndex={updateSlideIndex}
      scrollEnabled={false}
      buttonText={isLast ? 'LOGIN' : 'NEXT'}
      onButtonPress={onButtonPress}
    />
  );
}
