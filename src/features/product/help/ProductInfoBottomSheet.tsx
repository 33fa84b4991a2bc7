import { useAppSelector } from '@/store';
import { closeProductSlider } from '@/store/overlays';
import { HelpSheet } from '@/ui/sheets/HelpSheet';
import { Message } from '@/ui/Message';

/** Explains a figure of the product. */
export const ProductInfoBottomSheet = () => {
  const { visible, title, desc } = useAppSelector(
    ({ generalReducer }) => generalReducer.productDetailBottomSheet,
  );
  const question = `Apa itu ${title}`;
  return (
    <HelpSheet visible={visible} name={question} onClose={closeProductSlider}>
      <Message title={question} text={desc} />
    </HelpSheet>
  );
};
