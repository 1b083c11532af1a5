import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Card } from '@/components/accountCard/Card';
import { logEvent } from '@/shared/analytics/analytics';
import { type WebLink, webLinks } from '@/shared/links/webLinks';
import { getWidthPercentage } from '@/shared/theme/layout';
import { text } from '@/shared/theme/theme';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';

type Information = {
  readonly title: string;
  readonly action: string;
  readonly link: WebLink;
  readonly event: string;
};

const activateCard = { action: 'ACTIVATE IT', link: webLinks.activateCard };

export const newDebitCard: Information = {
  ...activateCard,
  title: 'New Debit Card?',
  event: 'Activate_Debit_Card_Link_Tapped',
};

export const newCreditCard: Information = {
  ...activateCard,
  title: 'New Credit Card?',
  event: 'Activate_Credit_Card_Link_Tapped',
};

export const moreWaysToBank: readonly Information[] = [
  { ...activateCard, title: 'New Card?', event: 'Activate_Card_Link_Tapped' },
  {
    title: 'Card Issues?',
    action: 'MANAGE CARD',
    link: webLinks.manageCreditCard,
    event: 'Having_Card_Issues_Link_Tapped',
  },
  {
    title: 'Visting a Branch?',
    action: 'BOOK VISIT',
    link: webLinks.bookBankAppointment,
    event: 'Book_Bank_Appointment_Link_Tapped',
  },
];

/** Leads the customer to something that the bank's pages do for them. */
export function InformationCard({ information }: { readonly information: Information }) {
  const dispatch = useAppDispatch();
  const { title, action, link, event } = information;

  return (
    <Card
      topLeft={title}
      topRight={
        <View style={styles.action}>
          <Text style={text.body.tertiary.special.blue}>{action}</Text>
          <images.arrowBlue width={18} height={18} style={styles.arrow} />
        </View>
      }
      touchable
      fullPress
      onPress={() => {
        logEvent(event);
        dispatch(onHyperlinkPress(link));
      }}
    />
  );
}

const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginLeft: getWidthPercentage(3) },
});
