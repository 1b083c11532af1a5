/** A run of a text; a pair marks it bold. */
export type TextRun = string | { readonly bold: string };

/** A text as data: plain, or in runs of which some stand out. */
export type RichText = string | readonly TextRun[];
