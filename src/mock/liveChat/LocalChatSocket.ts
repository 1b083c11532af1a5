import { type ChatSocket, readyStates } from '@/networkRequests/chat/ChatSocket';
import { channel } from '@/shared/events/channel';
import { agentLines, estimatedWaitTime } from './localAgent';

const agent = { agentId: 'local-agent', displayName: 'Simone Grant' };

/** In milliseconds. */
const moment = 150;
const readingTime = 500;
const writingTime = 1500;

type SocketEvent = { readonly type: string; readonly data?: string };

/** The contact centre inside the app: one agent, who joins after the wait and answers by heart. */
export class LocalChatSocket implements ChatSocket {
  readyState: number = readyStates.connecting;

  private readonly events = channel<SocketEvent>();
  private readonly timers: ReturnType<typeof setTimeout>[] = [];
  private linesSaid = 0;

  constructor() {
    this.after(moment, () => {
      this.readyState = readyStates.open;
      this.events.send({ type: 'open' });
    });
  }

  addEventListener(type: string, listener: (event: SocketEvent) => void) {
    this.events.listen(event => event.type === type && listener(event));
  }

  send(text: string) {
    const { method } = JSON.parse(text).body;
    if (method === 'requestChat') this.after(estimatedWaitTime * 1000, () => this.join());
    if (method === 'newMessage') this.answer();
    if (method === 'ping') this.after(0, () => this.notify({ method: 'ping' }));
    if (method === 'closeConversation') this.close();
  }

  close() {
    if (this.readyState === readyStates.closed) return;
    this.readyState = readyStates.closed;
    for (const timer of this.timers) clearTimeout(timer);
    this.events.send({ type: 'close' });
  }

  private join() {
    this.notify({ method: 'newParticipant', ...agent, role: 'active_participant' });
    this.answer();
  }

  private answer() {
    const message = agentLines[Math.min(this.linesSaid, agentLines.length - 1)];
    this.linesSaid += 1;
    this.after(readingTime, () => this.notify({ method: 'isTyping', ...agent, isTyping: true }));
    this.after(readingTime + writingTime, () =>
      this.notify({ method: 'newMessage', ...agent, message, timestamp: Date.now() }),
    );
  }

  private notify(body: object) {
    const data = JSON.stringify({ apiVersion: '1.0', type: 'notification', body });
    this.events.send({ type: 'message', data });
  }

  private after(milliseconds: number, act: () => void) {
    this.timers.push(setTimeout(act, milliseconds));
  }
}
