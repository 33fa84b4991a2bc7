import { createContext, type ReactNode, use, useEffect, useReducer } from 'react';
import { Keyboard } from 'react-native';
import { inertProps } from '@/platform/input/focus';

const SendingContext = createContext(false);
const ReportContext = createContext<((change: 1 | -1) => void) | null>(null);

/** Wraps a page or a sheet. While one of its buttons is sending, its fields can't be changed. */
export const SendingScope = ({ children }: { children: ReactNode }) => {
  const [senders, report] = useReducer((count: number, change: 1 | -1) => count + change, 0);
  const isSending = senders > 0;
  useEffect(() => {
    if (isSending) Keyboard.dismiss();
  }, [isSending]);
  return (
    <ReportContext value={report}>
      <SendingContext value={isSending}>{children}</SendingContext>
    </ReportContext>
  );
};

/** Tells the page or sheet around a button that the button is sending. */
export const useReportSending = (isSending: boolean) => {
  const report = use(ReportContext);
  useEffect(() => {
    if (!isSending || !report) return undefined;
    report(1);
    return () => report(-1);
  }, [isSending, report]);
};

export const useIsSending = () => use(SendingContext);

/** Props for the view around a field's controls, which can't be changed while the form is being sent. */
export const useControlProps = () => inertProps(useIsSending());
