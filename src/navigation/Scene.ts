import type { ComponentType } from 'react';
import type { AppState } from '../state/rootReducer';
import type { AppDispatch } from '../state/thunk';
import type { router } from './router';

/** What a control's action may use. */
export type SceneTools = {
  readonly dispatch: AppDispatch;
  readonly getState: () => AppState;
  readonly router: typeof router;
};

export type SceneAction = (tools: SceneTools) => void;

/** "light" draws white controls for the blue gradient, "dark" navy ones for light backgrounds. */
export type SceneTheme = 'light' | 'dark';

/** One row of the scene table: everything that header, back key and analytics know of a scene. */
export type Scene = {
  /** Loaded when the scene is first opened. */
  readonly screen: ComponentType;
  readonly title?: string | ((state: AppState) => string);
  /** Stands under the title. */
  readonly subtitle?: string;
  readonly theme?: SceneTheme;
  readonly left?: 'back' | 'logo';
  readonly right?: 'close' | 'skip' | 'logout';
  /** What the header's arrow and the phone's back key do; without it they go back one scene. */
  readonly back?: SceneAction;
  readonly close?: SceneAction;
  readonly skip?: SceneAction;
};
