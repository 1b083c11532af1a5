import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Container } from '@/components/Container';
import { useHeaderHeight } from '@/components/useHeaderHeight';

type Props = { readonly children: ReactNode; readonly showBackgroundGraphics?: boolean };

/** The light ground of the enrolment's screens. Their content begins under the scene's header. */
export function SignUpGround({ children, showBackgroundGraphics }: Props) {
  const height = useHeaderHeight();
  return (
    <Container showBackgroundGraphics={showBackgroundGraphics}>
      <View style={{ height }} />
      {children}
    </Container>
  );
}
