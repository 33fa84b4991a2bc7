/** Browsers read live regions and alerts by themselves. */
export const announce = (_text: string, _topic?: string) => {};

export const useLiveText = (_text: string | undefined): object => ({ 'aria-live': 'polite' });
