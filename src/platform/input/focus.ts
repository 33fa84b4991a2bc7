import {
  AccessibilityInfo,
  type GestureResponderEvent,
  type HostInstance,
  Platform,
  TextInput,
} from 'react-native';

/** Hides what a layer covers from the keyboard and from screen readers. */
export const coveredProps = (covered: boolean): object => ({ 'aria-hidden': covered });

/** Disables all that a view holds, for screen readers too. */
export const inertProps = (isInert: boolean): object =>
  isInert ? { 'aria-hidden': true, pointerEvents: 'none' } : {};

/** After this time a new layer has faded in. Screen readers ignore what isn't visible yet. */
const SETTLE_MS = 400;

/** The open layers, the newest last, each with what was pressed to open it. */
const layers: { opener?: HostInstance }[] = [];
let pressed: HostInstance | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Remembers the pressed control, because screen readers don't tell where they are. */
export const rememberPress = (event?: GestureResponderEvent) => {
  pressed = event?.currentTarget ?? undefined;
};

/**
 * Called as a layer opens; the returned function leads the screen reader back once it has closed, unless the
 * user is on another page by then.
 */
export const saveFocus = (isHere = () => true) => {
  const layer = { opener: pressed };
  layers.push(layer);
  return () => {
    const place = layers.indexOf(layer);
    layers.splice(place, 1);
    // The next layer was opened from this one, whose controls are gone, so it takes over this one's opener.
    const next = layers[place];
    if (next) next.opener = layer.opener;
    else {
      pressed = layer.opener;
      if (pressed && isHere()) takeFocus(pressed, isHere);
    }
  };
};

/**
 * Moves the screen reader to a view, or into it, unless a text field has the focus. Android moves it into a
 * view only if that is `importantForAccessibility`.
 */
export const takeFocus = (view: HostInstance | null, isHere = () => true) => {
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (view?.isConnected && isHere() && !TextInput.State.currentlyFocusedInput())
      AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, SETTLE_MS);
};

/** Called as a page comes to the front: Android's screen reader isn't told, and would lose its place. */
export const enterTitle = (title: HostInstance | null) => {
  if (Platform.OS === 'android') takeFocus(title);
};

/** Runs at once: on a phone, a tap stays with the view on which it began. */
export const afterMouseUp = (run: () => void) => run();
