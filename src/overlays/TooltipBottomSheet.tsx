import { useAppSelector } from '@/store';
import { closeTooltip } from '@/store/overlays';
import { HelpHtml, HelpSheet } from '@/ui/sheets/HelpSheet';

/** A short explanation that the user asked for. */
export const TooltipBottomSheet = () => {
  const { visible, dataContent } = useAppSelector(({ generalReducer }) => generalReducer.tooltipBottomSheet);
  return (
    <HelpSheet visible={visible} name="Penjelasan" onClose={closeTooltip}>
      <HelpHtml source={dataContent} />
    </HelpSheet>
  );
};
