import { appFeaturesDetails } from '@/mock/configuration/appFeaturesDetails';
import { customer } from '@/mock/customer';
import { bankJourney, journey } from './journey';
import { playChatService } from './playChatService';

const field = 'Type your message';
const noConnection = 'We are unable to connect you at this time with an agent.';
const waitTime = 'POST /api/liveChat/estimatedWaitTime';
const topics = 'GET /api/appFeatures/details';

const ann = { agentId: '1', displayName: 'Ann Lee' };
const joins = (who: object, role = 'active_participant') => ({
  method: 'newParticipant',
  ...who,
  role,
});
const request = (body: object) => ({ apiVersion: '1.0', authToken: '', type: 'request', body });

journey('the FAQ before and after the login, then a chat with the local agent', async ({ app }) => {
  await app.press('More ...');
  await app.pressTwice('Support');
  await app.press('FAQ', 'General Questions');
  await app.pressTwice('What can I do');
  await app.sees('Chat with one of our agents');
  await app.isAccessible();
  await app.press('What can I do');
  await app.noLongerSees('Chat with one of our agents');
  await app.press('Back');
  await app.logIn();
  await app.press('Menu', 'Support', 'FAQ', 'General Questions', 'Who can use the app?');
  await app.sees('Every customer with a ZAV account');
  await app.press('Back', 'Live Chat');

  await app.sees('Welcome to Live Chat, Marlon.', "We're here to serve you from 6 AM to 10 PM.");
  await app.isAccessible();
  await app.pressTwice('Product Information');
  await app.sees('How can I help you with Product Information?');
  await app.noLongerSees('ONLINE BANKING');
  await app.press('Mortgage');
  await app.seesAtLast('How may I help you?');
  await app.type(field, 'a'.repeat(331));
  await app.sees('331/350');
  await app.type(field, 'I am going abroad.');
  await app.noLongerSees('/350');
  await app.page.keyboard.press('Enter');
  await app.seesAtLast('a few more details?');
  await app.isAccessible();
  await app.goBack();
  await app.press('Yes');
  await app.sees('Thank you for chatting with us today.');
  await app.isAccessible();
  await app.press('Back to Accounts');
  await app.sees(', Marlon');
});

bankJourney('a chat on the wire, past supervisors and a transfer', async ({ app, bank }) => {
  const service = await playChatService(app.page);
  bank.answer('GET /api/liveChat/context', { body: { contextId: 'context-1' } });
  const tellWait = bank.holdBack(waitTime, { body: { estimatedWaitTime: 3725 } });
  await app.logIn();
  await app.press('Live Chat', 'Bank Account', 'General Query');
  await app.sees('Thank you Marlon. We will connect you');
  tellWait();
  await app.sees('62 m : 0');
  await app.isAccessible();
  expect(bank.calls.at(-1)?.body).toEqual({ attributes: { BankAccount: ['GeneralQuery'] } });
  expect(await service.hears('requestChat')).toEqual(
    request({
      method: 'requestChat',
      deviceType: await app.page.evaluate(() => navigator.userAgent),
      routePointIdentifier: 'Default',
      workFlowType: '',
      requestTranscript: false,
      intrinsics: {
        channelAttribute: 'Chat',
        attributes: ['BankAccount.GeneralQuery'],
        name: 'MARLON',
        phoneNumber: '',
        lastName: 'BENNETT',
        topic: 'Bank_Account.General_Query',
        customFields: [{ title: 'cifId', value: customer.crmId }],
      },
      priority: 5,
      workRequestId: 'context-1',
    }),
  );
  await app.page.clock.fastForward(5000);
  expect(await service.hears('ping')).toEqual(request({ method: 'ping' }));
  await app.sleep(1);
  await app.sees('60 m : ');

  for (const garbage of ['<html>', 'null', '{"type":"notification"}']) service.sends(garbage);
  service.notifies(joins(ann));
  service.notifies({ method: 'isTyping', ...ann, isTyping: true });
  await app.sees('Ann L. has joined the chat', 'Ann L. is typing');
  await app.press('Send');
  await app.type(field, 'My card is lost');
  await app.pressTwice('Send');
  expect(await service.hears('isTyping')).toEqual(request({ method: 'isTyping', isTyping: true }));
  expect(await service.hears('newMessage')).toEqual(
    request({ method: 'newMessage', message: 'My card is lost', type: 'text' }),
  );

  service.notifies(joins({ agentId: '8', displayName: 'Silent Sam' }, 'supervisor_observe'));
  service.notifies({ method: 'participantLeave', agentId: '8', participants: [{ id: '1' }] });
  service.notifies(joins({ agentId: '9', displayName: 'Loud Lou' }, 'supervisor_barge'));
  service.notifies({ method: 'participantLeave', ...ann, leaveReason: 'TRANSFER_TO_USER' });
  service.notifies(joins({ agentId: '2', displayName: 'Bo' }));
  service.notifies({ method: 'newMessage', message: 'I have blocked it.', timestamp: Date.now() });
  await app.sees('Supervisor has joined', 'Transferring to another agent.', 'Bo has joined');
  await app.noLongerSees('Silent', 'Agent has left', 'is typing');
  await app.page.waitForFunction(() => {
    const newest = document.querySelector('[role=log]')?.lastElementChild?.getBoundingClientRect();
    return newest && newest.bottom < window.innerHeight - 60;
  });

  await app.press('Close', 'Yes');
  expect(await service.hears('closeConversation')).toEqual(
    request({ method: 'closeConversation' }),
  );
  await app.sees('Thank you for chatting with us today.');
  expect(service.requests.filter(({ body }) => body.method !== 'ping')).toEqual([]);
});

