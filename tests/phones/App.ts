import { basename } from 'node:path';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { ScreenStackItem } from 'react-native-screens';
import { followFinger } from '@/components/buttons/finger';
import { Customer } from '../Customer';
import { handedOver } from './handedOver';
import { layOut } from './layOut';
import {
  describeScreen,
  type Element,
  findControl,
  findControls,
  findField,
  findTexts,
  isBusy,
  isDisabled,
  isWithinReach,
} from './onScreen';
import { typedSecrets } from './secrets';

/** In milliseconds of the phone's clock, which is played: waiting costs no time. */
const glance = 350;
/** What tells of money isn't left before. */
const readingTime = 1000;
const patience = 15_000;

/** The app on a phone, used as in a journey: by what is seen and by what controls are called. */
export class App extends Customer {
  readonly handedOver = handedOver;
  private height = 0;

  async wait(milliseconds: number) {
    await act(async () => layOut());
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
  }

  private async until<Found>(failure: string, find: () => Found | false | undefined) {
    for (let waited = 0; waited < patience; waited += glance) {
      const found = find();
      if (found) return found;
      await this.wait(glance);
    }
    throw new Error(`${failure}\n\n${describeScreen()}`);
  }

  private async tap(what: string, find: () => Element | undefined, times = 1) {
    const target = await this.until(`"${what}" cannot be pressed.`, () => {
      const found = find();
      return found && !isDisabled(found) && found;
    });
    // Each control has a place of its own.
    this.height += 100;
    const nativeEvent = { pageX: 0, pageY: this.height, timestamp: performance.now() };
    await act(async () => {
      for (let press = 0; press < times; press += 1) {
        followFinger({ nativeEvent });
        fireEvent.press(target, { nativeEvent });
      }
    });
    await this.wait(glance);
  }

  async sees(...texts: readonly (string | RegExp)[]) {
    for (const text of texts) await this.until(`"${text}" is not seen.`, () => findTexts(text)[0]);
  }

  /** Once they have gone; a text that never was there counts too. */
  async noLongerSees(...texts: readonly string[]) {
    for (const text of texts)
      await this.until(`"${text}" is still seen.`, () => !findTexts(text)[0]);
  }

  async press(...names: readonly string[]) {
    for (const name of names) await this.tap(name, () => findControl(name));
  }

  /** So quickly that nothing is drawn in between. */
  async pressTwice(name: string) {
    await this.tap(name, () => findControl(name), 2);
  }

  /** Gives the same answer to each of several questions. */
  async pressEvery(name: string) {
    for (const control of findControls(name)) await this.tap(name, () => control);
  }

  /** Presses where a text stands, to choose one of many that are called alike. */
  async choose(text: string) {
    await this.tap(text, () => findTexts(text).find(isWithinReach));
  }

  async cannotPress(name: string) {
    await this.until(`"${name}" is no disabled control.`, () => {
      const control = findControl(name);
      return control && isDisabled(control);
    });
  }

  async type(field: string | RegExp, text: string) {
    const input = await this.until(`There is no field "${field}".`, () => findField(field));
    if (input.props.secureTextEntry && text) typedSecrets.add(text);
    await act(async () => void fireEvent(input, 'focus'));
    await act(async () => void fireEvent.changeText(input, text));
    await act(async () => void fireEvent(input, 'blur'));
  }

  async hasTyped(field: string, text: string) {
    await this.until(`"${field}" lacks "${text}".`, () => findField(field)?.props.value === text);
  }

  /** Presses what saves a file, and reads it. An iPhone is handed it to ask for a folder. */
  async download(button: string) {
    if (Platform.OS === 'ios') {
      const { filename, url = '' } = await this.pressFor(button, handedOver.shares);
      return { name: filename, content: atob(url.slice(url.indexOf(',') + 1)) };
    }
    const { path, base64 } = await this.pressFor(button, handedOver.files);
    return { name: basename(path), content: atob(base64) };
  }

  /** Presses what hands a file to another app, and tells what that app is given. */
  async share(button: string) {
    const { title, filename } = await this.pressFor(button, handedOver.shares);
    return { title, name: filename };
  }

  private async pressFor<Thing>(button: string, things: readonly Thing[]) {
    const next = things.length;
    await this.press(button);
    return this.until(`"${button}" handed nothing to the phone.`, () => things[next]);
  }

  /** Android's back key, or an iPhone's swipe from its edge. */
  async goBack() {
    if (Platform.OS === 'ios') return this.swipeBack();
    await this.wait(readingTime);
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
  }

  /** The phone takes the scene away by itself. One that refuses has an arrow or a cross in its header. */
  private async swipeBack() {
    const scene = screen.UNSAFE_getAllByType(ScreenStackItem).at(-1);
    if (scene?.props.gestureEnabled === false) {
      return this.press(findControl('Back') ? 'Back' : 'Close');
    }
    await act(async () => scene?.props.onDismissed({ nativeEvent: { dismissCount: 1 } }));
    await this.wait(glance);
  }

  /** Goes to another app, and returns. */
  async leaveAndComeBack() {
    for (const state of ['background', 'active']) {
      await act(async () => DeviceEventEmitter.emit('appStateDidChange', state));
    }
  }

  /** Waits behind the loader for as long as any request may take. */
  async sitOutLoader() {
    for (let seconds = 0; seconds < 310 && isBusy(); seconds += 4) await this.wait(4000);
  }

  /** Lets the phone lie with the app open. */
  async sleep(minutes: number) {
    for (let seconds = 0; seconds < minutes * 60; seconds += 5) await this.wait(5000);
  }
}
