import { collectDeviceProfile, type DeviceProfile } from '@/platform/security/deviceProfile';
import { logEvent } from '@/shared/analytics/analytics';
import { encode } from '@/shared/texts/base64';

/** The profile by which the bank knows the customer's device, or undefined when it can't be had. */
export async function rsaAADeviceInfo(): Promise<DeviceProfile | undefined> {
  const profile = await collectDeviceProfile();
  if (!profile) logEvent('RSA_Device_Info_Error');
  return profile;
}

/** The same as a header carries it. Without a profile an empty one is sent, and the bank decides. */
export async function encodedRsaAADeviceInfo(): Promise<string> {
  const profile = await rsaAADeviceInfo();
  if (!profile) logEvent('RSA_Device_Info_Encoding_Error');
  return encode(profile ?? {});
}
