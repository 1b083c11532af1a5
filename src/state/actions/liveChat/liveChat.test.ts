import { sessionToken } from '@tests/bank/sessionToken';
import { analyticsService } from '@/platform/services/analyticsService';
import { env } from '@/shared/environment';
import { appAuthToken } from '@/shared/session/appToken';
import { createAppStore } from '../../store';
import { setTraceId } from '../global/startUp';
import {
  clearLiveChatStates,
  handleSentMessage,
  retryLiveChat,
  retrySendingMessage,
  startLiveChat,
} from './liveChat';

const mockBank = { getLiveChatContext: jest.fn(), getLiveChatEstimatedWaitTime: jest.fn() };
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

let sockets: PlayedSocket[] = [];

class PlayedSocket extends EventTarget {
  readyState = 0;
  readonly sent: Record<string, unknown>[] = [];
  readonly close = jest.fn();

  constructor() {
    super();
    sockets.push(this);
  }
  send(text: string) {
    this.sent.push(JSON.parse(text).body);
  }
  becomes(state: 'open' | 'close') {
    this.readyState = state === 'open' ? 1 : 3;
    this.dispatchEvent(new Event(state));
  }
  says(body: object, type = 'notification') {
    const data = JSON.stringify({ type, body });
    this.dispatchEvent(Object.assign(new Event('message'), { data }));
  }
}
Object.assign(globalThis, { WebSocket: PlayedSocket });

const topic = { displayName: 'Balance', order: 1, value: 'a', attributeName: 'A.B', topics: [] };
const join = {
  method: 'newParticipant',
  agentId: '1',
  displayName: 'Ann Lee',
  role: 'active_participant',
};
const leave = { method: 'participantLeave', agentId: '1' };
const logEvent = jest.spyOn(analyticsService, 'logEvent');
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);
const logIn = (claims: object) =>
  appAuthToken.storeSessionToken({ sessionToken: sessionToken({ ...claims }) });

let store = createAppStore();
const chat = () => store.getState().liveChat;

async function connect(issueMessage?: string) {
  store.dispatch(startLiveChat(topic, issueMessage));
  await pass();
  const socket = sockets.at(-1);
  if (!socket) throw new Error('No socket was made.');
  return socket;
}

async function open(issueMessage?: string) {
  const socket = await connect(issueMessage);
  socket.becomes('open');
  return socket;
}

beforeEach(async () => {
  jest.useFakeTimers();
  store = createAppStore();
  sockets = [];
  Object.assign(env, { WEB_CHAT_HOST: 'chat.zav.test', LOCAL_SERVER: false });
  mockBank.getLiveChatContext.mockReset().mockResolvedValue({ contextId: 'context-1' });
  mockBank.getLiveChatEstimatedWaitTime.mockReset().mockResolvedValue({ estimatedWaitTime: 9 });
  await logIn({ crmId: '204' });
});
afterEach(() => {
  store.dispatch(clearLiveChatStates());
  jest.useRealTimers();
});

// biome-ignore format: a table
test.each([
  ['an agent joins', [join], [{ participantStatus: 'AGENT_JOINED_CHAT', participantName: 'Ann L.' }]],
  ['one of a single name', [{ ...join, displayName: 'Ann' }], [{ participantName: 'Ann' }]],
  ['an unknown role', [{ ...join, role: 'coach' }], []],
  ['a supervisor barges in', [{ ...join, role: 'supervisor_barge' }], [{ participantStatus: 'SUPERVISOR_JOINED_CHAT' }]],
  ['one who only listened leaves', [{ ...join, role: 'supervisor_observe' }, leave], [{ participantStatus: 'SUPERVISOR_OBSERVING_CHAT' }]],
  ['a leave without a list', [leave], [{ participantStatus: 'AGENT_LEFT_CHAT', endChat: false }]],
  ['a leave that ends the chat', [{ ...leave, participants: [{ id: '2' }], endChatFlag: true }], [{ participantStatus: 'AGENT_LEFT_CHAT', endChat: true }]],
  ['a leave of one still listed', [{ ...leave, participants: [{ id: '1' }] }], []],
  ['leaves for a queue', ['ESCALATE', 'TRANSFER', 'REQUEUE'].map(leaveReason => ({ ...leave, leaveReason })), []],
  ['a leave for a colleague', [{ ...leave, leaveReason: 'TRANSFER_TO_USER' }], [{ participantStatus: 'TRANSFERING_TO_NEW_AGENT' }]],
  ['a message without a name', [{ method: 'newMessage', message: 'Hi', timestamp: 7 }], [{ type: 'INBOUND', message: 'Hi', activityTime: 7 }]],
  ['an unknown method', [{ method: 'pong', message: 'Hi' }], []],
])('the transcript when the service tells of: %s', async (_, notifications, entries) => {
  const socket = await open();
  for (const body of notifications) socket.says(body);
  expect(chat().chatQueue).toMatchObject(entries);
});

test('an agent types until anything else arrives, or the line drops', async () => {
  const socket = await open();
  const typing = { method: 'isTyping', isTyping: true, displayName: 'Ann Lee' };
  socket.says(typing);
  expect(chat().agentTyping).toEqual({ participantName: 'Ann L.' });
  socket.says({ method: 'newMessage', message: 'Not a notification' }, 'acknowledgement');
  expect(chat()).toMatchObject({ agentTyping: null, chatQueue: [] });
  socket.says(typing);
  socket.becomes('close');
  expect(chat().agentTyping).toBeNull();
  expect(jest.getTimerCount()).toBe(0);
});

