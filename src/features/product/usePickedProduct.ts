import { useNavigation } from '@react-navigation/native';
import { useArrival } from '@/services/hooks';
import { store } from '@/store';
import { resetActiveSymbol } from '@/store/general';

/** The full-screen chart above this page can show another product. Coming back from there, the page is about that. */
export const usePickedProduct = () => {
  const navigation = useNavigation();
  useArrival((isReturn) => {
    const { isChartScreen, symbolId, productId, productSymbol } =
      store.getState().generalReducer.activeSymbol;
    if (isReturn && isChartScreen && symbolId)
      navigation.replaceParams({ symbolId, productId, productSymbol });
    store.dispatch(resetActiveSymbol());
  });
};
