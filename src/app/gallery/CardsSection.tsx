/*
 * Shows account cards as choices, with long texts, with block switches, as lists that unfold and
 * in the dark theme. What is chosen, expanded or blocked is held here; the cards get it as props
 * and report presses through callbacks. The same few values are spread into several cards, and a
 * prop written after the spread replaces the one from it.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import type { CardListItem } from '@/components/accountCard/CardListItem';
import { text } from '@/shared/theme/theme';
import { longText } from './longText';
import { Sample } from './Sample';

const savings = {
  topLeft: 'SAVINGS',
  topRight: 'Account Balance',
  bottomLeft: '404815162342',
  bottomRight: 'JMD 12,500.00',
};

/**
 * One row for each kind of value: an amount with its currency, a date, an amount that is missing
 * and a very long text. The order counts, as some samples take just the first two or three.
 */
const rows: readonly CardListItem[] = [
  { label: 'Current Balance', value: 12_500, currency: 'JMD' },
  { label: 'Payment Due Date', value: '2026-01-05' },
  { label: 'Minimum Payment Due', value: null, currency: 'JMD' },
  { label: longText, value: longText },
];

export function CardsSection() {
  // Holds a name from the list of choices, so one card is selected from the start, and pressing it
  // again leaves it selected.
  const [chosen, setChosen] = useState('SAVINGS');
  // One name instead of a flag for each card, so at most one is open: expanding POWER while WATER
  // is open replaces the name, and WATER gets isExpanded as false. Folding sets undefined, which
  // matches neither.
  const [expanded, setExpanded] = useState<string>();
  const [isBlocked, setIsBlocked] = useState(false);
  // Shared by the credit card and both debit cards, so blocking one of them shows on all three.
  const blockSwitch = { isBlocked, onPress: () => setIsBlocked(!isBlocked) };
  const debitCard = { ...blockSwitch, cardType: 'VISA', cardNumber: '4048151623425518' };

  return (
    <>
      <Sample name="To choose from">
        {['SAVINGS', 'CHEQUING'].map(name => (
          <Card
            key={name}
            {...savings}
            topLeft={name}
            isSelected={name === chosen}
            onPress={() => setChosen(name)}
            fullPress
          />
        ))}
      </Sample>
      <Sample name="With a button, very long">
        <Card
          topLeft={longText}
          topRight={longText}
          bottomLeft="404815162342"
          bottomRight="JMD 1,234,567,890.12"
          cardButton={{ text: 'ACCOUNT DETAILS', onPress() {} }}
        />
      </Sample>
      <Sample name="A credit card, with more rows">
        <Card {...savings} topLeft="CREDIT" listData={rows} creditCardBlockSwitch={blockSwitch} />
      </Sample>
      <Sample name="A debit card, also restricted">
        <Card
          {...savings}
          listData={rows.slice(0, 2)}
          debitCardBlockSwitch={{ ...debitCard, isDisabled: false }}
        />
        <Card
          {...savings}
          listData={rows.slice(0, 2)}
          debitCardBlockSwitch={{ ...debitCard, isDisabled: true }}
        />
      </Sample>
      <Sample name="One open at a time">
        {['WATER', 'POWER'].map(name => (
          <Card
            key={name}
            topLeft={name}
            listData={rows.slice(0, 3)}
            listDataExpandAtCount={1}
            isExpanded={name === expanded}
            onListExpand={isExpanded => setExpanded(isExpanded ? name : undefined)}
          />
        ))}
      </Sample>
      <Sample name="Dark">
        <Card theme="dark" topCenter={<Text style={text.body.primary.light}>No accounts</Text>} />
      </Sample>
    </>
  );
}
