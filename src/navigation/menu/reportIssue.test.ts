import { sessionToken } from '@tests/bank/sessionToken';
import { feedbackService } from '@/platform/services/feedbackService';
import { PopupModal } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { reportIssue } from './reportIssue';

const setPersonField = jest.spyOn(feedbackService, 'setPersonField');
const openMessageCentre = jest.spyOn(feedbackService, 'openMessageCentre');
const showDialog = jest.spyOn(PopupModal, 'show');
const unavailable = expect.objectContaining({ header: 'Message Centre Unavailable' });

beforeEach(async () => {
  await appAuthToken.storeSessionToken({ sessionToken: sessionToken({ crmId: '42' }) });
});

test('the message centre opens once it knows the customer', async () => {
  let known: unknown;
  openMessageCentre.mockImplementationOnce(async () => {
    known = Object.fromEntries(setPersonField.mock.calls);
    return true;
  });
  await reportIssue();
  expect(known).toEqual({ Feedback: 'ZAV App', 'CRM ID': '42' });
  expect(showDialog).not.toHaveBeenCalled();
});

test('a build without the service says so', async () => {
  await reportIssue();
  expect(showDialog).toHaveBeenCalledWith(unavailable);
});

test('without a customer it stays closed, as it would show the messages of the last one', async () => {
  await appAuthToken.deleteSessionToken();
  await reportIssue();
  expect(openMessageCentre).not.toHaveBeenCalled();
  expect(showDialog).toHaveBeenCalledWith(unavailable);
});
