import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { Label } from './Label';
import { createUseStyles } from './styles';
import { theme as colors } from './theme';

interface EaUploaderInfoProps {
  /** A pill that marks an order; otherwise a notice. */
  small?: boolean;
  /** The pill of a cancelled order. */
  panding?: boolean;
  bgColorSmall?: 'profit' | 'loss' | 'default';
  /** The notice's text. */
  text?: string;
  theme?: 'dark' | 'light' | 'default';
  styleContainer?: StyleProp<ViewStyle>;
}

/** Marks orders placed by an expert advisor (EA). */
export const EaUploaderInfo = ({ small, ...props }: EaUploaderInfoProps) =>
  small ? <EaPill {...props} /> : <EaNotice {...props} />;

const grounds = { profit: colors.grayRGBA, loss: colors.bgEaLoss, default: colors.borderLine };

const EaPill = ({ panding = false, bgColorSmall = 'default', styleContainer }: EaUploaderInfoProps) => (
  <View style={[useStyles().pill, { backgroundColor: grounds[bgColorSmall] }, styleContainer]}>
    <Icon name="bot" size={11} color={colors.pendingTitle} />
    <Label medium size={10} color="pendingTitle">
      {panding ? 'Batal' : 'EA'}
    </Label>
  </View>
);

const EaNotice = ({ text, theme, styleContainer }: EaUploaderInfoProps) => {
  const styles = useStyles();
  const color = theme === 'dark' ? 'white' : 'rejected';
  return (
    <View style={[styles.notice, theme === 'dark' && styles.bordered, styleContainer]}>
      <Icon name="bot" size={16} color={colors[color]} />
      <Label size={10} color={color} style={styles.text}>
        {text}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => {
  const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;
  return {
    pill: {
      ...row,
      gap: wp(3),
      minWidth: wp(43),
      paddingVertical: wp(3),
      paddingHorizontal: wp(8),
      borderRadius: wp(20),
    },
    notice: {
      ...row,
      gap: wp(5),
      width: '100%',
      paddingVertical: wp(15),
      borderRadius: wp(6),
      backgroundColor: colors.errorBackgroundDark,
    },
    bordered: { borderWidth: 0.5, borderColor: colors.red1 },
    text: { flexShrink: 1, maxWidth: '80%' },
  };
});
