import { networkInformation } from './networkInformation';

/** Calls the listener once soon after subscribing, then on every change of the connection. Unknown counts as online. */
export function onConnectivityChange(listener: (isConnected: boolean) => void): () => void {
  let lastConnection = '';

  return networkInformation.onChange(({ type, isConnected }) => {
    const connection = `${type} ${isConnected}`;
    // The same connection is reported again whenever its signal changes.
    if (connection === lastConnection) return;
    lastConnection = connection;
    listener(type === 'unknown' || isConnected !== false);
  });
}
