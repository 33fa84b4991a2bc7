import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';

export interface PagerProps {
  /** The page in front. */
  index: number;
  onSwipe: (index: number) => void;
  swipeEnabled: boolean;
  pages: ReactNode[];
}

/** Pages side by side, one of them on screen. */
export const Pager = ({ index, onSwipe, swipeEnabled, pages }: PagerProps) => {
  const pager = useRef<PagerView>(null);
  const isSwiped = useRef(false);
  const [initialPage] = useState(index);
  useEffect(() => {
    isSwiped.current = false;
    pager.current?.setPage(index);
  }, [index]);
  return (
    <PagerView
      ref={pager}
      initialPage={initialPage}
      style={styles.pager}
      scrollEnabled={swipeEnabled}
      onPageScrollStateChanged={({ nativeEvent: { pageScrollState } }) => {
        // Not reset at `idle`, which an iPhone reports before the new page, and Android after it.
        if (pageScrollState === 'dragging') isSwiped.current = true;
      }}
      onPageSelected={({ nativeEvent: { position } }) => {
        if (isSwiped.current) onSwipe(position);
      }}
    >
      {pages.map((page, position) => (
        <View key={position} collapsable={false}>
          {page}
        </View>
      ))}
    </PagerView>
  );
};

const styles = StyleSheet.create({ pager: { flex: 1 } });
