import { type Ref, useImperativeHandle, useLayoutEffect, useReducer, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { caretAfter, placeCaret, selectAfterTap } from '@/platform/input/caret';
import { caretIn, type Edit, readEdit } from '@/pure/typing';

export interface CaretInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Replaces `onChangeText` where it matters what was typed, and where. */
  onEdit?: (edit: Edit) => void;
}

/** React Native's `TextInput`, except that the caret keeps its place when the value isn't the text that was typed. */
export const CaretInput = ({
  ref,
  value = '',
  onEdit,
  onChange,
  onChangeText,
  onFocus,
  ...input
}: CaretInputProps) => {
  const inputRef = useRef<TextInput>(null);
  const change = useRef<Partial<ReturnType<typeof caretAfter>>>({});
  const lastEdit = useRef<Edit>(undefined);
  const isPlaced = useRef(true);
  /** A refused key changes no value, but the caret has moved. */
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);
  useImperativeHandle(ref, () => inputRef.current!, []);

  useLayoutEffect(() => {
    const edit = lastEdit.current;
    if (isPlaced.current || !edit || !inputRef.current) return;
    isPlaced.current = true;
    if (value !== edit.text && edit.caret < edit.text.length)
      placeCaret(inputRef.current, value, caretIn(value, edit));
  });

  return (
    <TextInput
      {...input}
      ref={inputRef}
      value={value}
      onChange={(event) => {
        change.current = caretAfter(event);
        onChange?.(event);
      }}
      onChangeText={(text) => {
        const { caret = text.length, isForward } = change.current;
        const edit = { ...readEdit(text, caret, value, lastEdit.current?.text ?? value), isForward };
        change.current = {};
        lastEdit.current = edit;
        isPlaced.current = false;
        renderAgain();
        if (onEdit) onEdit(edit);
        else onChangeText?.(text);
      }}
      onFocus={(event) => {
        if (input.selectTextOnFocus) selectAfterTap(inputRef.current!, value);
        onFocus?.(event);
      }}
    />
  );
};
