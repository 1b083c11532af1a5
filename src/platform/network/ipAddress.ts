import { networkInformation } from './networkInformation';

// What an iPhone answers when it has none.
const noAddress = '0.0.0.0';

/** The device's own IPv4 address, or null where it cannot be read, as on a mobile network. */
export async function getIpAddress(): Promise<string | null> {
  try {
    const { details } = await networkInformation.read();
    const address = details && 'ipAddress' in details ? details.ipAddress : null;
    return typeof address === 'string' && address !== noAddress ? address : null;
  } catch {
    return null;
  }
}
