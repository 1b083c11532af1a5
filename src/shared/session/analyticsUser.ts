import { uuid } from '@/platform/security/random';
import { analyticsService } from '@/platform/services/analyticsService';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '../storage/storage';

const deviceGuidKey = 'deviceGUID';

/** Names the user of the analytics: a customer, or this installation while nobody is logged in. */
export async function setUserId(customerId?: string): Promise<void> {
  if (customerId) return analyticsService.setUserId(customerId);

  const storedGuid = await getDataFromAsyncStorage(deviceGuidKey);
  if (typeof storedGuid === 'string') return analyticsService.setUserId(storedGuid);
  if (storedGuid === undefined) return;

  const guid = uuid();
  await storeDataToAsyncStorage(deviceGuidKey, guid, () => analyticsService.setUserId(guid));
}
