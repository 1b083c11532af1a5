/*
 * Lets the customer write a message and send it with the button or the keyboard's send key. The
 * text lives in a form, and both ways of sending end in the same guarded function, which hands the
 * text to the caller and then empties the form. Each change of the text is reported too, so that
 * the caller can tell the agent that the customer is typing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import { EntryForm } from '@/components/forms/EntryForm';
import { buildField } from '@/components/forms/FieldDescriptor';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { useTextScale } from '@/platform/display/useTextScale';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { platformOS } from '@/platform/platformOS';
import { formConstants } from '@/shared/formConstants';
import { figures, iconSize, text } from '@/shared/theme/theme';

type Props = {
  /** Without one the customer can go on writing, but not send. */
  readonly hasListener: boolean;
  readonly handleSentMessage: (text: string) => void;
  readonly handleUserIsTyping: () => void;
};

/** In characters. */
const maxLength = 350;
/**
 * The count appears from 331 characters on, when fewer than 20 are left.
 */
const countedAbove = 330;
const aboutOneLine = 30;

export function LiveChatMessageField({
  hasListener,
  handleSentMessage,
  handleUserIsTyping,
}: Props) {
  const form = useEntryForm(formConstants.liveChat, { initialValues: { message: '' } });
  const { message } = form.values;
  // Larger text fills a line sooner: 20 characters at a scale of 1.6 count as 32, which is over
  // 30, while at a scale of 1 they still fit.
  const isLong = message.length * useTextScale() > aboutOneLine;
  const canSend = hasListener && message !== '';
  const SendIcon = canSend ? images.sendIconBlue : images.sendIconDisabled;

  const send = useSinglePress(() => {
    // Needed even though the button can be disabled: the keyboard's key comes here as well, and
    // the button stays enabled over an empty field.
    if (!canSend) return;
    handleSentMessage(message);
    dismissKeyboard();
    form.reset();
  });

  // On iOS the field has four lines from the start; elsewhere it has one until the text is long.
  const field = buildField({
    name: 'message',
    placeholder: 'Type your message',
    accessibilityLabel: 'Type your message',
    maxLength,
    multiline: true,
    numberOfLines: platformOS === 'ios' || isLong ? 4 : 1,
    returnKeyType: 'send',
    isMessageField: true,
    hasHint: false,
    noPadding: true,
    onChanged: handleUserIsTyping,
  });

  return (
    <EntryForm form={form}>
      <View style={styles.bar}>
        <TextFieldSet textFields={[field]} onSubmit={send} />
        <View style={styles.end}>
          {message.length > countedAbove && (
            <Text style={styles.count}>{`${message.length}/${maxLength}`}</Text>
          )}
          <Pressable
            role="button"
            aria-label="Send"
            disabled={!hasListener}
            onPress={send}
            style={styles.send}
          >
            <SendIcon width={iconSize.small} height={iconSize.small} />
          </Pressable>
        </View>
      </View>
    </EntryForm>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: 10, paddingLeft: 15 },
  end: { alignItems: 'center', minWidth: '15%', paddingHorizontal: 4 },
  count: { ...text.body.tertiary.grey, ...figures },
  send: { padding: 10 },
});
