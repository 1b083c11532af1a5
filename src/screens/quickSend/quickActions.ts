/** What differs between sending money and asking for it. */
export const quickActions = {
  QUICK_SEND: {
    verb: 'Send',
    preposition: 'To',
    feature: 'quickSend',
    unavailable: 'QuickSendDisabled',
    event: 'Quick_Send_Swipe_Action',
    receipt: 'quickSend',
    usedBefore: 'frequentTransferZavBeneficiaries',
    counter: 'transferFrequency',
  },
  QUICK_REQUEST: {
    verb: 'Request',
    preposition: 'From',
    feature: 'quickRequest',
    unavailable: 'QuickRequestDisabled',
    event: 'Quick_Request_Swipe_Action',
    receipt: 'quickRequest',
    usedBefore: 'frequentRequestBeneficiaries',
    counter: 'requestFrequency',
  },
} as const;
