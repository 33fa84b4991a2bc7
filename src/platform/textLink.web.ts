/** Lets the user press some words of a text, with the keyboard too. */
export const textLink = (onPress: () => void): object => ({
  role: 'link',
  tabIndex: 0,
  onPress,
  onKeyDown: ({ key }: KeyboardEvent) => {
    if (key === 'Enter') onPress();
  },
});
