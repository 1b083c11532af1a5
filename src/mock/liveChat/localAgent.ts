/** Seconds until the agent joins. */
export const estimatedWaitTime = 5;

/** The greeting, then one answer for each message; the last one is repeated. */
export const agentLines = [
  'Hello, and welcome to ZAV Customer Care. How may I help you?',
  'Thank you for telling me. Could you give me a few more details?',
  'I have made a note of that, and our team will look into it.',
  'Is there anything else I can help you with today?',
];
