import { useLiveText } from '@/platform/announce';
import { Label, type LabelProps } from './Label';

/** A result or a status that screen readers announce when it appears and whenever it changes. */
export const LiveLabel = (label: LabelProps & { children: string }) => (
  <Label {...useLiveText(label.children)} {...label} />
);
