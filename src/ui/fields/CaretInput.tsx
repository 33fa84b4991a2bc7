import { type Ref, useImperativeHandle, useLayoutEffect, useReducer, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { caretAfter, placeCaret, selectTapped } from '@/platform/input/caret';
import { caretIn, type Edit, readEdit } from '@/pure/typing';
import { MAX_TEXT_SCALE } from '../sizes';

export interface CaretInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Replaces `onChangeText` where it matters what was typed, and where. */
  onEdit?: (edit: Edit) => void;
}

/** React Native's `TextInput`, but the caret keeps its place when the screen changes the typed text. */
export const CaretInput = ({
  ref,
  value,
  onEdit,
  onChange,
  onChangeText,
  onFocus,
  selectTextOnFocus,
  ...input
}: CaretInputProps) => {
  const inputRef = useRef<TextInput>(null);
  const change = useRef<Partial<ReturnType<typeof caretAfter>>>({});
  const lastEdit = useRef<Edit>(undefined);
  /** A refused character leaves `value` unchanged, but has moved the caret, which must be put back. */
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);
  useImperativeHandle(ref, () => inputRef.current!, []);

  useLayoutEffect(() => {
    const edit = lastEdit.current;
    if (!edit || edit.shown !== undefined || value === undefined) return;
    lastEdit.current = { ...edit, shown: value };
    if (value !== edit.text && edit.caret < edit.text.length)
      placeCaret(inputRef.current!, value, caretIn(value, edit));
  });

  const selectAndFocus: typeof onFocus = (event) => {
    selectTapped?.(inputRef.current!, value ?? '');
    onFocus?.(event);
  };

  return (
    <TextInput
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      {...input}
      ref={inputRef}
      value={value}
      onChange={(event) => {
        change.current = caretAfter(event);
        onChange?.(event);
      }}
      onChangeText={(text) => {
        const { caret = text.length, isForward } = change.current;
        const edit = { ...readEdit(text, caret, value ?? '', lastEdit.current), isForward };
        change.current = {};
        lastEdit.current = edit;
        renderAgain();
        if (onEdit) onEdit(edit);
        else onChangeText?.(text);
      }}
      selectTextOnFocus={selectTextOnFocus && !selectTapped}
      onFocus={selectTextOnFocus && selectTapped ? selectAndFocus : onFocus}
    />
  );
};
