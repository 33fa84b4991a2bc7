import { Platform, type TextInput, type TextInputChangeEvent } from 'react-native';

/** Where the caret stands after a change, and whether the Delete key made it. */
export const caretAfter = ({ nativeEvent }: TextInputChangeEvent) => ({
  // React Native sends the selection, though its types don't name it.
  caret: (nativeEvent as { selection?: { end: number } }).selection?.end,
  isForward: false,
});

/** `text` is what the field shows by now. */
export const placeCaret = (input: TextInput, _text: string, caret: number) =>
  input.setSelection(caret, caret);

/** On iOS a tap undoes what `selectTextOnFocus` has selected, so it takes its place. */
export const selectTapped =
  Platform.OS === 'ios' ? (input: TextInput, text: string) => input.setSelection(0, text.length) : undefined;
