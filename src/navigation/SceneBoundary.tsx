import { Component, type ReactNode } from 'react';
import { errorMessages } from '../shared/texts';
import { SceneNotice } from './SceneNotice';

type Props = { readonly children: ReactNode };

/** Keeps a scene that can't be drawn from taking the app with it; its header still leads out. */
export class SceneBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <SceneNotice words={errorMessages.serverError} />;
  }
}
