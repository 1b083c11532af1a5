import type { FieldDescriptor } from './FieldDescriptor';

/**
 * What a form's rules say of its values, in their shape. An empty text is no fault; a record of texts
 * marks its field without printing anything.
 */
export type FormErrors = { readonly [field: string]: string | FormErrors | undefined };

/** Messages by the whole name of their field ("address.city"). */
export type FieldErrors = Readonly<Record<string, string | undefined>>;

export const isFaulty = (error: string | FormErrors | undefined): boolean =>
  typeof error === 'object' ? Object.values(error).some(isFaulty) : Boolean(error);

/** What a field's own rules say of its value. */
export function fieldMessage(
  { validations, required }: Pick<FieldDescriptor, 'validations' | 'required'>,
  value: unknown,
): string | undefined {
  if (!validations) return required && !value ? 'Required' : undefined;

  const text = textOf(value);
  for (const validation of [validations].flat()) {
    const message = validation(text);
    if (message) return message;
  }
  return undefined;
}

export const textOf = (value: unknown): string =>
  value === null || value === undefined ? '' : String(value);
