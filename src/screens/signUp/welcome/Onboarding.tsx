/*
 * Shows the introductory slides and leads on to the sign-up requirements. The index of the slide
 * lives here and is shared with the Carousel, which can change it too; the button moves it on by
 * one until the last slide, where it opens the next scene instead.
 */
import { useState } from 'react';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { Carousel } from '../frame/Carousel';
import { SignUpConfig } from '../signUpConfig';

const slides = SignUpConfig.OnboardingSetup;
const inactivityTimeLimit = 3000;

/** What the app can do, in slides that turn by themselves until the customer takes over. */
export function Onboarding() {
  const [currentSlideIndex, updateSlideIndex] = useState(0);
  // Goes from false to true and never back, so one press stops the timed turning for as long as
  // this screen is mounted.
  const [wasButtonPressed, setWasButtonPressed] = useState(false);
  const isLast = currentSlideIndex === slides.length - 1;

  function onButtonPress() {
    // Counted from 1 and taken before the index moves: a press on the first slide logs
    // Sign_Up_Onboarding_Next_1_Pressed.
    logEvent(`Sign_Up_Onboarding_Next_${currentSlideIndex + 1}_Pressed`);
    setWasButtonPressed(true);
    if (isLast) router.push(sceneNames.SIGN_UP_REQUIREMENTS);
    else updateSlideIndex(currentSlideIndex + 1);
  }

  return (
    <Carousel
      content={slides}
      currentSlideIndex={currentSlideIndex}
      updateSlideIndex={updateSlideIndex}
      turnsEvery={wasButtonPressed ? undefined : inactivityTimeLimit}
      buttonText={isLast ? "LET'S BEGIN" : 'NEXT'}
      onButtonPress={onButtonPress}
    />
  );
}