test.each([
  [{ code: 2, needToClose: true }, 1],
  [{ code: 1, needToClose: true }, 0],
  [{ code: 500 }, 0],
])('the error %j closes the socket %i times', async (error, times) => {
  const socket = await open();
  socket.says(error, 'error');
  expect(socket.close).toHaveBeenCalledTimes(times);
});

test('a message is cleaned, and counts as delivered only on an open socket', async () => {
  const socket = await open();
  socket.says(join);
  socket.readyState = 2;
  store.dispatch(handleSentMessage('DAMN, hello 😀'));
  expect(chat().chatQueue[1]).toMatchObject({
    message: '***, hello **',
    wasDeliveredSuccessfully: false,
  });
  expect(store.getState().global.requestMade).toBe(true);

  socket.readyState = 1;
  store.dispatch(retrySendingMessage(1, '***, hello **'));
  expect(chat().chatQueue).toMatchObject([{}, { wasDeliveredSuccessfully: true }]);
  expect(socket.sent.slice(1)).toEqual([
    { method: 'newMessage', message: '***, hello **', type: 'text' },
  ]);
});

test('the chat goes on without a context and a wait time', async () => {
  mockBank.getLiveChatContext.mockRejectedValue({ status: 500 });
  mockBank.getLiveChatEstimatedWaitTime.mockRejectedValue({});
  const socket = await open();
  expect(socket.sent).toMatchObject([{ method: 'requestChat', workRequestId: null }]);
  expect(logEvent).toHaveBeenCalledWith('Live_Chat_Init_Guest_Mode_In_App', undefined);
  expect(store.getState().global.serverError).toBeFalsy();
});

test.each([
  ['no host', () => Object.assign(env, { WEB_CHAT_HOST: '' })],
  ['no session', () => appAuthToken.deleteSessionToken()],
  ['no customer number', () => logIn({})],
])('with %s the connection fails and no socket is opened', async (_, arrange) => {
  await arrange();
  store.dispatch(startLiveChat(topic));
  await pass();
  expect(chat().connectionStatus).toBe('CONNECTION_FAILED');
  expect(sockets).toEqual([]);
});

test('a socket that would not take the request is given up, and the next one alone is heard', async () => {
  const first = await connect();
  first.send = () => {
    throw new Error('Refused');
  };
  first.becomes('open');
  expect(chat().connectionStatus).toBe('CONNECTION_FAILED');
  expect(first.close).toHaveBeenCalled();

  store.dispatch(retryLiveChat());
  await pass();
  sockets[1]?.becomes('open');
  for (const socket of sockets) socket.says(join);
  first.becomes('close');
  expect(chat()).toMatchObject({ connectionStatus: 'CONNECTION_SUCCESSFUL', chatQueue: [{}] });
});

test('an issue that a dropped line kept from one agent is raised with the next', async () => {
  const first = await open('My card is lost');
  first.says(join);
  first.becomes('close');
  store.dispatch(retryLiveChat());
  await pass();
  const second = sockets[1];
  second?.becomes('open');
  second?.says({ method: 'ping' });
  await pass(2000);
  expect(chat().chatQueue).toHaveLength(1);
  second?.says(join);
  await pass(2000);
  expect(chat().chatQueue.slice(2)).toMatchObject([
    { message: 'My card is lost', wasDeliveredSuccessfully: true },
  ]);
});

test('an ended chat is closed by the service, and changes nothing in the next', async () => {
  const ended = await open('Never sent');
  ended.says(join);
  store.dispatch(clearLiveChatStates());
  expect(jest.getTimerCount()).toBe(0);
  expect(ended.sent.slice(1)).toEqual([{ method: 'closeConversation' }]);
  expect(ended.close).not.toHaveBeenCalled();

  await open();
  ended.says(leave);
  ended.becomes('close');
  expect(chat()).toMatchObject({ connectionStatus: 'CONNECTION_SUCCESSFUL', chatQueue: [] });
});

test('a socket that is still connecting when the customer leaves asks for no agent', async () => {
  const socket = await connect();
  store.dispatch(clearLiveChatStates());
  expect(socket.close).toHaveBeenCalledTimes(1);
  // As on Android, where that first close is without effect.
  socket.becomes('open');
  await pass(5000);
  expect(socket.close).toHaveBeenCalledTimes(2);
  expect(socket.sent).toEqual([]);
  expect(chat().connectionStatus).toBeNull();
});

test.each([
  ['getLiveChatContext', 'leaving', clearLiveChatStates],
  ['getLiveChatEstimatedWaitTime', 'leaving', clearLiveChatStates],
  ['getLiveChatEstimatedWaitTime', 'a logout', setTraceId],
] as const)('an answer to %s after %s opens no socket', async (call, _, goAway) => {
  const late = { contextId: 'late', estimatedWaitTime: 60 };
  mockBank[call].mockReturnValue(new Promise(resolve => setTimeout(resolve, 1000, late)));
  store.dispatch(startLiveChat(topic));
  await pass();
  store.dispatch(dispatch => dispatch(goAway()));
  const left = store.getState();
  await pass(1000);
  expect(sockets).toEqual([]);
  expect(store.getState()).toBe(left);
});
