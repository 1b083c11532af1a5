/*
 * Shows the statements of the account that was passed to the scene and lets the customer view or
 * save one. The list and its loading state come from useStatements, a pressed card becomes the
 * chosen statement, and the two buttons act on that choice. To view one, its file is loaded first
 * and the details open only once it is there, while saving is left to downloadStatement. While
 * there is no list to show, a notice replaces both the list and the buttons.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Card } from '@/components/accountCard/Card';
import { CardHeader } from '@/components/accountCard/CardHeader';
import { DualButtons } from '@/components/buttons/DualButtons';
import { Container } from '@/components/Container';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import { ReadingArea } from '@/components/scrolling/ReadingArea';
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { isCard, numberOf } from '@/shared/products/accounts';
import { palette } from '@/shared/theme/palette';
import { card, PAGE_MARGIN, splitRow, text } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { setSelectedStatementDate } from '@/state/actions/global/global';
import { useAppDispatch } from '@/state/hooks';
import { downloadStatement } from './downloadStatement';
import { getStatementFile } from './getStatementFile';
import { nameDay, type Statement } from './statementDocument';
import { useStatements } from './useStatements';

/** The statements of one account or card, to read or to save. */
export function StatementList() {
  const { account } = usePassedProps(sceneNames.STATEMENT_LIST);
  const { statements, isFetching, hasFailed, retry } = useStatements(account);
  // Undefined until a card is pressed, which keeps both buttons disabled. It is held here because
  // the cards set it and the buttons below the list use it.
  const [chosen, choose] = useState<Statement>();

  // Fetching is looked at before failure, and failure before emptiness. An empty list therefore
  // means "No Statements Available" only when a request is over and brought no error.
  if (isFetching || hasFailed || statements.length === 0) {
    return (
      <Container>
        <AccountCard account={account} />
        <ReadingArea groundColor={palette.white.eef2f4} contentContainerStyle={styles.notice}>
          {isFetching ? (
            <EmptyState isFetching />
          ) : hasFailed ? (
            <RetryState
              primaryText="We were unable to retrieve your statements."
              secondaryText="Please try again later."
              onRetry={retry}
            />
          ) : (
            <EmptyState
              image={images.noResultsFound}
              primaryText="No Statements Available"
              secondaryText={
                isCard(account)
                  ? 'Your first statement will be generated at the end of your billing cycle.'
                  : undefined
              }
            />
          )}
        </ReadingArea>
      </Container>
    );
  }
  return (
    <Container>
      <AccountCard account={account} />
      <FlatList
        data={statements}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <StatementCard
            statement={item}
            isSelected={chosen !== undefined && keyOf(item) === keyOf(chosen)}
            onChoose={choose}
          />
        )}
        initialNumToRender={8}
        ListHeaderComponent={
          <Text style={styles.request}>Please select the statement you wish to view:</Text>
        }
        contentContainerStyle={styles.list}
      />
      <StatementButtons account={account} chosen={chosen} />
    </Container>
  );
}

/**
 * A card's statement goes by its date, such as '2022-01-31', an account's by its id, so 7 becomes
 * '7' because the list needs text. The same key marks the selected card, so two statements with
 * equal keys in one list would both look selected.
 */
const keyOf = (statement: Statement) =>
  'statementDate' in statement ? statement.statementDate : String(statement.id);

function AccountCard({ account }: { readonly account: Account }) {
  return (
    <CardHeader>
      <View style={styles.account}>
        <Card
          topLeft={
            <View style={styles.accountType}>
              <images.zavLogo width={30} height={15} />
              <Text style={[card.text.primary, splitRow.label]}>
                {isCard(account) ? account.cardType : account.accountType}
              </Text>
            </View>
          }
          topRight={numberOf(account)}
        />
      </View>
    </CardHeader>
  );
}

type StatementCardProps = {
  readonly statement: Statement;
  readonly isSelected: boolean;
  readonly onChoose: (statement: Statement) => void;
};

function StatementCard({ statement, isSelected, onChoose }: StatementCardProps) {
  const dispatch = useAppDispatch();
  const day = nameDay(statement);
  return (
    <Card
      topLeft="Statement Date:"
      topRight={day}
      isSelected={isSelected}
      fullPress
      touchable
      onPress={() => {
        onChoose(statement);
        // The state receives the day as it is shown, such as "Jan 31, 2022", not the statement
        // itself.
        dispatch(setSelectedStatementDate(day));
      }}
    />
  );
}

type ButtonsProps = { readonly account: Account; readonly chosen: Statement | undefined };

function StatementButtons({ account, chosen }: ButtonsProps) {
  const dispatch = useAppDispatch();
  // Disables only DOWNLOAD while a download runs, so VIEW can still be pressed.
  const [isDownloading, setIsDownloading] = useState(false);

  async function download() {
    if (!chosen) return;
    setIsDownloading(true);
    // On Android this lasts until the file is saved or the attempt has ended. On iOS it ends as
    // soon as the share sheet has been asked for, so the button comes back without waiting for the
    // customer's answer there.
    await dispatch(downloadStatement(account, chosen));
    setIsDownloading(false);
  }

  async function view() {
    // Has to be taken before the wait. Loading can take a while, and a customer who has gone
    // elsewhere meanwhile must not be pulled into the details.
    const hasLeft = watchScene();
    // Without a file there is nothing left to do here, as getStatementFile has already shown its
    // message unless the request was cancelled.
    const base64File = chosen && (await dispatch(getStatementFile(account, chosen)));
    if (base64File && !hasLeft()) {
      router.push(sceneNames.STATEMENT_DETAILS, { account, statement: chosen, base64File });
    }
  }

  return (
    <DualButtons
      leftButton={{ text: 'DOWNLOAD', onPress: download, isDisabled: !chosen || isDownloading }}
      rightButton={{ text: 'VIEW', variant: 'secondary', onPress: view, isDisabled: !chosen }}
    />
  );
}

const styles = StyleSheet.create({
  account: { marginHorizontal: PAGE_MARGIN },
  accountType: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  notice: { paddingBottom: PAGE_MARGIN },
  list: { paddingHorizontal: PAGE_MARGIN },
  request: { ...text.body.secondary.dark, marginBottom: 15 },
});
