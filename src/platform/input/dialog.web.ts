import type { Question } from './dialog';

export const showDialog = (message: string, button: string, onPress: () => void) => {
  const dialog = document.createElement('dialog');
  dialog.style.cssText =
    'width: 260px; padding: 24px; border: none; border-radius: 12px; font: 14px/1.6 Gotham-Book; text-align: center';
  const action = document.createElement('button');
  action.style.cssText =
    'width: 100%; margin-top: 20px; padding: 12px; border: none; border-radius: 8px; font: 14px Gotham-Bold';
  action.textContent = button;
  action.onclick = () => {
    dialog.remove();
    onPress();
  };
  dialog.append(message, action);
  // Neither Escape nor a browser gesture may dismiss it.
  dialog.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  dialog.onclose = () => dialog.showModal();
  document.body.append(dialog);
  dialog.showModal();
};

/** A browser names the buttons itself. */
export const ask = async ({ title, message }: Question) => globalThis.confirm(`${title}\n\n${message}`);
