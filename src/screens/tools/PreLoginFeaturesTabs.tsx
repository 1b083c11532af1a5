/*
 * Puts the currency converter and the ABM locator side by side as tabs, opening on the one the
 * caller asked for. Choosing the locator also puts the keyboard away and asks for the location.
 */
import { useEffect, useState } from 'react';
import { Container } from '@/components/Container';
import { Tabs } from '@/components/Tabs';
import { usePassedProps } from '@/navigation/sceneContext';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { sceneNames } from '@/routing/sceneNames';
import { useAppDispatch } from '@/state/hooks';
import { CurrencyConverterPage } from './converter/CurrencyConverterPage';
import { ATMMap } from './locator/ATMMap';
import { askForLocation } from './locator/askForLocation';

/**
 * Must match the position of the locator in the tabs array below.
 */
const locatorIndex = 1;

/** The tools that need no login. */
export function PreLoginFeaturesTabs() {
  const dispatch = useAppDispatch();
  // Opened without props, the screen starts on the converter. The value only seeds the state;
  // later changes to it move no tab.
  const { initialIndex = 0 } = usePassedProps(sceneNames.PRE_LOGIN_FEATURES) ?? {};
  const [index, setIndex] = useState(initialIndex);
  const isLocating = index === locatorIndex;

  // Also runs on mount when the locator is the first tab shown, and again on each return to it.
  useEffect(() => {
    if (!isLocating) return;
    dismissKeyboard();
    void dispatch(askForLocation());
  }, [isLocating, dispatch]);

  const tabs = [
    { key: 'first', title: 'Currency Converter', content: <CurrencyConverterPage /> },
    { key: 'second', title: 'ABM Locator', content: <ATMMap isSelected={isLocating} /> },
  ];

  return (
    <Container>
      {/* A swipe belongs to the map. */}
      <Tabs tabs={tabs} index={index} onIndexChange={setIndex} swipeEnabled={false} />
    </Container>
  );
}
