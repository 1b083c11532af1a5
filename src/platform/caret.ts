import type { TextInput } from 'react-native';

/**
 * Called when a field's text is about to be replaced by the same text in another form. A phone leaves the
 * caret where it was by itself.
 */
export function keepCaret(_input: TextInput | null): void {}
