import { Component, type ReactNode, useEffect, useEffectEvent } from 'react';
import { serverError } from '@/state/actions/global/global';
import { useAppDispatch } from '@/state/hooks';

type Props = {
  readonly children: ReactNode;
  /** Takes away what could not be drawn, and the boundary with it. */
  readonly onFailure: () => void;
};

/** Keeps a dialog, menu or message that can't be drawn from taking the app with it. */
export class OverlayBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    const { children, onFailure } = this.props;
    return this.state.hasFailed ? <Failure onFailure={onFailure} /> : children;
  }
}

function Failure({ onFailure }: Pick<Props, 'onFailure'>) {
  const dispatch = useAppDispatch();
  const fail = useEffectEvent(() => {
    onFailure();
    dispatch(serverError());
  });
  useEffect(() => fail(), []);
  return null;
}
