import type { ServiceMessage } from '@/networkRequests/chat/readServiceMessage';
import type { ParticipantStatus } from '@/shared/types/liveChat';

/** Agents are known by their first name and an initial: "Ann Lee" as "Ann L.". */
export function formatLiveChatParticipantName(displayName: string): string {
  const [first = '', second] = displayName.trim().split(/\s+/);
  return second ? `${first} ${[...second][0]}.` : first;
}

/** What becomes of a join or a leave: an entry of the transcript, and what analytics are told. */
type ParticipantChange = { readonly status: ParticipantStatus; readonly event?: string };

export function describeJoin({ role }: ServiceMessage): ParticipantChange | undefined {
  switch (role) {
    case 'active_participant':
      return { status: 'AGENT_JOINED_CHAT' };
    case 'supervisor_observe':
      return { status: 'SUPERVISOR_OBSERVING_CHAT' };
    case 'supervisor_barge':
      return { status: 'SUPERVISOR_JOINED_CHAT', event: 'Live_Chat_Supervisor_Joined_Chat' };
    default:
      return undefined;
  }
}

export function describeLeave(leave: ServiceMessage): ParticipantChange | undefined {
  const { agentId, leaveReason, participantIds } = leave;
  if (leaveReason === 'ESCALATE' || participantIds.includes(agentId)) return undefined;
  if (participantIds.length > 0) {
    return { status: 'AGENT_LEFT_CHAT', event: 'Live_Chat_Agent_Ended_Chat' };
  }
  // The customer goes back into a queue, and hears of it when the next agent joins.
  if (leaveReason === 'TRANSFER' || leaveReason === 'REQUEUE') return undefined;
  return {
    status: leaveReason === 'TRANSFER_TO_USER' ? 'TRANSFERING_TO_NEW_AGENT' : 'AGENT_LEFT_CHAT',
  };
}
