import { type ComponentProps, type CSSProperties, useEffect, useRef } from 'react';

type Props = Omit<ComponentProps<'div'>, 'ref'> & { readonly isActive: boolean };

const lastFocused = new WeakMap<HTMLElement, HTMLElement>();

/**
 * A scene or a layer, which fills its place. Whenever one comes or goes, the one on top takes the focus:
 * where it last had it, else as a whole.
 */
export function FocusRegion({ isActive, style, ...props }: Props) {
  const ref = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!ref.current || !isActive) return;
    focusTopRegion();
    return focusTopRegion;
  }, [isActive]);

  return (
    <div
      {...props}
      ref={ref}
      data-focus-region={isActive}
      aria-hidden={!isActive}
      tabIndex={-1}
      onFocus={({ target, currentTarget }) => {
        if (target !== currentTarget) lastFocused.set(currentTarget, target);
      }}
      style={{ ...fill, ...style }}
    />
  );
}

/** What is drawn last lies on top. */
export const topRegion = () =>
  [...document.querySelectorAll<HTMLElement>('[data-focus-region="true"]')].at(-1);

export function focusTopRegion() {
  const region = topRegion();
  if (!region) return;
  // The control that had it may be gone or disabled by now.
  for (const place of [lastFocused.get(region), region]) {
    if (!region.contains(document.activeElement)) place?.focus({ preventScroll: true });
  }
}

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  outline: 'none',
};
