import { images } from '@/assets/images/images';
import { CardButton } from './CardButton';
import type { PressHandler } from './useSinglePress';

type Props = {
  readonly text: string;
  readonly accessibilityHint?: string;
  readonly onPress: PressHandler;
};

/** Stands over a list, and leads to where one more is made. */
export const AddButton = ({ text, ...button }: Props) => (
  <CardButton
    buttonText={text}
    backgroundColor="blue"
    size="MEDIUM"
    rightIcon={images.plusIconAndroidWhite}
    rightSeparator
    {...button}
  />
);
