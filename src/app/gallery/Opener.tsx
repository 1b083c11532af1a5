import { PillButton } from '@/components/buttons/PillButton';

type Props = { readonly text: string; readonly onPress: () => void };

/** Opens something that stands over the page. */
export const Opener = ({ text, onPress }: Props) => (
  <PillButton labelText={text} onPress={onPress} buttonStyle={{ width: '100%' }} />
);
