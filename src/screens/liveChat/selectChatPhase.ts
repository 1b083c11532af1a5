/*
 * Works out which phase the live chat is in from the connection status and, where that isn't
 * enough, from the entries that arrived on the present line. `earlierEntries` is the count of
 * entries at the front of the queue that belong to lines before it.
 */
import type { AppState } from '@/state/rootReducer';
import { isOver } from './conversation/describeEntry';

type ChatPhase = 'choosing' | 'preparing' | 'waiting' | 'failed' | 'chatting' | 'ended';

/** A chat whose line has dropped goes through the same phases again, under its transcript. */
export function selectChatPhase({ liveChat }: AppState): ChatPhase {
  const { chatQueue, connectionStatus, earlierEntries } = liveChat;
  // There is no default case: under strict null checks, a status added to the type fails to
  // compile here until it is given a phase.
  switch (connectionStatus) {
    case null:
      return 'choosing';
    case 'PREPARING_CONNECTION':
      return 'preparing';
    case 'ESTABLISHING_CONNECTION':
    case 'CONNECTION_SUCCESSFUL':
      // With 5 earlier entries, a queue of 5 is still waiting and a queue of 6 is chatting.
      // Comparing with 0 instead would skip the waiting phase after a reconnection.
      return chatQueue.length > earlierEntries ? 'chatting' : 'waiting';
    case 'CONNECTION_FAILED':
    case 'CONNECTION_CLOSED':
      // Earlier entries are cut off first, so that an agent's leaving on a former line doesn't
      // make this one look finished. If nothing has arrived on this line, the phase is "failed".
      return isOver(chatQueue.slice(earlierEntries)) ? 'ended' : 'failed';
  }
}
