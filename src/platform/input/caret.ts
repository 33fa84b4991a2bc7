import { Platform, type TextInput, type TextInputChangeEvent } from 'react-native';

/** Where the caret is after a change, and whether the Delete key caused that change. */
export const caretAfter = ({ nativeEvent }: TextInputChangeEvent) => ({
  // React Native sends the selection, though its types don't name it.
  caret: (nativeEvent as { selection?: { end: number } }).selection?.end,
  isForward: false,
});

/** Only browsers need `text`, the field's value. */
export const placeCaret = (input: TextInput, _text: string, caret: number) =>
  input.setSelection(caret, caret);

/** Selects a focused field's text on iOS, where the tap undoes the selection of `selectTextOnFocus`. */
export const selectTapped =
  Platform.OS === 'ios' ? (input: TextInput, text: string) => input.setSelection(0, text.length) : undefined;
