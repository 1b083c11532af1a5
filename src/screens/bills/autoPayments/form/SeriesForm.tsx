import { type ReactNode, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { AccountPicker } from '@/components/accounts/AccountPicker';
import { AccountsRetryCard } from '@/components/accounts/AccountsRetryCard';
import { InfoIcon } from '@/components/buttons/InfoIcon';
import { ActionForm, type ActionFormField } from '@/components/forms/ActionForm';
import { EntryForm } from '@/components/forms/EntryForm';
import { FormField } from '@/components/forms/FormField';
import { liveRegion } from '@/platform/display/liveRegion';
import { isCard } from '@/shared/products/accounts';
import { card, spacing, text } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { kindOf, withNumberAndBalance } from '../../accountNames';
import { summarize } from './schedule';
import { termsFields } from './termsFields';
import type { SeriesFormState } from './useSeriesForm';

type Props = {
  readonly series: SeriesFormState;
  readonly payeeField: ActionFormField;
  /** Asked before a source is taken. */
  readonly acceptSource: (source: Account) => boolean;
  readonly footer: ReactNode;
};

/** The screen on which an auto-payment is set up or changed. */
export function SeriesForm({ series, payeeField, acceptSource, footer }: Props) {
  const { form, sources, source } = series;
  const summary = summarize(form.values);
  const { scrollView, revealEnd } = useScrolling(form.values.payee === '');

  const sourceField = (
    <>
      <FormField
        primaryLabel="From"
        component={
          <AccountPicker
            label="From"
            placeholder="Select"
            accounts={sources}
            chosen={source}
            describe={getAccountDisplayText}
            onChoose={account => acceptSource(account) && series.chooseSource(account)}
          />
        }
      />
      <AccountsRetryCard kind="bank" />
      <AccountsRetryCard kind="credit card" />
    </>
  );

  return (
    <EntryForm form={form}>
      <ActionForm
        scrollViewRef={scrollView}
        fields={[
          payeeField,
          { type: 'component', component: sourceField },
          ...termsFields(form, revealEnd),
          { type: 'component', component: summary && <Summary sentence={summary} /> },
        ]}
        footer={footer}
      />
    </EntryForm>
  );
}

const getAccountDisplayText = (account: Account) =>
  withNumberAndBalance((!isCard(account) && account.alias) || kindOf(account), account);

/** Time for the keyboard to open, and for the summary to be drawn. */
const settlingTime = 400;

/** A form that was emptied for the next series shows its top again. */
function useScrolling(isBlank: boolean) {
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    if (isBlank) scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [isBlank]);

  function revealEnd(): undefined {
    setTimeout(() => scrollView.current?.scrollToEnd(), settlingTime);
  }
  return { scrollView, revealEnd };
}

const Summary = ({ sentence }: { readonly sentence: string }) => (
  <View style={styles.summary}>
    <InfoIcon />
    <Text {...liveRegion} style={styles.sentence}>
      {sentence}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  summary: {
    ...card.flat,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
  },
  sentence: { ...text.body.secondary.dark, flex: 1 },
});
