import { setImmediate as nextTurn, setTimeout as sleep } from 'node:timers/promises';
import { expect } from '@playwright/test';
import { LOGINS } from '../../broker/fixtures/logins';
import type * as Navigation from '../../src/services/navigation';
import { test as base } from '../app';
import { type Host, launch } from './host/launch';
import { type Display, INSETS, windowSize } from './host/layout';
import { flatten, textOf, type View } from './host/views';

/** A view's testID, accessibility label or whole text. Of several matches the topmost counts. */
type Query = string | RegExp;

const TIMEOUT_MS = 20_000;
const KEYBOARD_HEIGHT = 300;

/** The app on an Android phone, from its user's side. Except for `has`, all queries wait for their view. */
class Phone {
  constructor(
    private readonly host: Host,
    /** In dp. */
    readonly window: { width: number; height: number },
  ) {}

  /** The app's own `navigate`, `push`, `reset`, `getCurrentRoute`, … */
  get navigation() {
    return this.host.moduleWith('navigationRef') as typeof Navigation;
  }

  /** The fakes by native name. Assign to a method to change its answer. */
  get nativeModules() {
    return this.host.nativeModules;
  }

  /** The arguments of each call so far of a native method, such as "ExpoClipboard.setStringAsync". */
  calls(method: string) {
    return this.host.calls.filter(({ name }) => name === method).map(({ args }) => args);
  }

  /** The views on screen now. */
  views() {
    return this.host.fabric.shown();
  }

  /** How many trees React has committed so far. */
  commits() {
    return this.host.fabric.commits();
  }

  /** The labels and texts inside the view to which the screen reader was led last. */
  underReader() {
    return flatten([this.host.fabric.readerFocus() ?? []].flat()).map(
      (view) => view.props.accessibilityLabel ?? textOf(view),
    );
  }

  texts() {
    return this.views()
      .filter(({ type }) => type === 'RCTText')
      .map(textOf);
  }

  has(query: Query) {
    return this.views().some(matches(query));
  }

  see(query: Query) {
    return this.until(`${query}`, () => this.views().findLast(matches(query)));
  }

  async gone(query: Query) {
    await this.until(`${query} to go`, () => !this.has(query));
  }

  /** Where a view lies in the window, in dp. Sizes that depend on a text are estimates. */
  async frame(query: Query) {
    return this.frameOf(await this.see(query));
  }

  frameOf(view: View) {
    const { x, y, width, height } = this.host.fabric.frameOf(view);
    return { x, y, width, height };
  }

