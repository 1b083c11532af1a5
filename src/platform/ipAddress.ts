import { networkInformation } from './networkInformation';

/** The device's own IPv4 address, or null where it cannot be read, as on a mobile network. */
export async function getIpAddress(): Promise<string | null> {
  try {
    const { details } = await networkInformation.read();
    const address = details && 'ipAddress' in details ? details.ipAddress : null;
    return typeof address === 'string' ? address : null;
  } catch {
    return null;
  }
}
