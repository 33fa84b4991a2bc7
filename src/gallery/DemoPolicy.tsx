import { store } from '@/store';
import { setDemoInvalidPolicy } from '@/store/general';

export const examples = { asked: () => void store.dispatch(setDemoInvalidPolicy(true)) };
