import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { createUseStyles } from './styles';
import { theme } from './theme';

/** A white card with a light shadow, as wide as the page's content. */
export const Card = ({ style, ...view }: ViewProps & { ref?: Ref<View> }) => (
  <View {...view} style={[useStyles().card, style]} />
);

const useStyles = createUseStyles(({ wp }) => ({
  card: {
    width: wp(320),
    borderRadius: wp(8),
    backgroundColor: theme.white,
    boxShadow: '0 1px 3px rgba(37, 48, 60, 0.2)',
  },
}));
