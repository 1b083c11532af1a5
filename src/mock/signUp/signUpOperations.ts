/*
 * Answers the sign-up calls without keeping any state, so the same input gives the same outcome
 * each time. Groups of digits within a card number decide the card checks, and exact usernames
 * decide the others.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import type { CardCheck } from '@/shared/types/signUp';
import { customer } from '../customer';
import { type Refusal, refusals, refuse } from '../refusals';

/** The lowest of the groups that a number contains decides. */
const groupIn = (number: string, groups: object) =>
  Object.keys(groups).find(group => number.includes(group)) ?? '';

/**
 * Whole-number keys are listed in ascending order however they are written, and `groupIn` relies
 * on that: a card number with both 500 and 404 in it gets 404.
 */
const refusedCards: Readonly<Record<string, Refusal>> = {
  400: 400,
  403: 403,
  404: 404,
  409: 409,
  412: 412,
  500: 500,
  502: 502,
  509: 400,
};

const ordinaryCard: CardCheck = { cardType: 'VISA', pinSet: true, isVirtual: false };

/**
 * An entry is either the card's description or the key of a refusal. A group can fail differently
 * from `refusedCards`: 404 means `cardNotFound` here and the plain 404 there.
 */
const checkedCards: Readonly<Record<string, CardCheck | Refusal>> = {
  111: { ...ordinaryCard, isVirtual: true },
  222: { ...ordinaryCard, pinSet: false },
  333: { cardType: 'LUMIO', pinSet: false, isVirtual: false },
  404: 'cardNotFound',
  409: 'profileExists',
  500: 'cardCheckFailed',
  600: 'ageInvalid',
};

const takenUsernames: Readonly<Record<string, Refusal>> = {
  marlon: 409,
  timeout: 'nothing',
  error: 500,
  unexpected: 403,
};

const refusedUsers: Readonly<Record<string, Refusal>> = {
  notFound: 404,
  existing: 409,
  badCode: 403,
  error400: 400,
  error401: 401,
  error502: 502,
  error: 500,
  timeout: 'nothing',
  invalidPin: 'invalidPin',
  pinCooldown: 'pinCooldown',
  pinLocked: 'pinLocked',
  invalidAge: 'ageInvalid',
};

export const signUpOperations = {
  verifyCard: async debitSubString => {
    // A number without a listed group counts as an ordinary card.
    const outcome = checkedCards[groupIn(debitSubString, checkedCards)] ?? ordinaryCard;
    if (typeof outcome !== 'object') throw refusals[outcome];
    return outcome;
  },
  verifyUser: async () => {},
  notifyUser: async () => {},
  generateAccessCode: async debitCardNumber => {
    refuse(refusedCards, groupIn(debitCardNumber, refusedCards));
    return { email: 'm*****t@example.com', crmId: customer.crmId };
  },
  // The two username tables differ: 'notFound' passes here and fails only in `createUsername`,
  // while 'error' fails in both.
  checkUsername: async username => refuse(takenUsernames, username),
  createUsername: async ({ username }) => refuse(refusedUsers, username),
} satisfies Partial<BankApi>;
