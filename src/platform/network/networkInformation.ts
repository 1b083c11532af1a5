import { addEventListener, configure, fetch } from '@react-native-community/netinfo';

// Left to itself the library asks an outside address again and again whether it can be reached.
configure({ reachabilityShouldRun: () => false });

export const networkInformation = { onChange: addEventListener, read: fetch };
