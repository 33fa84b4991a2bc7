import type { AdrData } from '@/model/signals';
import { useAppSelector } from '@/store';
import { closeAdrInformation } from '@/store/overlays';
import { HelpSheet } from '@/ui/HelpSheet';
import { Html } from '@/ui/Html';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';

/** Explains the average daily range, in the server's words. */
export const AdrInformationBottomSheet = ({ adrData }: { adrData?: AdrData }) => {
  const htmlStyles = useHtmlStyles();
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.adrInformation);
  return (
    <HelpSheet visible={visible} name="Average Daily Range" onClose={closeAdrInformation}>
      <Html source={adrData?.content ?? ''} styles={htmlStyles} />
    </HelpSheet>
  );
};

const useHtmlStyles = createUseStyles(() => {
  const heading = { fontFamily: 'Gotham-Medium', lineHeight: nz(21) };
  return {
    h2: { ...heading, fontSize: nz(15), marginBottom: wp(9) },
    h3: { ...heading, fontSize: nz(12) },
    '.card-paragraf': { marginBottom: wp(13) },
  };
});
