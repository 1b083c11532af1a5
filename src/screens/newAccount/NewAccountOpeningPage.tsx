import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Container } from '@/components/Container';
import { LongPage, type LongPageHandle } from '@/components/LongPage';
import { NextPageButton } from '@/components/NextPageButton';
import type { PressHandler } from '@/components/useSinglePress';

type Props = {
  readonly isNextButtonEnabled: boolean;
  readonly onSubmit: PressHandler;
  readonly nextButtonText?: string;
  readonly children: ReactNode;
  readonly ref?: Ref<LongPageHandle>;
};

/** The frame of all four steps. */
export function NewAccountOpeningPage({
  isNextButtonEnabled,
  onSubmit,
  nextButtonText = 'Next',
  children,
  ref,
}: Props) {
  const [isHeaderShadowVisible, setIsHeaderShadowVisible] = useState(false);

  return (
    <Container theme="light" showHeaderArea showHeaderAreaShadow={isHeaderShadowVisible}>
      <LongPage
        ref={ref}
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => setIsHeaderShadowVisible(nativeEvent.contentOffset.y > 6)}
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
