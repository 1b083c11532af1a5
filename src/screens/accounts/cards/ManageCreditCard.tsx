/*
 * Lays out the scene of one credit card: its brand, number and available balance on top, the block
 * control and the loss report below. All of it comes from the account that the scene was opened
 * with, and both controls work by its serial number.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { CardHeader, ControlsGround } from '@/components/accountCard/CardHeader';
import { CardBrand } from '@/components/accounts/CardBrand';
import { Container } from '@/components/Container';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { formatBalance } from '@/shared/money/money';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { BlockControl } from './BlockControl';
import { LossReport } from './LossReport';

/** One credit card, to block or to report lost or stolen. */
export function ManageCreditCard() {
  // SceneParams demands the account for this scene, so there is no case without one to handle.
  const { account } = usePassedProps(sceneNames.MANAGE_CREDIT_CARD);
  // The insets keep the explanation clear of the keyboard on iOS. With "handled", a button answers
  // the first tap while the keyboard is open, instead of that tap only closing it.
  return (
    <Container>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <CardHeader>
          <View style={styles.card}>
            <Card
              topLeft={<CardBrand cardType={account.cardType} productName={account.productName} />}
              topRight="Available Balance"
              bottomLeft={account.cardNumber}
              bottomRight={formatBalance(account.currency, account.availableBalance)}
            />
          </View>
        </CardHeader>
        <View style={styles.content}>
          <BlockControl serialNumber={account.serialNumber} />
          <LossReport serialNumber={account.serialNumber} />
        </View>
      </ScrollView>
      <ControlsGround />
    </Container>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: PAGE_MARGIN },
  content: { paddingHorizontal: PAGE_MARGIN },
});
