import { allCategories } from '@/shared/products/payees';
import { toStartCase } from '@/shared/texts/strings';
import type { Merchant } from '@/shared/types/payments';

/** The merchants of a category whose name or code holds the searched text. */
export function findMerchants(merchants: readonly Merchant[], category: string, search: string) {
  const [code, words] = [search.toLowerCase(), toStartCase(search)];
  const isFound = ({ merchantName, merchantId }: Merchant) =>
    merchantId.toLowerCase().includes(code) || toStartCase(merchantName).includes(words);

  return merchants
    .filter(merchant => category === allCategories || merchant.categoryName === category)
    .filter(isFound);
}

/** A merchant stays chosen for as long as the search field names it. */
export const isNamedBy = (search: string, merchant: Merchant): boolean =>
  search !== '' && toStartCase(search) === toStartCase(merchant.merchantName);
