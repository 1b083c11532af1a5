/*
 * Lays out the three steps as an accordion and passes presses on to the hook that holds the
 * choices. A step with a summary counts as done. The second step has two faces: the list of
 * recipients, or a form for a new one, whose state lives in a local hook. Which step is open
 * belongs to the parent, so changes to it are requested through onOpen.
 */
import { useState } from 'react';
import { Accordion } from '@/components/accordion/Accordion';
import type { AccordionItemConfig } from '@/components/accordion/AccordionItemConfig';
import { EntryForm } from '@/components/forms/EntryForm';
import { logEvent } from '@/shared/analytics/analytics';
import { logCancelAddMobileTopUpRecipientEvent } from '@/state/actions/topUp/topUp';
import { useAppDispatch } from '@/state/hooks';
import { AddMobileTopUpRecipientForm } from '../recipients/AddMobileTopUpRecipientForm';
import { useNewRecipient } from '../recipients/useNewRecipient';
import { carrierOf } from './choices';
import { MobileTopUpAmount } from './MobileTopUpAmount';
import { MobileTopUpRecipients } from './MobileTopUpRecipients';
import { MobileTopUpSourceAccounts } from './MobileTopUpSourceAccounts';
import { summarizeCredit, summarizeRecipient, summarizeSource } from './summaries';
import type { useChoices } from './useChoices';

type Props = ReturnType<typeof useChoices> & {
  /** -1 for none. */
  readonly openedStep: number;
  readonly onOpen: (step: number) => void;
  readonly onGrow: (top: number) => void;
};

/** A step that is done has a summary, which it shows while it is closed. */
type Step = AccordionItemConfig & { readonly summary: string | undefined };

export function MobileTopUpAccordion({
  choices,
  rates,
  openedStep,
  onOpen,
  onGrow,
  ...choosing
}: Props) {
  const { source, recipient, credit } = choices;
  // Picks the price list of the amount step. It is also that step's key, so a change of carrier
  // mounts the step anew and folds its list again.
  const carrier = carrierOf(recipient);
  const adding = useAddingRecipient();

  // The order inside the second step matters: formInStep is spread last, so its body replaces the
  // list, while spreading false adds nothing. In the third step a pressed amount closes the
  // accordion only if chooseCredit returns a truthy value; otherwise the amounts stay open for
  // another try.
  const steps: readonly Step[] = [
    {
      title: 'From',
      subtitle: 'Select account',
      summary: source && summarizeSource(source),
      body: <MobileTopUpSourceAccounts selected={source} onCardPress={choosing.chooseSource} />,
    },
    {
      title: 'To',
      subtitle: 'Select phone number',
      summary: recipient && summarizeRecipient(recipient),
      body: (
        <MobileTopUpRecipients
          selected={recipient}
          onCardPress={choosing.chooseRecipient}
          onAdd={adding.start}
        />
      ),
      ...adding.formInStep,
    },
    {
      title: 'Amount',
      subtitle: 'Select top-up amount',
      summary: credit && summarizeCredit(credit, rates, source?.currency),
      useContentHeight: true,
      body: (
        <MobileTopUpAmount
          key={carrier}
          options={choosing.lists[carrier]}
          selected={credit}
          onCreditOptionPress={option => choosing.chooseCredit(option) && onOpen(-1)}
          getTopUpAmounts={choosing.getTopUpAmounts}
        />
      ),
    },
  ];

  // The summary is taken out before the accordion gets the step. A missing choice must give
  // undefined, since an empty summary would mark the step as done and still show the prompt.
  return (
    <Accordion
      accordionItems={steps.map(({ summary, ...step }, index) => ({
        ...step,
        isStepCompleted: summary !== undefined,
        subtitle: summary && index !== openedStep ? summary : step.subtitle,
      }))}
      openedCategoryIndex={openedStep}
      setOpenedCategoryIndex={onOpen}
      onHeaderPress={adding.stop}
      onGrow={onGrow}
      showStepIcon
    />
  );
}

/** The form for a new recipient, which takes the list's place in its step. */
function useAddingRecipient() {
  const dispatch = useAppDispatch();
  const [isAddingRecipient, setIsAddingRecipient] = useState(false);
  // Runs after a successful save and brings the list back. The entry hook empties the form itself
  // right after this call, so nothing is discarded here.
  const entry = useNewRecipient(() => setIsAddingRecipient(false));

  function start() {
    logEvent('Add_Top_Up_Recipient_Btn_Top_Up_Page');
    setIsAddingRecipient(true);
  }

  // Also serves as the accordion's onHeaderPress, so a half-filled form is given up when the
  // customer presses a header.
  function stop() {
    setIsAddingRecipient(false);
    entry.discard();
  }

  // Differs from stop only by the event, so leaving the form by a header press is not logged as a
  // cancel.
  function cancel() {
    dispatch(logCancelAddMobileTopUpRecipientEvent(true));
    stop();
  }

  // False while the list is showing. The form and the 'Add' button share one saveRecipient, and
  // the button stays disabled until both fields are valid and a carrier is known.
  const formInStep = isAddingRecipient && {
    useContentHeight: true,
    body: (
      <EntryForm form={entry.form}>
        <AddMobileTopUpRecipientForm isContained saveRecipient={entry.saveRecipient} />
      </EntryForm>
    ),
    footerActions: {
      leftAction: { text: 'Cancel', onPress: cancel },
      rightAction: { text: 'Add', onPress: entry.saveRecipient, isDisabled: !entry.canSubmitForm },
      animateFooterActions: true,
    },
  };
  return { start, stop, formInStep };
}
