import { useNavigation } from '@react-navigation/native';
import { useOnFocus } from '@/services/hooks';
import { store } from '@/store';
import { resetActiveSymbol } from '@/store/general';

/** The full-screen chart above this page can show another product. On return, this page switches to it. */
export const usePickedProduct = () => {
  const navigation = useNavigation();
  useOnFocus((isReturn) => {
    const { isChartScreen, symbolId, productId, productSymbol } =
      store.getState().generalReducer.activeSymbol;
    if (isReturn && isChartScreen && symbolId)
      navigation.replaceParams({ symbolId, productId, productSymbol });
    store.dispatch(resetActiveSymbol());
  });
};
