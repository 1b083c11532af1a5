import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Container } from '@/components/Container';
import { LongPage, type LongPageHandle } from '@/components/LongPage';
import { NextPageButton } from '@/components/NextPageButton';
import type { PressHandler } from '@/components/useSinglePress';

type Props = {
  readonly isNextButtonEnabled: boolean;
  readonly onSubmit: PressHandler;
  readonly nextButtonText?: string;
  /** Keeps in view what unfolds at the end of the page. */
  readonly shouldScrollToEndOnContentSizeChange?: boolean;
  readonly children: ReactNode;
  readonly ref?: RefObject<LongPageHandle | null>;
};

/** The frame of all four steps. */
export function NewAccountOpeningPage({
  isNextButtonEnabled,
  onSubmit,
  nextButtonText = 'Next',
  shouldScrollToEndOnContentSizeChange = false,
  children,
  ref,
}: Props) {
  const ownRef = useRef<LongPageHandle>(null);
  const page = ref ?? ownRef;
  const [isHeaderShadowVisible, setIsHeaderShadowVisible] = useState(false);

  return (
    <Container theme="light" showHeaderArea showHeaderAreaShadow={isHeaderShadowVisible}>
      <LongPage
        ref={page}
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => setIsHeaderShadowVisible(nativeEvent.contentOffset.y > 6)}
        onContentSizeChange={() => {
          if (shouldScrollToEndOnContentSizeChange) page.current?.scrollToEnd();
        }}
        footer={
          <NextPageButton
            text={nextButtonText}
            textonly
            withSeparator
            width="100%"
            isDisabled={!isNextButtonEnabled}
            onSubmit={onSubmit}
          />
        }
      >
        {children}
      </LongPage>
    </Container>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 15 } });
