import type { TextInputChangeEvent } from 'react-native';

/**
 * Told of every change of a field whose text may be replaced by the same digits in another form. A phone
 * leaves the caret where it was by itself.
 */
export function keepCaret(_change: TextInputChangeEvent): void {}
