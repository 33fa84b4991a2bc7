import { ScrollView } from 'react-native';
import { useAppSelector } from '@/store';
import { closeTooltip } from '@/store/overlays';
import { Html } from '@/ui/Html';
import { Sheet } from '@/ui/Sheet';
import { hp, nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { VariantButton } from '@/ui/VariantButton';

/** A short explanation that the user asked for. */
export const TooltipBottomSheet = () => {
  const styles = useStyles();
  const htmlStyles = useHtmlStyles();
  const { visible, dataContent } = useAppSelector(({ generalReducer }) => generalReducer.tooltipBottomSheet);
  return (
    <Sheet ownScroll visible={visible} name="Penjelasan" onClose={closeTooltip}>
      <ScrollView style={styles.scroll}>
        <Html source={dataContent} styles={htmlStyles} />
      </ScrollView>
      <VariantButton noGradient label="Mengerti" rootStyle={styles.button} onPress={closeTooltip} />
    </Sheet>
  );
};

const useStyles = createUseStyles(() => ({
  scroll: { flexGrow: 0, flexShrink: 1 },
  button: { marginTop: hp(15) },
}));

const useHtmlStyles = createUseStyles(() => ({
  p: { marginBottom: hp(13), fontSize: nz(12), lineHeight: nz(18), color: theme.greyText },
  h2: {
    marginVertical: 0,
    marginBottom: wp(10),
    fontFamily: 'Gotham-Medium',
    fontSize: nz(14),
    lineHeight: nz(21),
    color: theme.dark1,
  },
}));
