import { useAppSelector } from '@/store';
import { closeProductSlider } from '@/store/overlays';
import { HelpTopic, HelpSheet } from '@/ui/sheets/HelpSheet';

/** Explains a figure of the product. */
export const ProductInfoBottomSheet = () => {
  const { visible, title, desc } = useAppSelector(
    ({ generalReducer }) => generalReducer.productDetailBottomSheet,
  );
  const question = `Apa itu ${title}`;
  return (
    <HelpSheet visible={visible} name={question} onClose={closeProductSlider}>
      <HelpTopic title={question} paragraphs={[desc]} />
    </HelpSheet>
  );
};
