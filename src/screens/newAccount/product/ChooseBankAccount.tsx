/*
 * Lists the bank's products in an accordion and lets the customer choose one. A press on a card
 * keeps only the product's code; the product is looked up in the store's list on each render, and
 * settles both the highlighted card and the Next button. The application learns of the choice only
 * on Next, which stores the product and its code before it opens the account details.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Accordion } from '@/components/accordion/Accordion';
import { logCategoryPress } from '@/components/accordion/logCategoryPress';
import type { LongPageHandle } from '@/components/scrolling/LongPage';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { text } from '@/shared/theme/theme';
import {
  setNewBankAccountType,
  setSelectedNewAccountProduct,
} from '@/state/actions/newAccount/newAccount';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectNewAccountFlowData } from '@/state/selectors/newAccount';
import { logWithSuffix } from '../logWithSuffix';
import { NewAccountOpeningPage } from '../NewAccountOpeningPage';
import { ProductCard } from './ProductCard';
import { groupProducts, productCodeMapping } from './products';

/** Step 1: which account to open. */
export function ChooseBankAccount() {
  const dispatch = useAppDispatch();
  const { products } = useAppSelector(selectNewAccountFlowData);
  const [productSelectedCode, setProductSelectedCode] = useState('');
  const [openedCategoryIndex, setOpenedCategoryIndex] = useState(-1);
  const page = useRef<LongPageHandle>(null);
  // A ref and not state, since a new position needn't render the page again.
  const groupsTop = useRef(0);
  // Undefined until a card is chosen, and again if the list no longer holds the chosen code.
  const chosen = products.find(({ code }) => code === productSelectedCode);

  function selectAccount(code: string) {
    setProductSelectedCode(code);
    // 'harbor-deposit' logs Open_Account_Type_Selected_Harbor and then Open_Account_Type_Selected;
    // a code without a mapping logs only the latter.
    logWithSuffix('Open_Account_Type_Selected', productCodeMapping[code]);
  }

  function onSubmit() {
    if (!chosen) return;
    // Stored before the push, because later steps take their fields from the chosen product in the
    // store.
    dispatch(setSelectedNewAccountProduct(chosen));
    dispatch(setNewBankAccountType(chosen.code));
    router.push(sceneNames.NEW_ACCOUNT_DETAILS_OF_ACCOUNT);
    logEvent('Open_Account_Choose_Bank_Acc_Next_Tapped');
  }

  // Comparing by identity works because `groupProducts` filters the very objects among which
  // `chosen` was found. If it copied them, no card would show as selected.
  const groups = groupProducts(products).map(group => ({
    title: group.title,
    useContentHeight: true,
    body: group.products.map(product => (
      <ProductCard
        key={product.code}
        product={product}
        isSelected={product === chosen}
        onSelect={() => selectAccount(product.code)}
      />
    )),
  }));

  return (
    <NewAccountOpeningPage
      isNextButtonEnabled={chosen !== undefined}
      onSubmit={onSubmit}
      ref={page}
    >
      <images.newAccountOpeningSelectAccount width={300} height={220} style={styles.picture} />
      <Text style={styles.invitation}>Select Account Type:</Text>
      <View
        onLayout={({ nativeEvent }) => {
          // Measured within the parent. With a top of 400, a growing accordion asks the page to
          // scroll along to 390, which leaves 10 above the groups.
          groupsTop.current = nativeEvent.layout.y;
        }}
      >
        <Accordion
          accordionItems={groups}
          openedCategoryIndex={openedCategoryIndex}
          setOpenedCategoryIndex={setOpenedCategoryIndex}
          onHeaderPress={logCategoryPress}
          onGrow={() => page.current?.scrollAlong(groupsTop.current - 10)}
          disableNestedScroll
        />
      </View>
    </NewAccountOpeningPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  invitation: { ...text.body.primary.dark, marginBottom: 15, textAlign: 'center' },
});
