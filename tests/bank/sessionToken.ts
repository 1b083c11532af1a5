/** A session token as the bank makes it, unsigned, for an answer's `authorization` header. */
export function sessionToken(claims: Readonly<Record<string, unknown>>): string {
  const part = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');
  return `Bearer ${part({ alg: 'HS512' })}.${part(claims)}.signature`;
}
