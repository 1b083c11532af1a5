import { Component, createElement } from 'react';
import { errorMessages } from '@/shared/texts/texts';
import type { Scene } from './Scene';
import { SceneHeader } from './SceneHeader';
import { SceneNotice } from './SceneNotice';

type Props = { readonly scene: Scene };

/** Keeps a scene that can't be drawn from taking the app with it; its header leads out. */
export class SceneBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    const { scene } = this.props;
    const { hasFailed } = this.state;
    // Some scenes draw the way out themselves.
    const headed: Scene = hasFailed ? { left: 'back', ...scene } : scene;
    return (
      <>
        {hasFailed ? <SceneNotice words={errorMessages.serverError} /> : <Screen scene={scene} />}
        <SceneHeader scene={headed} />
      </>
    );
  }
}

/** Below the boundary, which so also catches code that fails when it first runs. */
function Screen({ scene }: Props) {
  return createElement(scene.screen());
}
