export interface Placed {
  /** Where it stands, as an SVG transform. */
  at?: string;
}
