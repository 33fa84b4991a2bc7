import { useState } from 'react';
import { KeyboardAvoidingView, type LayoutChangeEvent, type ViewProps } from 'react-native';

/** Shrinks by what the keyboard covers of it, wherever on the screen it stands. */
export const AboveKeyboard = (view: Omit<ViewProps, 'onLayout'>) => {
  const [offset, setOffset] = useState(0);
  const measure = ({ currentTarget, nativeEvent: { layout } }: LayoutChangeEvent) =>
    // A browser names no target, and shrinks the window itself.
    currentTarget?.measureInWindow((_x, y) => setOffset(y - layout.y));
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={offset} onLayout={measure} {...view} />
  );
};
