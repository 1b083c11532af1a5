import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ReadingArea } from '@/components/scrolling/ReadingArea';
import type { FaqCategory } from '@/shared/types/tools';
import { FAQ } from './FAQ';

type Props = {
  readonly faqs: FaqCategory['faqs'];
  readonly height: number;
  readonly selectedQuestion: number | null;
  readonly selectQuestion: (index: number | null) => void;
};

/** The questions of a category, which scroll within its card. */
export function Questions({ faqs, height, selectedQuestion, selectQuestion }: Props) {
  const list = useRef<ScrollView>(null);

  // Else the answer to a question at the card's foot would open out of sight.
  function moveToTop(y: number) {
    list.current?.scrollTo({ y });
    list.current?.flashScrollIndicators();
  }

  return (
    <ReadingArea
      ref={list}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, height }}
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
    </ReadingArea>
  );
}
