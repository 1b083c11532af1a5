import type { ReactNode } from 'react';
import { Container } from './Container';
import { HeaderBand } from './grounds/HeaderBand';

/** A screen that begins below the scene's header, with the blue band on which the title stands. */
export const Page = ({ children }: { readonly children: ReactNode }) => (
  <Container>
    <HeaderBand />
    {children}
  </Container>
);
