// @ts-expect-error React Native for Web has no types.
import TextInput from 'react-native-web/dist/exports/TextInput/index';
import { growing } from './growing';

export default Object.assign(growing(TextInput), { State: TextInput.State });
