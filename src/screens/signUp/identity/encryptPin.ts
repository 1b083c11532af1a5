import { encryptWithPublicKey } from '@/platform/security/rsaEncryption';
import { logEvent } from '@/shared/analytics/analytics';
import { env } from '@/shared/environment';

/** The only form in which a card's PIN leaves the phone; nothing where that form can't be had. */
export async function encryptPin(pin: string): Promise<string | undefined> {
  try {
    return await encryptWithPublicKey(env.PIN_VERIFICATION_PUBLIC_KEY, pin);
  } catch (error) {
    logEvent('RSA_PIN_Encryption_Failed', { error: String(error) });
    return undefined;
  }
}
