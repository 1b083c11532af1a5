import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Pager } from '@/components/pager/Pager';
import { TextRuns } from '@/components/text/TextRuns';
import { getHeightPercentage } from '@/shared/theme/layout';
import { text } from '@/shared/theme/theme';
import type { Slide } from '../signUpConfig';
import { SignUpGround } from './SignUpGround';

type Props = {
  readonly content: readonly Slide[];
  readonly currentSlideIndex: number;
  readonly updateSlideIndex: (index: number) => void;
  readonly scrollEnabled?: boolean;
  /** Milliseconds after which a slide turns by itself. */
  readonly turnsEvery?: number | undefined;
  readonly buttonText: string;
  readonly onButtonPress: () => void;
};

/** A screen of slides, with a button under them. */
export function Carousel({
  content,
  currentSlideIndex,
  updateSlideIndex,
  buttonText,
  onButtonPress,
  ...turning
}: Props) {
  // A phone's own bar takes its room from the pictures, or the dots under them would be cut.
  const pictureHeight = getHeightPercentage(260) - useSafeAreaInsets().bottom;

  return (
    <SignUpGround>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Pager
          {...turning}
          pageName="Slide"
          index={currentSlideIndex}
          onIndexChange={updateSlideIndex}
        >
          {content.map(({ image: Picture, title, description }) => (
            <View key={title} style={styles.slide}>
              <Picture width="100%" height={pictureHeight} />
              <Text role="heading" style={[text.title.tertiary.dark, styles.words]}>
                {title}
              </Text>
              <Text style={[text.body.primary.dark, styles.words]}>
                <TextRuns>{description}</TextRuns>
              </Text>
            </View>
          ))}
        </Pager>
      </ScrollView>
      {/* The last one leads on, and is no second half of "NEXT". */}
      <NextPageButton
        key={buttonText}
        text={buttonText}
        textonly
        width="90%"
        onSubmit={onButtonPress}
      />
    </SignUpGround>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingBottom: 20 },
  slide: { gap: 15, paddingBottom: 20 },
  words: { paddingHorizontal: 30, textAlign: 'center' },
});
