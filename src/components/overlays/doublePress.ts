/** So many milliseconds lie between the two halves of a double press at most. */
export const doublePress = 300;
