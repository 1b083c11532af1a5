/** How long a card takes to open or close. */
export const openingTime = 200;
