import { useLiveText } from '@/platform/announce';
import { Label, type LabelProps } from './Label';

/** How something ended: screen readers say it when it appears, and whenever it changes. */
export const LiveLabel = (label: LabelProps & { children: string }) => (
  <Label {...useLiveText(label.children)} {...label} />
);
