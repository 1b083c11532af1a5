import { date, dateTimeFormats } from '@/shared/dates/dates';
import type { ChatQueueEntry, ParticipantUpdate } from '@/shared/types/liveChat';

const kindOf = (entry: ChatQueueEntry) =>
  'message' in entry ? entry.type : entry.participantStatus;

/** Entries of one kind that follow each other are drawn as a group. */
export const endsGroup = (entry: ChatQueueEntry, next: ChatQueueEntry | undefined) =>
  !next || kindOf(next) !== kindOf(entry);

/** Only the service ends a chat for good; a line that drops can be taken up again. */
export const endsChat = (entry: ChatQueueEntry) =>
  'endChat' in entry && entry.endChat && entry.participantStatus === 'AGENT_LEFT_CHAT';

/** How many more are there to help the customer after an entry of this kind. */
const arrivals: Partial<Record<string, number>> = {
  AGENT_JOINED_CHAT: 1,
  SUPERVISOR_JOINED_CHAT: 1,
  AGENT_LEFT_CHAT: -1,
  TRANSFERING_TO_NEW_AGENT: -1,
};

/** Nothing is left to take up where nobody has been heard of since the last agent left. */
export function isOver(transcript: readonly ChatQueueEntry[]): boolean {
  const latestNews = transcript.findLast(newsOf);
  const hasLeft = latestNews !== undefined && kindOf(latestNews) === 'AGENT_LEFT_CHAT';
  const staying = transcript.reduce((sum, entry) => sum + (arrivals[kindOf(entry)] ?? 0), 0);
  return (hasLeft && staying <= 0) || transcript.some(endsChat);
}

export const timeOf = ({ activityTime }: ChatQueueEntry) =>
  activityTime ? date(activityTime).format(dateTimeFormats.time.short) : null;

export const nameOrAgent = (participantName: string) => participantName || 'Agent';

/** Undefined for what the customer isn't told. */
export const noticeOf = ({ participantStatus, participantName }: ParticipantUpdate) =>
  ({
    AGENT_JOINED_CHAT: `${nameOrAgent(participantName)} has joined the chat`,
    AGENT_LEFT_CHAT: 'Agent has left the chat',
    SUPERVISOR_JOINED_CHAT: 'Supervisor has joined the chat',
    SUPERVISOR_OBSERVING_CHAT: undefined,
    TRANSFERING_TO_NEW_AGENT: 'Transferring to another agent.\nPlease remain in the chat.',
  })[participantStatus];

/** What somebody who only listens must hear of an entry; nothing of their own words. */
export function newsOf(entry: ChatQueueEntry) {
  if (!('message' in entry)) return noticeOf(entry);
  const { type, participantName = '', message } = entry;
  return type === 'INBOUND' ? `${nameOrAgent(participantName)}: ${message}` : undefined;
}
