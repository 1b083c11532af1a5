import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { ScrollAwareScrollView } from '@/components/scrolling/ScrollAwareScrollView';
import type { FaqCategory } from '@/shared/types/tools';
import { FAQ } from './FAQ';

type Props = {
  readonly faqs: FaqCategory['faqs'];
  readonly height: number;
  readonly selectedQuestion: number | null;
  readonly selectQuestion: (index: number | null) => void;
};

/** The questions of a category. They scroll within its card, and fade at its foot while more lies below. */
export function Questions({ faqs, height, selectedQuestion, selectQuestion }: Props) {
  const list = useRef<ScrollView>(null);
  const [hasMore, setHasMore] = useState(false);

  // Else the answer to a question at the card's foot would open out of sight.
  function moveToTop(y: number) {
    list.current?.scrollTo({ y });
    list.current?.flashScrollIndicators();
  }

  return (
    <View style={{ height }}>
      <ScrollAwareScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator
        persistentScrollbar
        onCanScrollChanged={setHasMore}
      >
        {faqs.map((faq, index) => (
          <FAQ
            key={faq.question}
            faq={faq}
            isSelected={index === selectedQuestion}
            onPress={() => selectQuestion(index === selectedQuestion ? null : index)}
            onOpened={moveToTop}
          />
        ))}
      </ScrollAwareScrollView>
      {hasMore && <LinearGradient colors={['#ffffff00', '#ffffff']} style={styles.fade} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 45, pointerEvents: 'none' },
});
