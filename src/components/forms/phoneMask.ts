import { AsYouType } from 'libphonenumber-js/min';
import { digitsOf } from '@/shared/texts/strings';

/** The international form of the digits typed so far: 1876555 gives +1 876 555. */
export function phoneMask(text: string): string | undefined {
  const typed = text.trimStart();
  if (!typed) return '';
  const plus = typed.indexOf('+');
  if (plus > 0 && plus < typed.length - 1) return undefined;
  return new AsYouType().input(`+${digitsOf(typed)}`);
}
