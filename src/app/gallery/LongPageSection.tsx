import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { LongPage } from '@/components/scrolling/LongPage';
import { text } from '@/shared/theme/theme';
import { longText } from './longText';

export function LongPageSection() {
  const [isLong, setIsLong] = useState(true);
  return (
    <LongPage
      footer={
        <NextPageButton text={isLong ? 'Shorter' : 'Longer'} onSubmit={() => setIsLong(!isLong)} />
      }
    >
      <Text style={styles.words}>{`${longText}. `.repeat(isLong ? 40 : 2)}</Text>
    </LongPage>
  );
}

const styles = StyleSheet.create({ words: { ...text.body.primary.dark, padding: 20 } });
