import type { keepCaret as KeepCaret } from './caret';

/** A browser moves the caret to the end of a replaced text, so it is put back as far from there as it was. */
export const keepCaret: typeof KeepCaret = input => {
  if (!isDomInput(input) || input.selectionStart === null) return;
  const fromEnd = input.value.length - input.selectionStart;
  if (fromEnd === 0) return;
  queueMicrotask(() => {
    const position = Math.max(0, input.value.length - fromEnd);
    input.setSelectionRange(position, position);
  });
};

const isDomInput = (input: unknown): input is HTMLInputElement =>
  typeof input === 'object' && input !== null && 'setSelectionRange' in input;
