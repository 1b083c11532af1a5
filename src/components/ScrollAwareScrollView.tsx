import { type Ref, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { dimensions } from '@/platform/display/dimensions';
import { getHeightPercentage } from '@/shared/theme/layout';

type Props = ScrollViewProps & {
  /** Whether content lies below what shows; told only when it changes. */
  readonly onCanScrollChanged: (canScroll: boolean) => void;
  /** How much of the window, in design height, is taken by other things. */
  readonly offset?: number;
  readonly ref?: Ref<ScrollView>;
};

/** Lets its owner offer a way to the end: `ref.current?.scrollToEnd()`. */
export function ScrollAwareScrollView({ onCanScrollChanged, offset = 130, ...props }: Props) {
  const told = useRef<boolean>(undefined);
  const areaHeight = useRef(0);

  function tell(canScroll: boolean) {
    if (canScroll === told.current) return;
    told.current = canScroll;
    onCanScrollChanged(canScroll);
  }

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      scrollEventThrottle={16}
      onContentSizeChange={(_, height) => {
        tell(dimensions.height < height + getHeightPercentage(offset));
      }}
      onLayout={({ nativeEvent }) => {
        areaHeight.current = nativeEvent.layout.height;
      }}
      onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
        const shownEnd = areaHeight.current + contentOffset.y;
        tell(shownEnd + getHeightPercentage(20) < contentSize.height);
      }}
    />
  );
}
