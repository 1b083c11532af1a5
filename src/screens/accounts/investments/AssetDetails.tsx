import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { CardBand, HEADER_CARD_GAP } from '@/components/accountCard/CardHeader';
import { CardSeparator } from '@/components/accountCard/CardSeparator';
import { Container } from '@/components/Container';
import { ReadingArea } from '@/components/scrolling/ReadingArea';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { readBankTime } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { formatKnownMoney } from '@/shared/money/money';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, card, color, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { average, gainOrLoss, quantity } from './figures';
import { Rows } from './Rows';

/** One stock, fund or bond of the portfolio. */
export function AssetDetails() {
  const { currentAsset } = usePassedProps(sceneNames.ASSET_DETAILS);
  const asset = useAppSelector(state => state.selectedAsset.selectedAsset);
  const headerHeight = useHeaderHeight();
  if (!asset) return null;

  const valueLabel = currentAsset === 'Funds' ? 'Current Value:' : 'Current/Market Value:';
  const priceLabel = currentAsset === 'Bonds' ? 'Market Price:' : 'Current Price:';
  const valued = asset.date ? readBankTime(asset.date) : undefined;

  return (
    <Container>
      <CardBand />
      <ReadingArea
        groundColor={palette.white.eef2f4}
        style={{ marginTop: headerHeight }}
        contentContainerStyle={styles.content}
      >
        <Card
          accessibilityLabel="Asset Detail Card"
          topLeft={
            <View style={styles.asset}>
              <Text role="heading" style={card.text.primary}>
                {asset.title.toUpperCase()}
              </Text>
              <Text style={card.text.tertiary}>{asset.description}</Text>
              <CardSeparator />
              <Rows
                rows={[
                  ['Quantity/Nominal:', quantity(asset.quantityNominal)],
                  [valueLabel, formatKnownMoney(asset.currentValue)],
                  [priceLabel, formatKnownMoney(asset.currentMarketValue)],
                  ['Unrealized Gain/Loss:', gainOrLoss(asset.unrealizedGainOrLoss)],
                  ['Currency:', asset.currency],
                ]}
              />
              <CardSeparator />
              <Rows
                rows={[
                  ['Average Purchase Price:', average(asset.price)],
                  ['Purchase Cost:', average(asset.cost)],
                ]}
              />
            </View>
          }
        />
        {valued?.isValid && (
          <View style={styles.date}>
            <Text style={text.body.tertiary.dark}>
              {`As at ${valued.format(`${dateTimeFormats.date.extended} ${dateTimeFormats.time.short}`)}`}
            </Text>
          </View>
        )}
      </ReadingArea>
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: PAGE_MARGIN, paddingTop: HEADER_CARD_GAP, paddingBottom: 30 },
  asset: { gap: 10 },
  date: {
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.light,
  },
});
