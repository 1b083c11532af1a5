const logos = {
  VISA: { logo: 'creditCardVisa', logoStyle: { width: 36, height: 10 } },
  VANTEX: { logo: 'creditCardVantex', logoStyle: { width: 50, height: 10 } },
  MASTERCARD: { logo: 'creditCardMastercard', logoStyle: { width: 23, height: 18 } },
} as const;

/** Short names by what the product's name contains; the first that fits counts. */
const shortNames = [
  ['platinum travel', 'PLAT TRAVEL'],
  ['international mastercard', 'ZAV INTL'],
  ['classic', 'CLASSIC'],
  ['wrenlow', 'WRENLOW'],
  ['gold', 'GOLD'],
  ['business', 'BUSINESS'],
] as const;

type CardDetails = {
  /** A key of the image registry; unknown brands have none. */
  readonly logo?: (typeof logos)[keyof typeof logos]['logo'];
  readonly logoStyle: { readonly width?: number; readonly height?: number };
  readonly productName: string;
};

const isBrand = (name: string): name is keyof typeof logos => Object.hasOwn(logos, name);

export function getCardDetails(cardType: string, productName: string): CardDetails {
  const brand = cardType.toUpperCase();
  const name = productName.toLowerCase();
  const shortName = shortNames.find(([part]) => name.includes(part))?.[1];
  return {
    ...(isBrand(brand) ? logos[brand] : { logoStyle: {} }),
    productName: shortName ?? `${productName.slice(0, 4).toUpperCase()}...`,
  };
}
