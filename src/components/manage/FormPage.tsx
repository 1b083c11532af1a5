/*
 * Places a form's fields in a padded, scrolling page and hands the buttons to `LongPage` as its
 * footer, so they stand outside `EntryForm`. It keeps no state: the caller owns `form`, and
 * through `ref` it gets hold of the `LongPage` itself.
 */
import type { ReactNode, Ref } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { EntryForm } from '../forms/EntryForm';
import type { EntryFormState } from '../forms/useEntryForm';
import { Page } from '../Page';
import { LongPage, type LongPageHandle } from '../scrolling/LongPage';

type Props<Values extends FieldValues> = {
  readonly form: EntryFormState<Values>;
  readonly footer: ReactNode;
  readonly children: ReactNode;
  readonly ref?: Ref<LongPageHandle>;
};

/** The screen on which an entry of a list is added or edited: its fields, then its buttons. */
export function FormPage<Values extends FieldValues>({
  form,
  footer,
  children,
  ref,
}: Props<Values>) {
  return (
    <Page>
      <LongPage ref={ref} footer={footer}>
        <View style={styles.fields}>
          <EntryForm form={form}>{children}</EntryForm>
        </View>
      </LongPage>
    </Page>
  );
}

/**
 * An edge's own padding wins over the general one, so the fields keep the margin except at the
 * bottom.
 */
const styles = StyleSheet.create({
  fields: { padding: PAGE_MARGIN, paddingBottom: 0 },
});
