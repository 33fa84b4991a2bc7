// @ts-expect-error React Native for Web has no types.
import Text from 'react-native-web/dist/exports/Text/index';
import { growing } from './growing';

/** On a phone only a text that says so gives way to its neighbours, and then also within a word. */
export default growing(Text, { flexShrink: 0, minWidth: 0, maxWidth: '100%' });
