import { isRecord } from '@/shared/isRecord';
import { safelyParseString, textOf } from '@/shared/texts/strings';

/** What the chat service says. A text that it leaves out is empty. */
export type ServiceMessage = {
  /** "notification", "acknowledgement" or "error". */
  readonly type: string;
  readonly method: string;
  readonly agentId: string;
  readonly displayName: string;
  readonly role: string;
  readonly isTyping: boolean;
  readonly message: string;
  readonly timestamp: number | string;
  readonly leaveReason: string;
  readonly endChatFlag: boolean;
  /** The agents who are in the chat. */
  readonly participantIds: readonly string[];
  /** Of an error. */
  readonly code: number;
  readonly needToClose: boolean;
};

/** Undefined for what isn't JSON or has no body. */
export function readServiceMessage(data: unknown): ServiceMessage | undefined {
  const envelope = safelyParseString(textOf(data));
  if (!isRecord(envelope) || !isRecord(envelope.body)) return undefined;

  const { body } = envelope;
  const participants: readonly unknown[] = Array.isArray(body.participants)
    ? body.participants
    : [];
  return {
    type: textOf(envelope.type),
    method: textOf(body.method),
    agentId: textOf(body.agentId),
    displayName: textOf(body.displayName),
    role: textOf(body.role),
    isTyping: Boolean(body.isTyping),
    message: textOf(body.message),
    timestamp: typeof body.timestamp === 'number' ? body.timestamp : textOf(body.timestamp),
    leaveReason: textOf(body.leaveReason),
    endChatFlag: body.endChatFlag === true,
    participantIds: participants.filter(isRecord).map(({ id }) => textOf(id)),
    code: Number(body.code),
    needToClose: body.needToClose === true,
  };
}
