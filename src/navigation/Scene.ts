import type { ComponentType } from 'react';
import type { AppTools } from '@/components/appTools';
import type { KeyboardMode } from '@/platform/keyboard/keyboardMode';
import type { AppState } from '@/state/rootReducer';

/** What a control of the header does. */
export type SceneAction = (tools: AppTools) => void;

/** "light" draws title, controls and status bar in white for a blue ground, "dark" in navy for a light one. */
export type SceneTheme = 'light' | 'dark';

/** One row of the scene table: everything that header, back key and analytics know of a scene. */
export type Scene = {
  /** A getter, so that the screen's code runs only when the scene is first opened. */
  readonly screen: () => ComponentType;
  readonly title?: string | ((state: AppState) => string);
  /** Stands under the title. */
  readonly subtitle?: string;
  readonly theme?: SceneTheme;
  /** Holds while the scene is on top; without it, 'resize'. */
  readonly keyboardMode?: KeyboardMode;
  readonly left?: 'back' | 'logo';
  /** What the header's arrow and the phone's back key do; without it they go back one scene. */
  readonly back?: SceneAction;
  /** Each of these brings its control to the right of the header; a scene has one at most. */
  readonly close?: SceneAction;
  readonly skip?: SceneAction;
  readonly logout?: SceneAction;
};
