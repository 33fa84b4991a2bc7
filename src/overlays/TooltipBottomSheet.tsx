import { useAppSelector } from '@/store';
import { closeTooltip } from '@/store/overlays';
import { HelpSheet } from '@/ui/sheets/HelpSheet';
import { Html } from '@/ui/Html';
import { hp, nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';

/** A short explanation that the user asked for. */
export const TooltipBottomSheet = () => {
  const htmlStyles = useHtmlStyles();
  const { visible, dataContent } = useAppSelector(({ generalReducer }) => generalReducer.tooltipBottomSheet);
  return (
    <HelpSheet visible={visible} name="Penjelasan" onClose={closeTooltip}>
      <Html source={dataContent} styles={htmlStyles} />
    </HelpSheet>
  );
};

const useHtmlStyles = createUseStyles(() => ({
  p: { marginBottom: hp(13), fontSize: nz(12), lineHeight: nz(18), color: theme.greyText },
  h2: {
    marginVertical: 0,
    marginBottom: wp(10),
    fontFamily: fonts.medium,
    fontSize: nz(14),
    lineHeight: nz(21),
    color: theme.dark1,
  },
}));
