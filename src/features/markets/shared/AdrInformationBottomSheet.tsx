import { useAppSelector } from '@/store';
import { closeAdrInformation } from '@/store/overlays';
import { HelpSheet } from '@/ui/sheets/HelpSheet';
import { Html } from '@/ui/Html';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts } from '@/ui/theme';

interface Props {
  range: { data?: { content?: string }; reload: () => void };
}

/** Explains the average daily range, in the server's words. */
export const AdrInformationBottomSheet = ({ range }: Props) => {
  const htmlStyles = useHtmlStyles();
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.adrInformation);
  const text = range.data?.content;
  return (
    <HelpSheet visible={visible} name="Average Daily Range" onClose={closeAdrInformation}>
      {text ? <Html source={text} styles={htmlStyles} /> : <NotLoaded onRetry={range.reload} />}
    </HelpSheet>
  );
};

const useHtmlStyles = createUseStyles(() => {
  const heading = { fontFamily: fonts.medium, lineHeight: nz(21) };
  return {
    h2: { ...heading, fontSize: nz(15), marginBottom: wp(9) },
    h3: { ...heading, fontSize: nz(12) },
    '.card-paragraf': { marginBottom: wp(13) },
  };
});
