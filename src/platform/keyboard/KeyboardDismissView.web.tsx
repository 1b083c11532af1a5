import { View } from 'react-native';
import type { KeyboardDismissView as Contract } from './KeyboardDismissView';

// A browser hides its keyboard by itself, and a press here would take the focus from a field inside.
export const KeyboardDismissView: typeof Contract = props => <View {...props} />;
