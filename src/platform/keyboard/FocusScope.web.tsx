/*
 * Keeps the keyboard's focus inside a dialog while its region is the top one. Document-wide
 * listeners compare topRegion() with this scope's element, so of several mounted scopes only the
 * one on top acts. A focus change then calls focusTopRegion, Tab goes round through circle, and
 * Escape reaches the latest onEscape.
 */
import { useEffect, useEffectEvent, useId } from 'react';
import { FocusRegion, focusTopRegion, topRegion } from './FocusRegion.web';
import type { FocusScopeProps } from './FocusScope';

export function FocusScope({ children, label, isActive, onEscape }: FocusScopeProps) {
  const id = useId();
  // Reads the newest onEscape without adding the listeners again, which would change their order.
  // Without onEscape, Escape is still kept from later listeners.
  const leaveScope = useEffectEvent(() => onEscape?.());

  useEffect(() => {
    const scope = globalThis.document?.getElementById(id);
    if (!scope) return;

    const holdFocus = () => {
      if (topRegion() === scope) focusTopRegion();
    };
    const takeKey = (event: KeyboardEvent) => {
      if (topRegion() !== scope) return;
      if (event.key === 'Tab') circle(scope, event);
      if (event.key !== 'Escape') return;
      // One press closes one scope, though that brings another to the top.
      event.stopImmediatePropagation();
      leaveScope();
    };

    document.addEventListener('focusin', holdFocus);
    // Heard on the way in, because text fields keep their keys from the page.
    document.addEventListener('keydown', takeKey, true);
    return () => {
      document.removeEventListener('focusin', holdFocus);
      document.removeEventListener('keydown', takeKey, true);
    };
  }, [id]);

  return (
    <FocusRegion
      id={id}
      role="dialog"
      aria-modal={isActive}
      aria-label={label}
      isActive={isActive}
      inert={!isActive}
    >
      {children}
    </FocusRegion>
  );
}

/** Where Tab would leave the scope, it goes to the other end. */
function circle(scope: HTMLElement, tab: KeyboardEvent) {
  const stops = [...scope.querySelectorAll<HTMLElement>('*')].filter(isStop);
  if (tab.shiftKey) stops.reverse();

  const focused = document.activeElement;
  // Shift+Tab looks backwards. From the dialog element itself, Tab finds stops ahead, but
  // Shift+Tab finds none and goes to the last.
  const ahead = tab.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  const isAhead = (stop: HTMLElement) =>
    Boolean(focused && focused.compareDocumentPosition(stop) & ahead);
  if (scope.contains(focused) && stops.some(isAhead)) return;

  tab.preventDefault();
  // With no stop at all, Tab does nothing.
  stops[0]?.focus();
}

/**
 * The extra option also rules out elements with visibility: hidden.
 */
const isStop = (element: HTMLElement) =>
  element.tabIndex >= 0 &&
  !element.matches(':disabled') &&
  element.checkVisibility({ visibilityProperty: true });
