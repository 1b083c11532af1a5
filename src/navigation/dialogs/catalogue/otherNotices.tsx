import { opening } from '@/platform/otherApps/opening';
import { platformOS } from '@/platform/platformOS';
import type { DialogName } from '@/shared/dialogNames';
import { formEvents } from '@/shared/events/formEvents';
import { ownStorePage } from '@/shared/links/otherApps';
import type { CatalogueEntry } from '../CatalogueEntry';
import { ChangeLog } from '../ChangeLog';

const endPeriod: CatalogueEntry['body'] = [
  { bold: 'Installments' },
  ' refer to the number of payments to be made before the payment automatically stops.\n\n',
  { bold: 'End Date' },
  ' is the last processing day or period for that auto-payment series.',
];

const explainEndPeriod = (name: DialogName): CatalogueEntry => ({
  name,
  header: 'What is End Period?',
  body: endPeriod,
  yesButtonText: 'Okay',
});

export const otherNotices: readonly CatalogueEntry[] = [
  {
    name: 'UpdatesAvailable',
    header: 'Updates Available',
    yesButtonText: 'Update Now',
    yesButtonAction: () => void opening.address(ownStorePage[platformOS]),
    noButtonText: 'Dismiss',
    onDismiss: () => formEvents.change('login', 'password', ''),
    withCustomData: ({ getState }) => ({
      body: <ChangeLog changes={getState().global.updates.changes} />,
    }),
  },
  {
    name: 'FeedbackModal',
    header: "You've Already Submitted Your Rating",
    body: 'Want to give additional feedback? Report a bug or make a suggestion.',
    yesButtonText: 'OKAY',
  },
  explainEndPeriod('RecurringBillPaymentEndPeriod'),
  explainEndPeriod('AddRecurringBillPaymentEndPeriod'),
];
