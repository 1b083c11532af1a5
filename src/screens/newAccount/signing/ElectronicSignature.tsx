/*
 * Shows the customer's name, tax number, IP address and the time as a signature, or an empty state
 * with a retry button. The profile in the store decides: the signature waits until neither profile
 * request is running and `selectCanSign` holds. Retry dispatches requests for the missing parts,
 * and the store's change then brings the signature up. The address and the clock belong to the
 * mounted signature, so they start afresh when it appears again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyState } from '@/components/EmptyState';
import { getIpAddress } from '@/platform/network/ipAddress';
import { date, dateTimeFormats } from '@/shared/dates/dates';
import { card, text } from '@/shared/theme/theme';
import { getUserProfile, getUserProfileInfo } from '@/state/actions/tools/getUserProfile';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import { selectCanSign, selectSigner } from '../selectSigner';

/** The details that stand for the customer's hand, or the way to ask for them again. */
export function ElectronicSignature() {
  const dispatch = useAppDispatch();
  const canSign = useAppSelector(selectCanSign);
  const isFetching = useAppSelector(
    ({ userProfile }) => userProfile.isFetchingProfileInfo || userProfile.isFetching,
  );

  return (
    <View style={styles.card}>
      {canSign && !isFetching ? (
        <Signature />
      ) : (
        <EmptyState
          isFetching={isFetching}
          noMarginTop
          primaryText="Your e-signature couldn't be loaded."
          secondaryText="Let's Try That Again"
          button={{ text: 'RETRY', onPress: () => dispatch(loadSigner) }}
        />
      )}
    </View>
  );
}

/** Asks again for what the signature lacks. */
const loadSigner: Thunk = (dispatch, getState) => {
  const { firstName, lastName, trn } = selectSigner(getState());
  // One of the two names is enough to sign, so the profile is requested only when both are empty.
  // With a first name but no tax number, only the second request goes out.
  if (!firstName && !lastName) void dispatch(getUserProfile());
  if (!trn) void dispatch(getUserProfileInfo());
};

function Signature() {
  const { firstName, lastName, trn } = useAppSelector(selectSigner);
  const time = useTime();
  const [userIpAddress, setUserIpAddress] = useState<string | null>(null);
  // `void` makes the effect return undefined, as React would take a returned promise for a cleanup
  // function. The line's value stays blank until the address arrives.
  useEffect(() => void getIpAddress().then(setUserIpAddress), []);

  const lines = [
    ['First and Last Name: ', `${firstName} ${lastName}`],
    ['TRN: ', trn],
    ['IP Address: ', userIpAddress],
    ['Time: ', time],
  ];
  return lines.map(([label, value]) => (
    <Text key={label} style={styles.line}>
      <Text style={text.decoration.bold}>{label}</Text>
      <Text>{value}</Text>
    </Text>
  ));
}

const readClock = () =>
  date().format(`${dateTimeFormats.date.full} ${dateTimeFormats.time.short} '(GMT' ZZ')'`);

/** The phone's time, which goes on while the customer reads. */
function useTime() {
  // Passes the function itself, so that React reads the clock for the first render only.
  const [time, setTime] = useState(readClock);
  useEffect(() => {
    // The shown time can lag behind the phone's by about five seconds. The cleanup stops the
    // interval when the signature goes away.
    const clock = setInterval(() => setTime(readClock()), 5000);
    return () => clearInterval(clock);
  }, []);
  return time;
}

const styles = StyleSheet.create({
  card: { ...card.raised, marginVertical: 20 },
  line: { ...text.body.primary.dark, paddingVertical: 8 },
});
