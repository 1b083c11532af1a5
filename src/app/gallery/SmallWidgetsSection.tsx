import { StyleSheet, Text, View } from 'react-native';
import { getFlag } from '@/assets/images/getFlag';
import { images } from '@/assets/images/images';
import { CloseButton } from '@/components/buttons/CloseButton';
import { InfoIcon } from '@/components/buttons/InfoIcon';
import { EmptyState } from '@/components/EmptyState';
import { Separator } from '@/components/Separator';
import { Hyperlink } from '@/components/text/Hyperlink';
import { color, text } from '@/shared/theme/theme';
import { longText } from './longText';
import { Sample } from './Sample';

export function SmallWidgetsSection() {
  return (
    <>
      <Sample name="Close buttons and information icon">
        <View style={styles.icons}>
          <CloseButton action={() => {}} />
          <CloseButton action={() => {}} theme="dark" />
          <CloseButton action={() => {}} theme="dark" size="small" />
          <InfoIcon onPress={() => {}} />
        </View>
      </Sample>
      <Sample name="A link within a text">
        <Text style={text.body.primary.dark}>
          <Hyperlink
            beforeText="New to tokens? "
            linkText="Play Video"
            color={color.special.darkBlue}
            onPress={() => {}}
          />
        </Text>
      </Sample>
      <Sample name="Flags, the last for a currency that has none">
        <View style={styles.icons}>
          {['JMD', 'USD', 'GBP', 'BSD'].map(code => {
            const Flag = getFlag(code);
            return <Flag key={code} />;
          })}
        </View>
      </Sample>
      <Separator />
      <Sample name="Nothing there, with a way on">
        <EmptyState
          noMarginTop
          icon={images.defaultEmptyStateIcon}
          primaryText="NO TRANSACTIONS FOUND"
          secondaryText={longText}
          button={{ text: 'Try Again' }}
        />
      </Sample>
      <Sample name="With a picture">
        <EmptyState noMarginTop image={images.noResultsFound} primaryText="No results" />
      </Sample>
      <Sample name="Still loading">
        <EmptyState noMarginTop isFetching isFetchingText="Getting your transactions" />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  icons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: 10,
    backgroundColor: color.special.blue,
  },
});
