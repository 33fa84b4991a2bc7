import { useAppSelector } from '@/store';
import { closeAdrInformation } from '@/store/overlays';
import { HelpHtml, HelpSheet } from '@/ui/sheets/HelpSheet';
import { NotLoaded } from '@/ui/states/NotLoaded';

interface Props {
  range: { data?: { content?: string }; reload: () => void };
}

/** Explains the average daily range, in the server's words. */
export const AdrInformationBottomSheet = ({ range }: Props) => {
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.adrInformation);
  const text = range.data?.content;
  return (
    <HelpSheet visible={visible} name="Average Daily Range" onClose={closeAdrInformation}>
      {text ? <HelpHtml source={text} /> : <NotLoaded onRetry={range.reload} />}
    </HelpSheet>
  );
};
