import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { Modal } from '@/components/dialogs/Modal';
import { openRSATokenApp } from '@/shared/links/rsaApp';
import { rsaModalTexts } from '@/shared/texts/rsaModalTexts';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, HITSLOP, text } from '@/shared/theme/theme';
import {
  type OpenQuestion,
  tokenCodeQuestions,
} from '@/state/actions/challenge/tokenCodeQuestions';
import { codeLength, OtpInput } from './OtpInput';

/** Asks for the codes of the customer's security token, whatever they are for, one at a time. */
export function RSAPopupModal() {
  const [question] = useSyncExternalStore(tokenCodeQuestions.listen, tokenCodeQuestions.read);
  return (
    <Modal
      visible={question !== undefined}
      contentId={question?.id}
      header={question?.title}
      onRequestClose={() => question?.answer()}
    >
      {question && <TokenCodeCard key={question.id} question={question} />}
    </Modal>
  );
}

function TokenCodeCard({ question }: { readonly question: OpenQuestion }) {
  const [code, setCode] = useState('');
  const isComplete = code.length === codeLength;
  const submit = () => {
    if (isComplete) question.answer(code);
  };

  return (
    <DialogCard
      header={question.title}
      toastMessage={question.errorMessage}
      yesButton={{ text: question.submitText, isDisabled: !isComplete, onPress: submit }}
      noButton={{ text: rsaModalTexts.leftButton, onPress: () => question.answer() }}
    >
      <Text style={styles.subtitle}>{question.subtitle}</Text>
      <Touchable
        role="link"
        accessibilityLabel={`RSA APP LINK: ${rsaModalTexts.openApp}`}
        hitSlop={HITSLOP}
        onPress={() => void openRSATokenApp()}
      >
        <Text style={styles.link}>{rsaModalTexts.openApp}</Text>
      </Touchable>
      <View style={styles.field}>
        <OtpInput code={code} onChange={setCode} onSubmit={submit} />
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  subtitle: { ...text.body.secondary.dark, textAlign: 'center' },
  link: {
    ...text.body.tertiary.dark,
    ...text.decoration.underline,
    color: color.special.darkBlue,
    marginTop: getHeightPercentage(5),
    textAlign: 'center',
  },
  field: { marginTop: getHeightPercentage(20) },
});
