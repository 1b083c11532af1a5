/*
 * Lets the customer pick one account or card and go on to its statements. The feature switches
 * decide which tabs exist, and the lists in them share a single chosen account, so a choice in one
 * tab replaces the choice made in the other. The button stays disabled until something is chosen,
 * then hands that account to the statement list as its scene parameter.
 */
import { useState } from 'react';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Container } from '@/components/Container';
import { Tabs } from '@/components/Tabs';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { Account } from '@/shared/types/accounts';
import { useIsFeatureAvailable } from '@/state/hooks';
import { AccountList } from './AccountList';

const bankAccounts = { key: 'bankAccounts', title: 'BANK ACCOUNTS' } as const;
const creditCards = { key: 'creditCards', title: 'CREDIT CARDS' } as const;

/** The customer chooses the account or card whose statements to see. */
export function AccountListTabs() {
  const [account, setAccount] = useState<Account>();
  const [index, setIndex] = useState(0);
  const tabs = useKinds().map(kind => ({
    ...kind,
    content: <AccountList name={kind.key} chosen={account} onChoose={setAccount} />,
  }));

  return (
    <Container>
      <Tabs tabs={tabs} index={index} onIndexChange={setIndex} />
      <NextPageButton
        text="Next"
        withSeparator
        isDisabled={!account}
        onSubmit={() => account && router.push(sceneNames.STATEMENT_LIST, { account })}
      />
    </Container>
  );
}

/** Only one kind is offered while the bank has switched the other off. */
function useKinds() {
  const hasAccounts = useIsFeatureAvailable('viewBankAccountStatements');
  const hasCards = useIsFeatureAvailable('viewCreditCardStatements');
  // The result is never empty: with both switches off, the bank accounts tab remains.
  if (!hasCards) return [bankAccounts];
  return hasAccounts ? [bankAccounts, creditCards] : [creditCards];
}
