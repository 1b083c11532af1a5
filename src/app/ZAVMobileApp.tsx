import { Text } from 'react-native';

export function ZAVMobileApp() {
  return <Text>ZAV</Text>;
}
