import { type ComponentType, useEffect, useState } from 'react';

type Code = { loaded?: ComponentType; readonly load: () => Promise<ComponentType> };

/**
 * A screen whose code is loaded when its scene is first opened. Written out because `lazy` would hold
 * it back for 300 ms, however soon the code is there.
 */
export function screen<Name extends string>(
  load: () => Promise<Readonly<Record<Name, ComponentType>>>,
  name: Name,
): ComponentType {
  const code: Code = {
    async load() {
      const loaded = (await load())[name];
      code.loaded = loaded;
      return loaded;
    },
  };
  return () => <Loaded code={code} />;
}

function Loaded({ code }: { readonly code: Code }) {
  const [Screen, setScreen] = useState(() => code.loaded);

  useEffect(() => {
    if (Screen) return;
    code.load().then(
      loaded => setScreen(() => loaded),
      // Thrown while drawing, where the scene's boundary catches it.
      error =>
        setScreen(() => {
          throw error;
        }),
    );
  }, [code, Screen]);

  return Screen && <Screen />;
}
