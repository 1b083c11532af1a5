/**
 * For a view or text whose changes a screen reader should tell. Android reads no `aria-live` on a text,
 * and leaves out a view that only lays out others. iOS knows no such thing: see `announce`.
 */
export const liveRegion = { accessibilityLiveRegion: 'polite', collapsable: false } as const;
