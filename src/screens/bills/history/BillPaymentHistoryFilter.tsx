import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { PillButton } from '@/components/buttons/PillButton';
import { Touchable } from '@/components/buttons/Touchable';
import { HITSLOP, PAGE_MARGIN, spacing, text } from '@/shared/theme/theme';

type Props = {
  readonly status: string | undefined;
  readonly onChange: (status: string | undefined) => void;
};

const statuses = ['Success', 'Pending', 'Failed'];

export function BillPaymentHistoryFilter({ status, onChange }: Props) {
  return (
    <View style={styles.filter}>
      <View style={styles.row}>
        <Text style={text.body.secondary.dark}>Filter By:</Text>
        {status && (
          <Touchable
            role="button"
            hitSlop={{ ...HITSLOP, bottom: 0 }}
            onPress={() => onChange(undefined)}
            style={styles.row}
          >
            <Text style={text.body.tertiary.special.blue}>Clear Filter</Text>
            <images.closeDark width={16} height={16} />
          </Touchable>
        )}
      </View>
      <View role="radiogroup" aria-label="Filter By" style={styles.pills}>
        {statuses.map(label => (
          <PillButton
            key={label}
            labelText={label}
            isSelected={label === status}
            buttonStyle={{ width: '32%' }}
            onPress={() => onChange(label)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filter: {
    paddingHorizontal: PAGE_MARGIN,
    paddingTop: PAGE_MARGIN,
    paddingBottom: spacing.medium,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.small,
    minHeight: 24,
  },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, justifyContent: 'space-between' },
});
