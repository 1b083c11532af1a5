/** The texts of the dialog that asks for a security token's code. */
export const rsaModalTexts = {
  tokenModalTitle: 'Please Enter Your\nToken Code',
  optModalTitle: 'For Added Security,\nPlease Enter Your Next\nToken Code',
  modalSubTitle: 'Have the RSA Token App?',
  openApp: 'Open the App and Copy Your Token Code',
  leftButton: 'Cancel',
  rightButton: 'Submit',
  tokenResyncTitle: 'Please Enter Your Token Code to Sync Your Token',
  tokenResyncNextTitle: 'Once Your Token Has Changed,\nEnter The New Token Displayed',
  errorMessages: {
    incorrectTokenCode:
      'The token code entered was incorrect. Wait until the current token has expired then try the next one.',
    default: 'We have encountered an error. We apologize for the inconvenience while we fix it.',
  },
} as const;
