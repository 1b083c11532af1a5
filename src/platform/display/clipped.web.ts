// A browser would scroll what is only hidden, to a control that gets the focus while it slides in.
export const clipped = { overflow: 'clip' };
