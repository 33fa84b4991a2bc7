import { useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewProps } from 'react-native';
import { SendingScope } from '../form/sending';

/** Fills its parent and shrinks by what the keyboard covers of it, wherever on the screen it stands. */
export const AboveKeyboard = ({ children, style, ...view }: Omit<ViewProps, 'onLayout'>) => {
  const wrapper = useRef<View>(null);
  // KeyboardAvoidingView knows its position only within its parent, so it would miss the header's height.
  const [top, setTop] = useState(0);
  const measure = () => wrapper.current?.measureInWindow((_x, y) => setTop(y));
  return (
    <View {...view} ref={wrapper} collapsable={false} onLayout={measure} style={[styles.fill, style]}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
        <SendingScope>{children}</SendingScope>
      </KeyboardAvoidingView>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
