/** Lets the user press some words of a text. */
export const textLink = (onPress: () => void): object => ({ role: 'link', onPress });
