/*
 * Checks how the storage permission decides between saving, stopping quietly and opening a dialog.
 * The file itself is mocked, so each case gets as far as the permission.
 */
import { savings } from '@tests/samples';
import { type PermissionState, permissions } from '@/platform/device/permissions';
import { documents } from '@/platform/documents/documents';
import { createAppStore } from '@/state/store';
import { downloadStatement } from './downloadStatement';

jest.mock('./getStatementFile', () => ({ getStatementFile: () => async () => 'JVBERi0=' }));

const storage = (storage: PermissionState) =>
  ({ storage, location: 'other', notifications: 'other' }) as const;

// The columns are the state before asking, the answer, the number of saves and the active dialog.
// In the last row the permission is blocked from the start, so the answer is not used.
test.each<[string, PermissionState, PermissionState, number, string]>([
  ['allows it', 'denied', 'granted', 1, ''],
  ['refuses it once', 'denied', 'denied', 0, ''],
  ['refuses it for good', 'denied', 'blocked', 0, 'StoragePermission'],
  ['refused it for good before', 'blocked', 'blocked', 0, 'StoragePermission'],
])('a customer who %s when Android asks for storage', async (_, before, answer, saves, dialog) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(storage(before));
  jest.spyOn(permissions, 'request').mockResolvedValue(storage(answer));
  // A failing save still counts as a call, and it ends the download before a document would be
  // opened.
  const save = jest.spyOn(documents, 'saveToDownloads').mockRejectedValue('full');
  const store = createAppStore();

  await store.dispatch(downloadStatement(savings, { id: 7, date: 20220131 }));
  expect(save).toHaveBeenCalledTimes(saves);
  expect(store.getState().modal.activeModal).toBe(dialog);
});
