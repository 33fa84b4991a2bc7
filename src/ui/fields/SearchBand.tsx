import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { SearchInputText } from './SearchInputText';

/** The top of a search page: its box on a dark band, with the keyboard open. */
export const SearchBand = (props: ComponentProps<typeof SearchInputText>) => (
  <View style={useStyles().band}>
    <SearchInputText autoFocus removeInput {...props} />
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  band: { paddingHorizontal: wp(20), paddingBottom: wp(14), backgroundColor: theme.dark1 },
}));
