import { View } from 'react-native';
import { navigate } from '@/services/navigation';
import { Pressable } from '@/ui/Pressable';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';

/** Opens the product search. */
export const MarketHeader = () => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(PAGE_ELEMENT.marketSearch);
  return (
    <View style={styles.band}>
      <Pressable {...layoutElement} role="button" onPress={() => navigate('SearchProduct')}>
        <SearchInputText isNoTyping placeholder="Cari Produk QIVA..." />
      </Pressable>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  band: {
    // Room for the outline that shows the keyboard's focus.
    paddingTop: wp(4),
    paddingHorizontal: wp(20),
    paddingBottom: wp(14),
    backgroundColor: theme.dark1,
  },
}));
