import AUD from 'country-flag-icons/string/3x2/AU';
import AWG from 'country-flag-icons/string/3x2/AW';
import BBD from 'country-flag-icons/string/3x2/BB';
import BMD from 'country-flag-icons/string/3x2/BM';
import BZD from 'country-flag-icons/string/3x2/BZ';
import CAD from 'country-flag-icons/string/3x2/CA';
import ANG from 'country-flag-icons/string/3x2/CW';
import EUR from 'country-flag-icons/string/3x2/EU';
import GBP from 'country-flag-icons/string/3x2/GB';
import JMD from 'country-flag-icons/string/3x2/JM';
import JPY from 'country-flag-icons/string/3x2/JP';
import KYD from 'country-flag-icons/string/3x2/KY';
import TTD from 'country-flag-icons/string/3x2/TT';
import USD from 'country-flag-icons/string/3x2/US';
import { flag } from './flag';

// The East Caribbean dollar belongs to a union of islands, which the flag set doesn't know.
const XCD =
  '<svg viewBox="0 0 30 20"><path fill="#cfe8b4" d="M0 0h30v20H0z"/><circle cx="15" cy="10" r="7" fill="#1d7a44"/><circle cx="15" cy="10" r="4.6" fill="#fff"/><circle cx="15" cy="10" r="3.2" fill="#f28c28"/></svg>';

const unknown =
  '<svg viewBox="0 0 30 20"><path fill="#e7edf1" d="M0 0h30v20H0z"/><g fill="none" stroke="#9ba4b2" stroke-width="1.2"><circle cx="15" cy="10" r="6"/><path d="M9 10h12M15 4c-5 4-5 8 0 12c5-4 5-8 0-12z"/></g></svg>';

export const flags = {
  ANG: flag(ANG),
  AUD: flag(AUD),
  AWG: flag(AWG),
  BBD: flag(BBD),
  BMD: flag(BMD),
  BZD: flag(BZD),
  CAD: flag(CAD),
  EUR: flag(EUR),
  GBP: flag(GBP),
  JMD: flag(JMD),
  JPY: flag(JPY),
  KYD: flag(KYD),
  TTD: flag(TTD),
  USD: flag(USD),
  XCD: flag(XCD),
  default: flag(unknown),
};
