/*
 * Shows the accordion twice: as categories that differ in height, loading and length of text, and
 * as steps with actions at their foot. The section holds the opened index of each and hands down
 * the setter with it, so the two samples open and close independently.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Accordion } from '@/components/accordion/Accordion';
import { text } from '@/shared/theme/theme';
import { longText } from './longText';
import { Sample } from './Sample';

const words = <Text style={text.body.primary.dark}>{`${longText}. `.repeat(8)}</Text>;

/**
 * The space inside each amount becomes a no-break space, so that a long line wraps around the
 * bullets and "JMD 403.72K" stays whole.
 */
const totals = ['JMD 403.72K', 'USD 17,000.64', 'CAD 12,500.00', 'EUR 99,000.10', 'GBP 45,210.99']
  .map(total => total.replace(' ', '\u00a0'))
  .join(' • ');

export function AccordionSection() {
  // -1 is the index of no item, so the categories start closed.
  const [category, setCategory] = useState(-1);
  // Index 1 is "Enter the code", the step after the completed one. Its own actions move the index
  // too: "Cancel" sets -1, which leaves no step open, and "Next" sets 2, which opens "Finish".
  const [step, setStep] = useState(1);

  return (
    <>
      <Sample name="As high as its body, 250 high, loading, very long">
        <Accordion
          accordionItems={[
            {
              title: 'Savings Accounts',
              titleSecondary: ' • 3',
              body: words,
              useContentHeight: true,
            },
            { title: 'Credit Cards', subtitle: totals, body: words, height: 250 },
            { title: 'Loans', loading: true, body: null, height: 150 },
            { title: longText, subtitle: longText, body: words },
          ]}
          openedCategoryIndex={category}
          setOpenedCategoryIndex={setCategory}
        />
      </Sample>
      <Sample name="Steps with actions">
        <Accordion
          showStepIcon
          accordionItems={[
            { title: 'Verify', subtitle: 'Done', isStepCompleted: true, body: words, height: 200 },
            {
              title: 'Enter the code',
              subtitle: 'From your e-mail',
              showSubtitleOnlyWhenOpened: true,
              height: 250,
              body: words,
              footerActions: {
                leftAction: { text: 'Cancel', onPress: () => setStep(-1) },
                rightAction: { text: 'Next', onPress: () => setStep(2) },
                animateFooterActions: true,
              },
            },
            {
              title: 'Finish',
              body: words,
              height: 250,
              footerActions: { rightAction: { text: 'Next', onPress() {}, isDisabled: true } },
            },
          ]}
          openedCategoryIndex={step}
          setOpenedCategoryIndex={setStep}
        />
      </Sample>
    </>
  );
}
