/*
 * Lets the customer narrow the merchants by category or by text, pick one and go on to its form.
 * Category, search text and the last pressed merchant are the only local state; whether a merchant
 * counts as chosen is worked out from the last two on every render. That result drives the marked
 * row, the filter of the list and the Next button, so these cannot disagree.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Page } from '@/components/Page';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { KeyboardDismissView } from '@/platform/keyboard/KeyboardDismissView';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { allCategories } from '@/shared/products/payees';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { toStartCase } from '@/shared/texts/strings';
import { getHeightPercentage } from '@/shared/theme/layout';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { Merchant } from '@/shared/types/payments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { loadMerchantChoice, openAddNewPayee } from './addingAPayee';
import { CategorySlider } from './CategorySlider';
import { findMerchants, isNamedBy } from './findMerchants';
import { MerchantList } from './MerchantList';
import { MerchantSearch } from './MerchantSearch';

/** The first step of adding a payee: who is to be paid. */
export function SelectMerchant() {
  const dispatch = useAppDispatch();
  const { merchants, categories, isFetching } = useAppSelector(state => state.getMerchants);
  const [category, setCategory] = useState(allCategories);
  const [search, setSearch] = useState('');
  const [lastChosen, setLastChosen] = useState<Merchant>();
  // After a press on POWER COMPANY the field names it and it is chosen. Deleting a letter makes
  // `chosen` undefined, which disables Next and turns the text back into a filter. Typing the
  // letter again restores the choice, because `lastChosen` is kept.
  const chosen = lastChosen && isNamedBy(search, lastChosen) ? lastChosen : undefined;
  // While the keyboard is up, the slider and the Next button are left out, which gives their
  // height to the list.
  const isKeyboardShown = useKeyboardHeight() > 0;

  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(loadMerchantChoice()), [dispatch]);

  // Clearing the search also undoes the choice, as an empty text names no merchant. The new
  // category is then listed in full.
  function chooseCategory(name: string) {
    setCategory(name);
    setSearch('');
  }

  // The category follows the merchant, so a choice made under all categories moves the slider to
  // the merchant's own. The search text must name the merchant, or `isNamedBy` would drop the
  // choice at once. With a merchant chosen, the list is filtered by an empty text and shows the
  // whole category around the marked row.
  function chooseMerchant(merchant: Merchant) {
    dismissKeyboard();
    setLastChosen(merchant);
    setCategory(merchant.categoryName);
    setSearch(toStartCase(merchant.merchantName));
  }

  return (
    <Page>
      <KeyboardDismissView style={styles.page}>
        {!isKeyboardShown && (
          <CategorySlider
            categories={categories}
            isFetching={isFetching}
            selected={category}
            onSelect={chooseCategory}
          />
        )}
        <View style={styles.merchants}>
          <MerchantSearch value={search} onChange={setSearch} />
          <MerchantList
            merchants={findMerchants(merchants, category, chosen ? '' : search)}
            isFetching={isFetching}
            selected={chosen}
            onSelect={chooseMerchant}
          />
        </View>
        {!isKeyboardShown && (
          <NextPageButton
            text="Next"
            withSeparator
            isDisabled={!chosen}
            accessibilityHint={chosen ? undefined : accessibilityHints.MERCHANT_NEXT_BUTTON}
            onSubmit={() => chosen && dispatch(openAddNewPayee(chosen))}
          />
        )}
      </KeyboardDismissView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  merchants: {
    flex: 1,
    gap: getHeightPercentage(10),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: getHeightPercentage(10),
  },
});
