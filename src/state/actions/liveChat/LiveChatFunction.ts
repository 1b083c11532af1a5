import {
  type NewChatRequest,
  OceanaChatWebSocketClient,
} from '@/networkRequests/chat/OceanaChatWebSocketClient';
import type { ServiceMessage } from '@/networkRequests/chat/readServiceMessage';
import { logEvent } from '@/shared/analytics/analytics';
import { getValueFromToken } from '@/shared/session/appToken';
import { patterns } from '@/shared/texts/patterns';
import type { ChatTopic } from '@/shared/types/liveChat';
import type { StoreTools } from '../../thunk';
import { setRequestMadeStatus } from '../global/global';
import { getLiveChatContext, getLiveChatEstimatedWaitTime } from './chatRequests';
import {
  addMessageToChatQueue,
  addParticipantUpdateToQueue,
  isAgentTyping,
  setConnectionStatus,
  setLiveChatMessageSentFailure,
  setLiveChatMessageSentSuccess,
} from './chatUpdates';
import { openChatSocket } from './openChatSocket';
import { describeJoin, describeLeave, formatLiveChatParticipantName } from './participants';

/** Leaves the agent time to greet before the customer's issue is raised. */
const issueDelay = 2000;

/** One chat, from the choice of its topic to its end. It tells the store what happens in it. */
export class LiveChatFunction {
  private chat: OceanaChatWebSocketClient | undefined;
  /** Supervisors who only listen; their leaving isn't reported. */
  private readonly hiddenUsers = new Set<string>();
  private issueTimer: ReturnType<typeof setTimeout> | undefined;
  private isEnded = false;

  constructor(
    private readonly store: StoreTools,
    private readonly topic: ChatTopic,
    private issueMessage?: string,
  ) {}

  async start() {
    this.store.dispatch(setConnectionStatus('PREPARING_CONNECTION'));
    const context = await this.store.dispatch(getLiveChatContext());
    if (!context.ok && context.reason === 'cancelled') return;
    logEvent(context.ok ? 'Live_Chat_Init_Auth_Mode' : 'Live_Chat_Init_Guest_Mode_In_App');
    await this.connect();
  }

  /** Also to try again. The chat goes on without a context or a wait time. */
  async connect() {
    const { dispatch } = this.store;
    this.hangUp();
    dispatch(setConnectionStatus('PREPARING_CONNECTION'));
    const wait = await dispatch(getLiveChatEstimatedWaitTime(this.topic));
    if (!wait.ok && wait.reason === 'cancelled') return;

    dispatch(setConnectionStatus('ESTABLISHING_CONNECTION'));
    try {
      const request = await this.createNewChatRequest();
      if (!this.isEnded) await this.openConnection(request);
    } catch {
      this.fail();
    }
  }

  handleSentMessage(text: string) {
    const { dispatch, getState } = this.store;
    const index = getState().liveChat.chatQueue.length;
    const message = text.replace(patterns.emojis, '*').replace(patterns.expletives, '***');
    dispatch(addMessageToChatQueue({ type: 'OUTBOUND', message, activityTime: Date.now() }));
    this.sendMessageListener(index, message);
    // Chatting keeps the customer logged in, as requests to the bank do.
    dispatch(setRequestMadeStatus(true));
  }

  /** Sends what stands in the queue at this index, and marks it there. */
  sendMessageListener(index: number, message: string) {
    const isSent = this.chat?.newMessage(message);
    const mark = isSent ? setLiveChatMessageSentSuccess : setLiveChatMessageSentFailure;
    this.store.dispatch(mark(index));
  }

  typingListener() {
    this.chat?.notifyUserIsTyping();
  }

  end() {
    this.isEnded = true;
    this.hangUp();
  }

  private hangUp() {
    clearTimeout(this.issueTimer);
    this.issueTimer = undefined;
    this.chat?.hangUp();
    this.chat = undefined;
  }

  private fail() {
    this.hangUp();
    if (!this.isEnded) this.store.dispatch(setConnectionStatus('CONNECTION_FAILED'));
  }

  private async createNewChatRequest(): Promise<NewChatRequest> {
    const crmId = await getValueFromToken('crmId');
    if (!crmId) throw new Error('The session names no customer.');
    const { userProfile, liveChatContext } = this.store.getState();
    return {
      attributes: [this.topic.attributeName],
      name: userProfile.firstName,
      lastName: userProfile.lastName,
      topic: this.topic.value,
      customFields: [{ title: 'cifId', value: crmId }],
      workRequestId: liveChatContext.contextId,
    };
  }

  private async openConnection(request: NewChatRequest) {
    const { dispatch } = this.store;
    const socket = await openChatSocket();
    if (this.isEnded) return socket.close();

    this.chat = new OceanaChatWebSocketClient(socket, {
      onOpen: () => {
        if (this.chat?.newChat(request)) dispatch(setConnectionStatus('CONNECTION_SUCCESSFUL'));
        else this.fail();
      },
      onMessage: message => this.receive(message),
      onClose: () => {
        this.hangUp();
        dispatch(setConnectionStatus('CONNECTION_CLOSED'));
      },
    });
  }

  private receive(message: ServiceMessage) {
    const { dispatch, getState } = this.store;
    const participantName = formatLiveChatParticipantName(message.displayName);
    // The service never says that an agent has stopped typing: anything else that it sends means so.
    if (message.isTyping) dispatch(isAgentTyping({ participantName }));
    else if (getState().liveChat.agentTyping) dispatch(isAgentTyping(null));
    if (message.type !== 'notification') return;

    if (message.method === 'newMessage') this.handleIncomingMessage(message, participantName);
    else this.handleParticipantChange(message, participantName);
    const { chatQueue, earlierEntries } = getState().liveChat;
    if (chatQueue.length > earlierEntries) this.autoSendIssueMessage();
  }

  private handleIncomingMessage({ message, timestamp }: ServiceMessage, participantName: string) {
    if (!message) return;
    this.store.dispatch(
      addMessageToChatQueue({ type: 'INBOUND', message, participantName, activityTime: timestamp }),
    );
  }

  private handleParticipantChange(message: ServiceMessage, participantName: string) {
    const change = this.describeChange(message);
    if (!change) return;
    if (change.status === 'SUPERVISOR_OBSERVING_CHAT') this.hiddenUsers.add(message.agentId);
    if (change.event) logEvent(change.event);
    this.store.dispatch(
      addParticipantUpdateToQueue({
        participantStatus: change.status,
        participantName,
        endChat: message.endChatFlag,
        activityTime: Date.now(),
      }),
    );
  }

  private describeChange(message: ServiceMessage) {
    if (message.method === 'newParticipant') return describeJoin(message);
    if (message.method !== 'participantLeave') return undefined;
    const wasHidden = this.hiddenUsers.delete(message.agentId);
    return wasHidden ? undefined : describeLeave(message);
  }

  /** Once; if the line drops before, to the next agent. */
  private autoSendIssueMessage() {
    const { issueMessage } = this;
    if (!issueMessage) return;
    this.issueTimer ??= setTimeout(() => {
      this.issueMessage = undefined;
      this.handleSentMessage(issueMessage);
    }, issueDelay);
  }
}