bankJourney('lost topics, a refused and a dropped line, and a logout', async ({ app, bank }) => {
  bank.answer(topics, { status: 500 });
  const service = await playChatService(app.page);
  bank.answer(waitTime, { body: { estimatedWaitTime: 630 } });
  async function startChat() {
    await app.press('Live Chat', 'Bank Account', 'Balance');
    await service.hears('requestChat');
    service.notifies(joins(ann));
    await app.sees('Ann L. has joined the chat');
  }

  service.isRefusing = true;
  await app.logIn();
  bank.answer(topics, { body: appFeaturesDetails });
  await app.press('Live Chat', 'Bank Account', 'Balance');
  await app.sees(noConnection);
  await app.isAccessible();
  service.isRefusing = false;
  await app.press('Try Again');
  await service.hears('requestChat');
  await app.sees('10 m : 2');
  await service.dropsTheLine();
  await app.sees(noConnection);
  await app.press('Close Chat');

  await startChat();
  await app.type(field, 'My card is lost');
  await service.dropsTheLine();
  await app.sees(noConnection, 'Ann L. has joined the chat');
  await app.cannotPress('Send');
  await app.press('Try Again');
  await service.hears('requestChat');
  await app.sees('Thank you Marlon. We will connect you');
  await app.cannotPress('Send');
  service.notifies(joins({ agentId: '2', displayName: 'Bo' }));
  await app.sees('Bo has joined the chat');
  await app.noLongerSees('Thank you Marlon. We will connect you');
  await app.press('Send');
  expect(await service.hears('newMessage')).toEqual(
    request({ method: 'newMessage', message: 'My card is lost', type: 'text' }),
  );
  await service.dropsTheLine();
  await app.sees(noConnection);
  await app.press('Close');
  await app.sees(', Marlon');

  await startChat();
  service.notifies({ method: 'participantLeave', ...ann, endChatFlag: true });
  await app.sees('Agent has left the chat', 'PROVIDE FEEDBACK');
  await app.press('Close Chat');
  await service.hears('closeConversation');

  await startChat();
  bank.answer('POST /api/session', { status: 401 });
  await app.sleep(6);
  await app.sees('Forgot Password?');
  await service.hears('closeConversation');
});
