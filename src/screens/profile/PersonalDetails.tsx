/*
 * Shows the customer's details as labels with values that can't be edited. The name comes from the
 * store and everything else from the details passed in, so the two can change independently of
 * each other. Short values share a row in pairs, while the address has one to itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Separator';
import { toStartCase } from '@/shared/texts/strings';
import { text } from '@/shared/theme/theme';
import type { CustomerInfo } from '@/shared/types/profile';
import { useAppSelector } from '@/state/hooks';
import { Pair } from './Pair';

/** What only the bank can change. */
export function PersonalDetails({ details }: { readonly details: CustomerInfo }) {
  // Start case is applied only for display; the stored names keep their spelling.
  const { firstName, lastName } = useAppSelector(state => state.userProfile);

  return (
    <>
      <Separator marginVertical={12} />
      <View style={styles.rows}>
        <Pair
          first={
            <Detail label="Name" value={`${toStartCase(firstName)} ${toStartCase(lastName)}`} />
          }
          second={<Detail label="TRN" value={details.trn} />}
        />
        <Pair
          first={<Detail label="Date of Birth" value={details.dob} />}
          second={<Detail label="Gender" value={details.gender} />}
        />
        <Detail label="Mailing Address" value={details.address} />
      </View>
    </>
  );
}

/**
 * Being accessible as a whole, label and value form one element for a screen reader, which would
 * otherwise stop at each of them separately.
 */
const Detail = ({ label, value }: { readonly label: string; readonly value: string }) => (
  <View accessible>
    <Text style={text.body.tertiary.grey}>{`${label}:`}</Text>
    <Text style={[text.body.secondary.dark, text.decoration.bold]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 10 } });
