import { type CSSProperties, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { FocusRegion } from '../keyboard/FocusRegion.web';
import type { Stack, ViewStackProps } from './ViewStack';

interface OpenView {
  key: number;
  name: string;
  params?: object | undefined;
}

/** What is open changes at once, and is drawn after: whoever moves twice moves from where they are. */
function openViews(first: string) {
  let views: readonly OpenView[] = [{ key: 0, name: first }];
  let offered: ViewStackProps['views'] = [];
  let lastKey = 0;
  const listeners = new Set<() => void>();

  function change(next: readonly OpenView[]) {
    views = next;
    for (const listener of listeners) listener();
  }
  /** Opens a view on those below it. A name that isn't offered changes nothing. */
  function open(below: readonly OpenView[], name: string, params: object | undefined) {
    if (!offered.some(view => view.name === name)) return;
    lastKey += 1;
    change([...below, { key: lastKey, name, params }]);
  }
  const stack: Stack = {
    routes: () => views,
    push: (name, params) => open(views, name, params),
    replace: (name, params) => open(views.slice(0, -1), name, params),
    pop: count => change(views.slice(0, -count)),
    reset: (name, params) => open([], name, params),
  };
  return {
    stack,
    offer(views: ViewStackProps['views']) {
      offered = views;
    },
    read: () => views,
    listen(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export function ViewStack({ views, onReady, onMoved }: ViewStackProps) {
  const [{ stack, offer, read, listen }] = useState(() => openViews(views[0]?.name ?? ''));
  const opened = useSyncExternalStore(listen, read);
  const drawn = useRef(opened);

  useEffect(() => offer(views), [offer, views]);
  useEffect(() => onReady(stack), [onReady, stack]);
  useEffect(() => {
    if (drawn.current === opened) return;
    drawn.current = opened;
    onMoved();
  }, [opened, onMoved]);

  return (
    <>
      {opened.map(({ key, name, params }) => {
        const isCovered = key !== opened.at(-1)?.key;
        return (
          <FocusRegion key={key} isActive={!isCovered} style={isCovered ? covered : undefined}>
            {views.find(view => view.name === name)?.draw(params)}
          </FocusRegion>
        );
      })}
    </>
  );
}

// Keeps its place in every list, which is lost where nothing is laid out.
const covered: CSSProperties = { visibility: 'hidden' };
