import { formatMoneyWithSign } from '@/shared/money/money';
import type { InboxNotification, MoneyRequest } from '@/shared/types/notifications';
import { bankDay } from '../bankClock';

/** Messages show how long ago they came, by the bank's clock. */
const moment = (hoursAgo: number) => bankDay({ hours: -hoursAgo }, "yyyy-MM-dd'T'HH:mm:ss.SSS");

type Message = {
  readonly id: number;
  readonly title: string;
  readonly body: string;
  readonly hoursAgo: number;
  readonly request?: MoneyRequest;
  readonly isReceived?: boolean;
  readonly isReadAlready?: boolean;
};

const moneyRequest = (
  id: number,
  hoursAgo: number,
  [senderFirstName, senderLastName, senderAccountNumber]: readonly [string, string, string],
  amount: string,
): Message => ({
  id,
  hoursAgo,
  title: `Request from ${senderFirstName} ${senderLastName}`,
  body: `${senderFirstName} is requesting ${formatMoneyWithSign(amount)} from you. Tap to send it now.`,
  request: { amount, remark: 'Group dinner', senderAccountNumber, senderFirstName, senderLastName },
});

const messages: readonly Message[] = [
  moneyRequest(7, 2, ['Keisha', 'Morgan', '064330815'], '500.00'),
  moneyRequest(8, 5, ['Andre', 'Campbell', '064775104'], '1500.00'),
  {
    id: 1,
    hoursAgo: 200,
    title: 'Happy Birthday!',
    body: 'Happy birthday, Marlon! Everybody at ZAV wishes you a wonderful year ahead.',
    isReadAlready: true,
  },
  {
    id: 2,
    hoursAgo: 26,
    title: 'Available Balance',
    body: 'The available balance of your account ****8265 is JMD 74,000.00.',
  },
  {
    id: 3,
    hoursAgo: 50,
    title: 'Available Balance',
    body: 'The available balance of your account ****1907 is below JMD 1,000.00.',
  },
  {
    id: 4,
    hoursAgo: 74,
    title: 'Money Transfered to Your Account!',
    body: 'Sherene Williams sent JMD 2,100.00 to your account ****8265.',
  },
  {
    id: 5,
    hoursAgo: 98,
    title: 'ATM Withdrawal',
    body: 'JMD 4,000.00 was withdrawn from your account ****8265 at the New Kingston ABM.',
  },
  {
    id: 6,
    hoursAgo: 122,
    title: 'Transfer Made',
    body: 'You sent JMD 5,000.00 from your account ****8265 to Patricia Bennett.',
    isReceived: false,
  },
];

export const inbox = (): InboxNotification[] =>
  messages.map(({ id, title, body, hoursAgo, request, isReceived = true, isReadAlready }) => {
    const time = moment(hoursAgo);
    return {
      notificationDetail: {
        id,
        title,
        body,
        type: request ? 'quickRequest' : 'message',
        data: request ? JSON.stringify(request) : null,
        createdBy: 'zav0417',
        lastUpdatedBy: 'zav0417',
        dateCreated: time,
        dateLastUpdated: time,
      },
      id: id * 100,
      approved: true,
      dateApproved: time,
      pushNotificationSent: isReceived,
      pushNotificationSentDate: isReceived && !request ? time : null,
      pushNotificationReceived: isReceived,
      // The second request arrived without its time.
      pushNotificationReceivedDate: isReceived && id !== 8 ? time : null,
      pushNotificationOpened: false,
      pushNotificationOpenedDate: null,
      pushNotificationRead: isReadAlready === true,
      pushNotificationReadDate: isReadAlready ? time : null,
    };
  });
