import { use, useImperativeHandle, useRef, type Ref } from 'react';
import type { View } from 'react-native';
import { FormScrollContext } from './FormScrollView';

/** What `useForm` needs of a field to scroll to it and focus it. */
export interface FieldHandle {
  /** Its distance from the top of the window. */
  measureTop: () => Promise<number>;
  scrollIntoView: () => void;
}

export interface FormFieldProps {
  /** Set by the bindings of `useForm`. */
  fieldRef?: Ref<FieldHandle>;
}

/** Connects a field to its form and its scroll view. `rootRef` goes on the field's outermost view. */
export const useField = (fieldRef?: Ref<FieldHandle>) => {
  const rootRef = useRef<View>(null);
  const scroll = use(FormScrollContext);
  useImperativeHandle(fieldRef, () => ({
    measureTop: () => new Promise((resolve) => rootRef.current?.measureInWindow((_x, y) => resolve(y))),
    scrollIntoView: () => {
      if (rootRef.current) scroll?.scrollIntoView(rootRef.current);
    },
  }));
  /** A field that is typed in reports its focus, to be kept above the keyboard. */
  const setTyping = (isTyping: boolean) => scroll?.setActiveField(isTyping ? rootRef.current : null);
  return { rootRef, setTyping };
};
