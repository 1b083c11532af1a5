/*
 * Lists the logged requests as rows that fold open, coloured by how each one went, with headers
 * and bodies inside. It subscribes to requestLog, so a row turns from pending to answered while
 * the panel is open. The request's id is the row's key, which keeps an unfolded row unfolded when
 * its answer arrives.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Pressable } from '@/components/buttons/Pressable';
import type { NetworkLogEntry } from '@/networkRequests/networkLog';
import { platformOS } from '@/platform/platformOS';
import { env } from '@/shared/environment';
import { text } from '@/shared/theme/theme';
import { describeRequest } from './describeRequest';
import { JSONViewer } from './JSONViewer';
import { MenuItem } from './MenuItem';
import { requestLog, stateOf } from './requestLog';

/**
 * For display alone: the rows show each url as it was logged, not joined to this address.
 */
const baseAddress = env.MOBILE_API_URL ? `${env.MOBILE_API_URL}/api` : 'Local://';

export function NetworkLogger() {
  // The ids are integer keys, which Object.values gives in ascending order whatever the order of
  // the answers. read has to hand back the same object until something changes, or
  // useSyncExternalStore would keep rendering.
  const entries = Object.values(useSyncExternalStore(requestLog.listen, requestLog.read));

  return (
    <MenuItem isRoot header="Network Logger" rightHeader={<ClearButton />}>
      <Text style={styles.address}>{baseAddress}</Text>
      {entries.length === 0 && <MenuItem isDisabled header="Empty" />}
      {entries.map(entry => (
        <Request key={entry.requestId} entry={entry} />
      ))}
    </MenuItem>
  );
}

/**
 * clearCompleted can be passed on without its object, since it does not use "this".
 */
const ClearButton = () => (
  <Pressable role="button" onPress={requestLog.clearCompleted}>
    <Text style={styles.clear}>Clear Completed</Text>
  </Pressable>
);

function Request({ entry }: { readonly entry: NetworkLogEntry }) {
  const { url = '', request, response } = entry;
  return (
    <MenuItem header={url} rightHeader={describeRequest(entry)} state={stateOf(entry)}>
      <Fields header="Request Headers" data={request?.headers} />
      <Fields openByDefault header="Request Body" data={request?.body} />
      <Fields header="Response Headers" data={response?.headers} />
      <Fields openByDefault header="Response Body" data={response?.body} />
    </MenuItem>
  );
}

type FieldsProps = {
  readonly header: string;
  readonly data: unknown;
  readonly openByDefault?: boolean;
};

function Fields({ header, data, openByDefault = false }: FieldsProps) {
  // A pending request has no response, so its two response rows are left out rather than shown as
  // empty.
  if (data === undefined || data === null) return null;
  // Counts the top level: { a: 1, b: 2 } gives 2, and {} gives 0, a disabled row. For a string it
  // is the number of characters, as Object.keys lists their indices.
  const count = Object.keys(data).length;
  return (
    <MenuItem
      header={`${header} - ${count}`}
      openByDefault={openByDefault}
      isDisabled={count === 0}
      limitedHeight={platformOS === 'ios'}
    >
      <JSONViewer data={data} />
    </MenuItem>
  );
}

const styles = StyleSheet.create({
  address: { ...text.body.tertiary.light, padding: 10 },
  clear: { ...text.body.tertiary.light, ...text.decoration.underline },
});
