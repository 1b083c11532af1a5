import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FocusScopeProps } from './FocusScope';

/** The newest one holds the focus. */
const scopes: HTMLElement[] = [];

export function FocusScope({ children, label, onEscape }: FocusScopeProps) {
  const ref = useRef<HTMLDivElement>(null);
  const leaveScope = useEffectEvent(onEscape);
  // Read first, because a field inside may take the focus as soon as it is drawn.
  const [before] = useState(() => globalThis.document?.activeElement);

  useEffect(() => {
    const scope = ref.current;
    if (!scope) return;
    const page = scope.ownerDocument;

    const holdFocus = ({ target }: FocusEvent) => {
      const isOutside = target instanceof Node && !scope.contains(target);
      if (isOutside && scopes.at(-1) === scope) scope.focus();
    };
    const leave = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || scopes.at(-1) !== scope) return;
      // One press closes one scope, though that makes another the newest.
      event.stopImmediatePropagation();
      leaveScope();
    };

    scopes.push(scope);
    if (!scope.contains(page.activeElement)) scope.focus();
    page.addEventListener('focusin', holdFocus);
    // Heard on the way in, because text fields keep their keys from the page.
    page.addEventListener('keydown', leave, true);
    return () => {
      scopes.splice(scopes.indexOf(scope), 1);
      page.removeEventListener('focusin', holdFocus);
      page.removeEventListener('keydown', leave, true);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [before]);

  return (
    <div ref={ref} role="dialog" aria-modal aria-label={label} tabIndex={-1} style={fill}>
      {children}
    </div>
  );
}

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  outline: 'none',
};
