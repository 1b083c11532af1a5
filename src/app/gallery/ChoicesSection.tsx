/*
 * Shows the controls for choosing: radio buttons, drop-down lists, checkboxes and switches, in
 * usual, disabled and very long forms. The values live in this section, go down as props and come
 * back through callbacks. Samples share them, so a press in one can show in another.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BlockSwitch } from '@/components/accountCard/BlockSwitch';
import { Checkbox } from '@/components/forms/Checkbox';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { DropdownMenu } from '@/components/forms/DropdownMenu';
import { FormField } from '@/components/forms/FormField';
import { Switch } from '@/components/forms/Switch';
import { longText } from './longText';
import { Sample } from './Sample';

/**
 * The index starts at 0, so the names run from "Bank 1" to "Bank 1000". Built once, when the
 * module loads, so that the lists get the same array on each render.
 */
const banks = Array.from({ length: 1000 }, (_, number) => ({ name: `Bank ${number + 1}` }));

export function ChoicesSection() {
  // Read by the first and the stacked pair of radio buttons, which therefore change together. It
  // starts with the text of their left button and has to be spelt like it.
  const [kind, setKind] = useState('ZAV Personal');
  // "Remember Me" and two switches show it as it is, the very long checkbox shows its opposite.
  // Starting from true, the first is ticked and the last is not, and pressing either turns both
  // over.
  const [isOn, setIsOn] = useState(true);
  // Undefined until something is picked, and until then the first list shows "Select Beneficiary
  // Bank". The list with two texts sets it too, so picking "Short" there changes what the first
  // list displays.
  const [bank, setBank] = useState<string>();
  const choice = (text: string) => ({ text, onChange: setKind });
  // Adds the two lines of text to a choice. The sample that uses it is given the fixed value
  // 1,234,500, the amount of its left button, so a press there does not change the value handed
  // down.
  const money = (primaryText: string, secondaryText: string) => ({
    ...choice(primaryText),
    primaryText,
    secondaryText,
  });

  // The drop-down lists take options of any shape, so each says how to turn one into text: the
  // banks give their name, while plain strings are returned as they are. The search needs the name
  // of the field as well, as text to look through.
  return (
    <>
      <Sample name="Two choices">
        <CustomRadioButton
          labelText="Account Type"
          leftButton={choice('ZAV Personal')}
          rightButton={choice('ZAV Business')}
          value={kind}
        />
      </Sample>
      <Sample name="By amount, one disabled">
        <CustomRadioButton
          noSeparator
          leftButton={money('Statement Balance', 'JMD 1,234,500.00')}
          rightButton={{ ...money('Minimum Payment', 'JMD 0.00'), isDisabled: true }}
          value={1_234_500}
        />
      </Sample>
      <Sample name="Stacked, with a text that unfolds">
        <CustomRadioButton
          stackVertically
          noSeparator
          leftButton={{
            ...choice('ZAV Personal'),
            dropDownText: [`${longText}, `, { bold: 'with words that stand out' }, '.'],
          }}
          rightButton={{ ...choice('ZAV Business'), dropDownText: `${longText}. `.repeat(5) }}
          value={kind}
        />
      </Sample>
      <Sample name="Drop-down lists: 1,000 banks with a search; disabled">
        <FormField
          primaryLabel="Beneficiary Bank"
          component={
            <DropdownMenu
              options={banks}
              handleRenderRowOptionText={({ name }) => name}
              highlightSelectedOption
              searchEnabled
              searchParameters={['name']}
              mainAreaDisplayText={bank ?? 'Select Beneficiary Bank'}
              onSelect={({ name }) => setBank(name)}
            />
          }
        />
        <DropdownMenu
          options={[longText, 'Short']}
          handleRenderRowOptionText={option => option}
          mainAreaDisplayText={longText}
          onSelect={setBank}
          theme="contrasted"
          marginBottom
        />
        <DropdownMenu
          options={banks}
          handleRenderRowOptionText={({ name }) => name}
          mainAreaDisplayText="Disabled"
          onSelect={() => {}}
          disabled
        />
      </Sample>
      <Sample name="Checkboxes: usual, disabled, very long">
        <View style={{ gap: 15 }}>
          <Checkbox isChecked={isOn} onPress={() => setIsOn(!isOn)} text="Remember Me" />
          <Checkbox isChecked onPress={() => {}} text="Disabled" isDisabled />
          <Checkbox isChecked={!isOn} onPress={() => setIsOn(!isOn)} text={longText} />
        </View>
      </Sample>
      <Sample name="Switches: usual, with a label, disabled">
        <View style={{ flexDirection: 'row', gap: 20, alignItems: 'center' }}>
          <Switch isActive={isOn} onPress={() => setIsOn(!isOn)} accessibilityLabel="Usual" />
          <BlockSwitch isBlocked={isOn} onPress={() => setIsOn(!isOn)} />
          <Switch isActive isDisabled accessibilityLabel="Disabled" />
        </View>
      </Sample>
    </>
  );
}
