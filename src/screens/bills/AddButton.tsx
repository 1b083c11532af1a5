import { images } from '@/assets/images/images';
import { CardButton } from '@/components/CardButton';
import type { PressHandler } from '@/components/useSinglePress';

type Props = { readonly text: string; readonly onPress: PressHandler };

/** Stands over a list, and leads to where one more is made. */
export const AddButton = ({ text, onPress }: Props) => (
  <CardButton
    buttonText={text}
    backgroundColor="blue"
    size="MEDIUM"
    rightIcon={images.plusIconAndroidWhite}
    rightSeparator
    onPress={onPress}
  />
);
