/** The "mailto:" address of a prepared mail. */
export function mailAddress({ to, subject, body }: { to: string; subject: string; body: string }) {
  return `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
}
