import { createContext, useContext } from 'react';
import type { SceneName } from '@/routing/sceneNames';
import type { SceneParams } from '@/routing/sceneParams';

/** The parameters that the scene around a component was opened with. */
export const SceneParamsContext = createContext<object | undefined>(undefined);

type ParamsOf<Name extends SceneName> = Name extends keyof SceneParams
  ? SceneParams[Name]
  : undefined;

/** What this scene was opened with. */
export function usePassedProps<Name extends SceneName>(_scene: Name): ParamsOf<Name> {
  return useContext(SceneParamsContext) as ParamsOf<Name>;
}
