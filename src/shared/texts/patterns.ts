/** Patterns that texts are tested against, with the words for the customer where they are shown. */
export const patterns = {
  /** Each half of a character outside the basic plane, so that one emoji gives two matches. */
  emojis: /[\uD800-\uDFFF]/g,
  expletives:
    /\b(damn|crap|hell|raas|bombo|claat|pussy|bloodclaat|fuck|fucking|suck|cunt|shit|bomboclaat|raasclaat|pussyclaat)\b/gi,
  expletiveWords: {
    regex: /[^!@#$%^&*]*(raas|bombo|claat|pussy|bloodclaat|fuck|suck|cunt|shit)[^!@#$%^&*]*/,
    errorMessage: 'Please remove expletives from your message before sending it.',
  },
  masterCardValidation: {
    regex: /^(?:5[1-5][0-9]{2}|222[1-9]|22[3-9][0-9]|2[3-6][0-9]{2}|27[01][0-9]|2720)[0-9]{12}$/,
    errorMessage: 'Not a valid Mastercard.',
  },
  visaCardValidation: {
    regex: /^4[0-9]{12}(?:[0-9]{3})?$/,
    errorMessage: 'Not a valid Visa card.',
  },
  /** Matches when something else than letters, digits and spaces is there. */
  validCharacters: {
    regex: /[^a-zA-Z0-9 ]/,
    errorMessage: 'Special characters (<, >, and slashes) are not allowed.',
  },
  validCharactersNoSpace: {
    regex: /[^a-zA-Z0-9]/,
    errorMessage: 'Special characters (<, >, and slashes) and spaces are not allowed.',
  },
  logEventNameVerificationRegex: {
    regex: /[^a-zA-Z0-9_]/g,
    errorMessage: 'Event name should contain 1 to 40 alphanumeric characters or underscores.',
  },
};
