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
  // When a key was refused, React restores the text only later, which would move the caret to the end.
  if (input.value !== text) input.value = text;
  input.setSelectionRange(caret, caret);
};

/**
 * Selects the text of a field that gets the focus. Browsers place the caret only after the focus event, so
 * the text is selected a moment later, but not if the user has typed by then: the next key would replace what
 * was typed. A later tap before the first digit selects all again, because a digit typed there would multiply
 * the number.
 */
export const selectTapped = (input: HTMLInputElement, text: string) => {
  let isNew = true;
  // A click on selected text moves the caret only after the click event, so the selection is dropped here.
  // Not for the right button, whose menu needs it.
  input.onmousedown = ({ button }) => {
    if (!button) input.setSelectionRange(input.value.length, input.value.length);
  };
  input.onclick = () => {
    // On a busy phone the user's first keys can come before the timer below.
    if (isNew || input.selectionEnd === 0) input.select();
  };
  setTimeout(() => {
    isNew = false;
    if (input === document.activeElement && input.value === text) input.select();
  });
};
