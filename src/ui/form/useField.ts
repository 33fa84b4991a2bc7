import { use, useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import type { View } from 'react-native';
import { FormScrollContext } from './FormScrollView';
import { useControlProps, useIsSending } from './sending';

/** What `useForm` needs of a field to scroll to it and focus it. */
export interface FieldHandle {
  /** Its distance from the top of the window. */
  measureTop: () => Promise<number>;
  scrollIntoView: () => void;
  /** Runs the callback at once or, while the form is being sent, when that has ended. */
  whenUsable: (run: () => void) => void;
}

export interface FormFieldProps {
  /** Set by the bindings of `useForm`. */
  fieldRef?: Ref<FieldHandle>;
}

/**
 * Connects a field to its form and its scroll view. `rootRef` goes on the field's outermost view,
 * `controlProps` on the one around what the user can change.
 */
export const useField = (fieldRef?: Ref<FieldHandle>) => {
  const rootRef = useRef<View>(null);
  const scroll = use(FormScrollContext);
  const isSending = useIsSending();
  const postponed = useRef<() => void>(undefined);
  useEffect(() => {
    if (isSending) return;
    postponed.current?.();
    postponed.current = undefined;
  }, [isSending]);
  useImperativeHandle(fieldRef, () => ({
    measureTop: () => new Promise((resolve) => rootRef.current?.measureInWindow((_x, y) => resolve(y))),
    scrollIntoView: () => {
      if (rootRef.current) scroll?.scrollIntoView(rootRef.current);
    },
    whenUsable: (run) => {
      if (isSending) postponed.current = run;
      else run();
    },
  }));
  /** Text fields call this as they gain and lose the focus, to be kept above the keyboard. */
  const setTyping = (isTyping: boolean) => scroll?.setActiveField(isTyping ? rootRef.current : null);
  return { rootRef, controlProps: useControlProps(), setTyping };
};
