import { View, type ViewProps } from 'react-native';

/** The cell of a FlashList. */
export const ListCell = ({ index: _index, ...props }: ViewProps & { index: number }) => <View {...props} />;
