/*
 * Shows one question as a pair of radio buttons and keeps no state: the parent passes the answer
 * in, and hears of a press as true or false.
 */
import { View } from 'react-native';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { formField } from '@/shared/theme/theme';

type Props = {
  readonly question: string;
  /** Undefined until it is answered. */
  readonly answer: boolean | undefined;
  readonly onAnswer: (answer: boolean) => void;
  readonly yes?: string;
  readonly no?: string;
};

export function YesOrNo({ question, answer, onAnswer, yes = 'Yes', no = 'No' }: Props) {
  // An undefined answer picks `no` here too, so `value` has to test for undefined first, or an
  // untouched question would show "No".
  const chosen = answer ? yes : no;
  return (
    <View style={formField.container}>
      <CustomRadioButton
        labelText={question}
        leftButton={{ text: yes, onChange: () => onAnswer(true) }}
        rightButton={{ text: no, onChange: () => onAnswer(false) }}
        value={answer === undefined ? undefined : chosen}
      />
    </View>
  );
}
