interface ChangeEvent {
  target: HTMLInputElement;
  nativeEvent: InputEvent;
}

export const caretAfter = ({ target, nativeEvent }: ChangeEvent) => ({
  // Some types of field, such as the one for e-mail addresses, have no selection.
  caret: target.selectionEnd ?? undefined,
  isForward: nativeEvent.inputType === 'deleteContentForward',
});

export const placeCaret = (input: HTMLInputElement, text: string, caret: number) => {
  // React puts a refused key's text back only later, which would move the caret to the end.
  if (input.value !== text) input.value = text;
  input.setSelectionRange(caret, caret);
};

export const selectAfterTap = (_input: unknown, _text: string) => {};
