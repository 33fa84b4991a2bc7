import { openPinDialog } from '@/store/overlays';

export const examples = { fingerprint: () => openPinDialog() };
