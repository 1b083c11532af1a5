/** For whom the end of a session kept from reading what became of their money: they might send it twice. */
export const unseenOutcome = {
  header: 'Sorry, An Error Has Occurred',
  body: "You were logged out before you saw the bank's answer to your last request. Please log in to see whether it was carried out before reattempting.",
  yesButtonText: 'Okay',
  mustBeRead: true,
};
