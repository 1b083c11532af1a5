import { buildWebSocketUrl, type ChatSocket } from '@/networkRequests/chat/ChatSocket';
import { env } from '@/shared/environment';

/** Begins to connect. Rejects where the build knows no chat service. */
export async function openChatSocket(): Promise<ChatSocket> {
  if (env.WEB_CHAT_HOST) return new WebSocket(buildWebSocketUrl(env.WEB_CHAT_HOST));

  // Written out as for the local bank, so that the bundler leaves it out of what customers get.
  const hasStandIn =
    process.env.NODE_ENV === 'production' && process.env.EXPO_OS !== 'web'
      ? process.env.EXPO_PUBLIC_PROFILE === 'local'
      : process.env.EXPO_PUBLIC_PROFILE !== 'production';
  if (hasStandIn && env.LOCAL_SERVER) {
    const { LocalChatSocket } = await import('@/mock/liveChat/LocalChatSocket');
    return new LocalChatSocket();
  }
  throw new Error('There is no chat host.');
}
