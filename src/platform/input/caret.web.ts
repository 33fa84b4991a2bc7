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

/**
 * Browsers place the caret after the focus. What has been typed meanwhile must not be replaced by the next key. A later
 * tap beside the text would put the caret before it, and a digit would multiply the number.
 */
export const selectTapped = (input: HTMLInputElement, text: string) => {
  let isNew = true;
  // A click on selected text would place the caret only afterwards. The menu of the right button keeps the selection.
  input.onmousedown = ({ button }) => {
    if (!button) input.setSelectionRange(input.value.length, input.value.length);
  };
  input.onclick = () => {
    // On a busy phone the first keys come before the timer.
    if (isNew || input.selectionEnd === 0) input.select();
  };
  setTimeout(() => {
    isNew = false;
    if (input === document.activeElement && input.value === text) input.select();
  });
};
