/*
 * Lays out the kinds of button in their variants, sizes and states, to look at and to press. The
 * section holds no state of its own: a button either gets wait, whose promise resolves after two
 * seconds, or no handler at all. Passing wait itself hands that promise to the button; a handler
 * in braces that called it without returning it would not.
 */
import { View } from 'react-native';
import { images } from '@/assets/images/images';
import { Button, type ButtonVariant } from '@/components/buttons/Button';
import { CardButton } from '@/components/buttons/CardButton';
import { DualButtons } from '@/components/buttons/DualButtons';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { PillButton } from '@/components/buttons/PillButton';
import { longText } from './longText';
import { Sample } from './Sample';

/**
 * A misspelt name does not compile, but a variant that is added to the type shows up here only
 * once it is listed.
 */
const variants: readonly ButtonVariant[] = ['primary', 'secondary', 'tertiary', 'destructive'];

/** A press that the bank takes a while to answer: the ones made meanwhile are left out. */
const wait = () => new Promise(resolve => setTimeout(resolve, 2000));

/**
 * The variants share one row layout and are mapped, with the variant as key; the samples after
 * them differ in their props and are written out. longText stands in for a label that is too long
 * for one line, both in a plain button and in a card button between two icons.
 */
export function ButtonsSection() {
  // At the foot of a screen, the first pair has its left button disabled beside one that can be
  // pressed, and the second leaves the right button out altogether.
  return (
    <>
      {variants.map(variant => (
        <Sample key={variant} name={`${variant}, enabled and disabled`}>
          <View style={{ flexDirection: 'row', gap: 10 }}>
            <Button text="Save" variant={variant} onPress={wait} />
            <Button text="Save" variant={variant} disabled />
          </View>
        </Sample>
      ))}
      <Sample name="Small, large with icons, very long">
        <View style={{ gap: 10, alignItems: 'flex-start' }}>
          <Button text="Small" size="small" width="40%" />
          <Button text="Large" size="large" width="100%" rightIcon={images.shareIconDark} />
          <Button text={longText} width="100%" />
        </View>
      </Sample>
      <Sample name="Next page: enabled, disabled, text only">
        <NextPageButton text="Next" withSeparator />
        <NextPageButton text="Next" isDisabled />
        <NextPageButton text="Update" textonly />
      </Sample>
      <Sample name="Foot of a screen">
        <DualButtons
          leftButton={{ text: 'Update', onPress: wait, isDisabled: true }}
          rightButton={{ text: 'Delete', variant: 'destructive', onPress: wait }}
        />
        <DualButtons leftButton={{ text: 'Next', onPress: wait }} />
      </Sample>
      <Sample name="Card buttons">
        <CardButton buttonText="Add New Payee" size="MEDIUM" rightIcon={images.circlePlusBlue} />
        <CardButton
          buttonText={longText}
          size="MEDIUM"
          backgroundColor="blue"
          leftIcon={images.shareIconLight}
          rightIcon={images.plusIconAndroidWhite}
          rightSeparator
        />
      </Sample>
      <Sample name="Pills: chosen, plain, disabled, in a colour">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' }}>
          <PillButton labelText="All" isSelected />
          <PillButton labelText="Incoming" />
          <PillButton labelText="Filter" isDisabled />
          <PillButton labelText="Failed" buttonStyle={{ buttonThemeColor: '#cc0000' }} />
        </View>
      </Sample>
    </>
  );
}