  /** Waits until the view is enabled and no sheet or loader covers it. */
  async tap(query: Query, role?: string) {
    const { fabric } = this.host;
    const view = await this.until(`${query} to take a tap`, () =>
      fabric.touchable().findLast((view) => matches(query)(view) && (!role || view.props.role === role)),
    );
    const { x, y } = fabric.frameOf(view);
    const touch = {
      identifier: 0,
      target: view.tag,
      pageX: x,
      pageY: y,
      locationX: 0,
      locationY: 0,
      timestamp: performance.now(),
    };
    fabric.fire(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    fabric.fire(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    await nextTurn();
  }

  private input(query: Query) {
    const isInput = (view: View) => view.type === 'AndroidTextInput' && matches(query)(view);
    return this.until(`the input ${query}`, () => this.views().findLast(isInput));
  }

  /** Focuses an input and replaces its text. */
  async type(query: Query, text: string) {
    const input = await this.input(query);
    this.host.fabric.fire(input, 'topFocus', {});
    this.host.fabric.textFields.fill(input, text);
    await nextTurn();
  }

  /**
   * Types into an input key by key; "⌫" deletes, "←" and "→" move the caret. Returns the text that the input
   * then shows, with "|" for the caret. A busy phone takes all keys before it shows what the app sets.
   */
  async press(query: Query, keys: string, { isBusy = false } = {}) {
    const { textFields } = this.host.fabric;
    textFields.holdAnswers(isBusy);
    for (const key of keys) {
      textFields.press(await this.input(query), key);
      await this.settle();
    }
    textFields.holdAnswers(false);
    const { text, start, end } = textFields.fieldOf(await this.input(query));
    return start === end ? `${text.slice(0, start)}|${text.slice(end)}` : text;
  }

  /** Sends a view any native event, such as a web view's "topMessage" or a list's "topScroll". */
  async fire(query: Query, type: string, event: object = {}) {
    this.host.fabric.fire(await this.see(query), type, event);
    await nextTurn();
  }

  async back() {
    this.host.emit('hardwareBackPress');
    await nextTurn();
  }

  /** Covers this much of the window's bottom with the keyboard; 0 hides it. */
  async keyboard(height: number) {
    const { width, height: bottom } = this.window;
    // Android leaves the navigation bar out of the height that it reports.
    const endCoordinates = {
      screenX: 0,
      screenY: bottom - height,
      width,
      height: Math.max(0, height - INSETS.bottom),
    };
    this.host.emit(height ? 'keyboardDidShow' : 'keyboardDidHide', { endCoordinates, duration: 0 });
    await nextTurn();
  }

  /** Leaves the app or comes back to it. "inactive" is an iPhone's Control Centre or call banner over it. */
  async appState(state: 'active' | 'inactive' | 'background') {
    this.host.emit('appStateDidChange', { app_state: state });
    await nextTurn();
  }

  /** Types with the keyboard up, which must cover neither the input nor the button. */
  async typeAboveKeyboard(input: Query, text: string, button: Query) {
    await this.type(input, text);
    await this.keyboard(KEYBOARD_HEIGHT);
    const inputs = () => this.views().filter(({ type }) => type === 'AndroidTextInput');
    const isClear = (view?: View) => {
      if (!view) return false;
      const { top, bottom } = this.host.fabric.visibleSpan(view);
      // Of a tall text area, some lines are enough.
      const needed = Math.min(this.frameOf(view).height - 1, 100);
      return Math.min(bottom, this.window.height - KEYBOARD_HEIGHT) - Math.max(top, INSETS.top) >= needed;
    };
    await this.until(`${input} above the keyboard`, () => isClear(inputs().findLast(matches(input))));
    await this.until(`${button} above the keyboard`, () => isClear(this.views().findLast(matches(button))));
    await this.keyboard(0);
  }

  /** Picks an option of a select field. */
  async choose(field: Query, option: Query) {
    await this.tap(field);
    const sheet = () => this.views().findLast(({ props }) => props.role === 'dialog');
    await this.until(`the option ${option}`, () => flatten(sheet()?.children ?? []).some(matches(option)));
    await this.tap(option);
    await this.until('the list to close', () => !sheet());
  }

  /** From a fresh installation to the page that asks for the PIN, or lets a client without one create it. */
  async enterPassword({ email, password } = LOGINS.live) {
    await this.see('DAFTAR SEKARANG');
    await this.settle();
    this.navigation.reset('Login');
    await this.type('inp_email', email);
    await this.type('inp_password', password);
    await this.tap('btn_login');
  }

  async enterPin(pin = LOGINS.live.pin) {
    for (const digit of pin) await this.tap(`btn_pin_number_${digit}`);
  }

  /** Ends on the dashboard, with this account chosen. */
  async signIn(client = LOGINS.live, account = '700201') {
    await this.enterPassword(client);
    await this.enterPin(client.pin);
    await this.tap(account);
    await this.tap('Trading Sekarang');
    await this.see('view_pasar');
  }

  /** Polls for a result, and fails at once when the app throws. */
  async until<Result>(what: string, read: () => Result | undefined | false) {
    // Lets React draw the last action's result first.
    await nextTurn();
    for (const end = Date.now() + TIMEOUT_MS; Date.now() < end; await sleep(20)) {
      if (this.host.errors.length > 0)
        throw new Error(`The app threw:\n${this.host.errors.splice(0).join('\n\n')}`);
      const result = read();
      if (!result) continue;
      // Effects run a turn after the commit.
      await nextTurn();
      return result;
    }
    throw new Error(`Timed out waiting for ${what}. On screen: ${this.texts().join(' | ')}`);
  }

  /** Waits until what the page loads by itself has arrived and been drawn. */
  async settle() {
    let idlePolls = 0;
    await this.until('the requests to end', () => {
      idlePolls = this.host.requests.size > 0 ? 0 : idlePolls + 1;
      return idlePolls > 4;
    });
  }
}

const matches = (query: Query) => (view: View) =>
  [view.props.testID, view.props.accessibilityLabel, view.type === 'RCTText' ? textOf(view) : undefined].some(
    (name) => typeof name === 'string' && (typeof query === 'string' ? name === query : query.test(name)),
  );

/** A walk on a fresh installation, with a freshly reset broker. Any exception in the app fails it. */
export const test = base.extend<{ display: Display; phone: Phone }>({
  display: [{ width: 720, height: 1280, scale: 2 }, { option: true }],
  phone: async ({ display, origin, control: _ready }, provide, info) => {
    const host = await launch(display, origin);
    await provide(new Phone(host, windowSize(display)));
    host.stop();
    await info.attach('console', { body: host.logs.join('\n') });
    expect(host.errors, 'exceptions in the app').toEqual([]);
  },
});

export { expect };
