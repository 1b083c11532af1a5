import { deleteCachedDocuments } from '@/platform/documents/cachedDocuments';
import { credentials } from '@/platform/storage/secureStorage';
import { forgetQuickSendOwner, readQuickSendSwitch } from '@/shared/storage/quickSendStore';
import { deleteDataFromAsyncStorage, isOff } from '@/shared/storage/storage';
import { readBiometricSwitch } from '../auth/biometricLogin';

/** What earlier versions of the app kept, and nothing reads. */
const unread = ['frequentTransferOtherBankBeneficiaries', 'otherBeneficiaries'] as const;

/**
 * Removes what an earlier run, version or installation has left on the phone. An iPhone keeps its secrets
 * when the app is deleted, but not the settings, without which they are nobody's.
 */
export async function forgetLeftovers(): Promise<void> {
  void deleteCachedDocuments();
  for (const key of unread) void deleteDataFromAsyncStorage(key);

  if (isOff(await readBiometricSwitch())) void credentials.remove();
  if (isOff(await readQuickSendSwitch())) void forgetQuickSendOwner();
}
