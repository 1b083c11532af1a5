import type { ReactNode } from 'react';

type Layer = { readonly id: string; readonly content: ReactNode };

let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  for (const listener of listeners) listener();
}

/** What stands over the scenes now, the newest last. */
export const openLayers = {
  read: () => layers,

  listen(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  show(layer: Layer) {
    const isOpen = layers.some(({ id }) => id === layer.id);
    change(isOpen ? layers.map(open => (open.id === layer.id ? layer : open)) : [...layers, layer]);
  },

  hide(id: string) {
    change(layers.filter(layer => layer.id !== id));
  },
};
