/*
 * Plays chat histories into a real store, closes the connection and checks whether the phase comes
 * out as "ended" or "failed". Because the entries go through the app's own actions and reducer,
 * the cases cover how the queue is kept as well as how the selector reads it. Each row gives the
 * words for the test's name, the entries in order of arrival and the phase expected.
 */
import type { ChatQueueEntry, ParticipantStatus } from '@/shared/types/liveChat';
import { setConnectionStatus } from '@/state/actions/liveChat/chatUpdates';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { selectChatPhase } from './selectChatPhase';

/**
 * Builds an entry about an agent's coming or going. `endChat` is true in just one row, where the
 * chat stays "ended" although the customer writes once more afterwards.
 */
const change = (participantStatus: ParticipantStatus, endChat = false): ChatQueueEntry => ({
  participantStatus,
  participantName: 'Ann L.',
  endChat,
  activityTime: 1,
});
const words = (type: 'INBOUND' | 'OUTBOUND'): ChatQueueEntry => ({
  type,
  message: 'Hello?',
  activityTime: 1,
});
/**
 * These objects are queued repeatedly, so two joins carry the same name. With two joins and one
 * leave the chat is still expected to be "failed", so the outcome can't rest on telling agents
 * apart by name.
 */
const joined = change('AGENT_JOINED_CHAT');
const left = change('AGENT_LEFT_CHAT');
const passedOn = change('TRANSFERING_TO_NEW_AGENT');
/** In place of an entry: the line dropped here, and was taken up again. */
const newLine = 'PREPARING_CONNECTION';

// In the longest row the marker parts the first join from what follows. After it come a join, a
// transfer, two joins and two leaves, and the chat counts as ended although the join before the
// marker was never matched by a leave.
test.each<[string, readonly (ChatQueueEntry | typeof newLine)[], string]>([
  ['before anybody came', [], 'failed'],
  ['on an agent', [joined, words('OUTBOUND')], 'failed'],
  ['on the way to a colleague', [joined, passedOn], 'failed'],
  ['after the agent had left', [joined, left, words('OUTBOUND')], 'ended'],
  ['on a colleague to whom the agent had left it', [joined, joined, left], 'failed'],
  ['after all had left', [joined, newLine, joined, passedOn, joined, joined, left, left], 'ended'],
  ['on whoever stayed when the agent left', [joined, left, words('INBOUND')], 'failed'],
  ['after the last word', [joined, change('AGENT_LEFT_CHAT', true), words('INBOUND')], 'ended'],
])('a line that drops %s', (_, entries, phase) => {
  // A new store for each row, so that no entries or connection status carry over from the row
  // before.
  const { dispatch, getState } = createAppStore();
  const add = actionTypes.LiveChat.ADD_PARTICIPANT_UPDATE_TO_CHAT_QUEUE;
  for (const entry of entries) {
    // The marker is sent as a connection status and adds nothing to the queue; whatever else is in
    // the list goes in as an entry.
    dispatch(entry === newLine ? setConnectionStatus(entry) : { type: add, payload: entry });
  }
  // Closing comes last, as the selector weighs the entries for "ended" or "failed" only once the
  // connection is closed or has failed.
  dispatch(setConnectionStatus('CONNECTION_CLOSED'));
  expect(selectChatPhase(getState())).toBe(phase);
});
