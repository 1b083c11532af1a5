import type { ReactNode } from 'react';
import { watched } from '@/shared/events/watched';

type Layer = {
  readonly id: string;
  readonly draw: (isCovered: boolean) => ReactNode;
  readonly isClosing: boolean;
};

const layers = watched<readonly Layer[]>([]);

/** What stands over the scenes now, the newest last. */
export const openLayers = {
  read: layers.read,
  listen: layers.listen,

  show(layer: Layer) {
    const before = layers.read();
    const isOpen = before.some(({ id }) => id === layer.id);
    layers.change(
      isOpen ? before.map(open => (open.id === layer.id ? layer : open)) : [...before, layer],
    );
  },

  hide(id: string) {
    layers.change(layers.read().filter(layer => layer.id !== id));
  },
};

/** How many layers stand above all of these. */
export const topLayers = watched(0);
