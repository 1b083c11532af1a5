import type { keepCaret as KeepCaret } from './caret';

/** A browser moves the caret to the end of a replaced text, so it is put back between the same digits. */
export const keepCaret: typeof KeepCaret = ({ nativeEvent }) => {
  if (!isDomChange(nativeEvent)) return;
  const { target: input, inputType } = nativeEvent;
  if (input.selectionStart === null) return;

  const typed = input.value;
  const digitsAfter = typed.slice(input.selectionStart).replace(/\D/g, '').length;
  queueMicrotask(() => {
    if (input.value === typed) return;
    const position = placeOfCaret(input.value, digitsAfter, inputType === 'deleteContentForward');
    input.setSelectionRange(position, position);
  });
};

/** Right behind the last digit before it, so that no separator stops the deleting key; or right before the next. */
export function placeOfCaret(text: string, digitsAfter: number, isForward: boolean): number {
  const digits = [...text.matchAll(/\d/g)].map(({ index }) => index);
  const next = digits.length - digitsAfter;
  const before = digits[next - 1];
  return isForward || before === undefined ? (digits[next] ?? text.length) : before + 1;
}

type DomChange = { readonly target: HTMLInputElement; readonly inputType: string };

const isDomChange = (event: unknown): event is DomChange =>
  typeof event === 'object' && event !== null && 'inputType' in event;
