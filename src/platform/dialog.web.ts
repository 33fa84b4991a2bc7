export const showDialog = (message: string, button: string, onPress: () => void) => {
  const dialog = document.createElement('dialog');
  const way = document.createElement('button');
  Object.assign(dialog.style, { width: '260px', padding: '24px', border: 'none', borderRadius: '12px' });
  Object.assign(dialog.style, { font: '14px/1.6 Gotham-Book, sans-serif', textAlign: 'center' });
  Object.assign(way.style, { display: 'block', width: '100%', marginTop: '20px', padding: '12px' });
  Object.assign(way.style, { font: '14px Gotham-Bold, sans-serif', border: 'none', borderRadius: '8px' });
  way.textContent = button;
  way.onclick = () => {
    dialog.remove();
    onPress();
  };
  dialog.append(message, way);
  // Neither Escape nor the browser's own gestures lead around it.
  dialog.onkeydown = (event) => event.key === 'Escape' && event.preventDefault();
  dialog.onclose = () => dialog.showModal();
  document.body.append(dialog);
  dialog.showModal();
};
