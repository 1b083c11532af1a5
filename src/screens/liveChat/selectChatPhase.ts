import type { AppState } from '@/state/rootReducer';

type ChatPhase = 'choosing' | 'preparing' | 'waiting' | 'failed' | 'chatting' | 'ended';

export function selectChatPhase({ liveChat }: AppState): ChatPhase {
  const hasBegun = liveChat.chatQueue.length > 0;
  switch (liveChat.connectionStatus) {
    case null:
      return 'choosing';
    case 'PREPARING_CONNECTION':
      return 'preparing';
    case 'ESTABLISHING_CONNECTION':
    case 'CONNECTION_SUCCESSFUL':
      return hasBegun ? 'chatting' : 'waiting';
    case 'CONNECTION_FAILED':
    case 'CONNECTION_CLOSED':
      return hasBegun ? 'ended' : 'failed';
  }
}
