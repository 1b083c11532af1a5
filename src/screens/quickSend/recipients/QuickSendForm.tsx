import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { FieldFrame } from '@/components/forms/FieldFrame';
import { FieldInput } from '@/components/forms/FieldInput';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { announce } from '@/platform/display/announce';
import { liveRegion } from '@/platform/display/liveRegion';
import { onKeyboardHidden } from '@/platform/keyboard/keyboard';
import { formatSum } from '@/shared/money/money';
import type { QuickAction } from '@/shared/products/moneyRequests';
import { nicknameOf } from '@/shared/products/transfers';
import { truncateString } from '@/shared/texts/masks';
import { shorten, toTitleCase } from '@/shared/texts/strings';
import {
  color,
  container,
  formField,
  HITSLOP,
  iconSize,
  PAGE_MARGIN,
  text,
} from '@/shared/theme/theme';
import type { Beneficiary } from '@/shared/types/transfers';
import { selectDestinationAccount, selectRemarks } from '@/state/actions/transfers/transfer';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { quickActions } from '../quickActions';
import { remarkProblems, selectRecipient, selectRecipientProblem } from './draft';

export type Search = { readonly query: string; readonly isSearching: boolean };

type SearchProps = {
  readonly search: Search;
  readonly onSearch: (changes: Partial<Search>) => void;
};

type Props = SearchProps & { readonly quickAction: QuickAction };

/** How much, who, and what for. During a search only its field stays. */
export function QuickSendForm({ quickAction, search, onSearch }: Props) {
  const { verb, preposition } = quickActions[quickAction];
  const { amount, transferCurrency } = useAppSelector(state => state.transfer);
  const recipient = useAppSelector(selectRecipient);
  const recipientProblem = useAppSelector(state => selectRecipientProblem(state, quickAction));

  return (
    <View style={styles.form}>
      {!search.isSearching && amount > 0 && (
        <Row label={verb}>
          <ShapeLabel style={text.title.tertiary.dark}>
            {formatSum(transferCurrency, amount)}
          </ShapeLabel>
        </Row>
      )}
      <Row label={preposition}>
        {recipient ? (
          <ChosenRecipient recipient={recipient} />
        ) : (
          <SearchField label={preposition} search={search} onSearch={onSearch} />
        )}
        <Problems told={recipientProblem ? [recipientProblem] : []} />
      </Row>
      {!search.isSearching && (
        <Row label="For">
          <RemarkField />
        </Row>
      )}
    </View>
  );
}

function Row({ label, children }: { readonly label: string; readonly children: ReactNode }) {
  const isTextLarge = useIsTextLarge();
  return (
    <View style={!isTextLarge && styles.row}>
      <View style={!isTextLarge && [styles.line, styles.labelColumn]}>
        <Text style={styles.label}>{`${label}:`}</Text>
      </View>
      <View style={!isTextLarge && [styles.line, styles.wide]}>{children}</View>
    </View>
  );
}

function SearchField({ label, search, onSearch }: SearchProps & { readonly label: string }) {
  const field = useRef<TextInput>(null);
  // Not on losing the focus: the list would move away under the press that takes it.
  function endSearch() {
    field.current?.blur();
    onSearch({ isSearching: false });
  }
  const onHidden = useEffectEvent(endSearch);
  useEffect(() => onKeyboardHidden(() => onHidden()), []);

  return (
    <FieldFrame style={formField.content}>
      <FieldInput
        ref={field}
        aria-label={label}
        value={search.query}
        placeholder="Select someone from your lists..."
        autoCapitalize="words"
        autoCorrect={false}
        spellCheck={false}
        clearButtonMode="always"
        returnKeyType="search"
        onChangeText={query => onSearch({ query })}
        onFocus={() => onSearch({ isSearching: true })}
        onSubmitEditing={endSearch}
      />
    </FieldFrame>
  );
}

const longestName = 16;

function ChosenRecipient({ recipient }: { readonly recipient: Beneficiary }) {
  const dispatch = useAppDispatch();
  const shortName = shorten(toTitleCase(nicknameOf(recipient)), longestName);

  return (
    <FieldFrame style={formField.content}>
      <Text style={[text.body.secondary.dark, styles.wide]}>
        {`${shortName} | ${truncateString(recipient.beneficiaryAccount)}`}
      </Text>
      <Pressable
        role="button"
        aria-label="Clear recipient"
        hitSlop={HITSLOP}
        onPress={() => dispatch(selectDestinationAccount(null))}
      >
        <images.clearIcon width={iconSize.small} height={iconSize.small} />
      </Pressable>
    </FieldFrame>
  );
}

function RemarkField() {
  const dispatch = useAppDispatch();
  const remarks = useAppSelector(state => state.transfer.remarks);

  return (
    <>
      <FieldFrame style={formField.content}>
        <FieldInput
          aria-label="For"
          value={remarks}
          placeholder="Eg: Thanks for lunch today xo"
          returnKeyType="done"
          onChangeText={typed => dispatch(selectRemarks(typed))}
        />
      </FieldFrame>
      <Problems told={remarkProblems(remarks)} />
    </>
  );
}

function Problems({ told }: { readonly told: readonly string[] }) {
  const spoken = told.join(' ');
  useEffect(() => announce(spoken), [spoken]);
  return (
    <View {...liveRegion}>
      {told.map(problem => (
        <Text key={problem} style={styles.problem}>
          {problem}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10, padding: PAGE_MARGIN, backgroundColor: container.backgroundColor },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  line: { minHeight: formField.content.minHeight, justifyContent: 'center' },
  labelColumn: { minWidth: '24%', paddingRight: 8 },
  wide: { flex: 1 },
  label: { ...text.body.secondary.dark, ...text.decoration.bold },
  problem: { ...text.body.tertiary.dark, marginTop: 4, color: color.special.red },
});
