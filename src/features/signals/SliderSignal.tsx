import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { Chip } from '@/ui/Chip';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { type SignalSource, SOURCES } from './sources';

/** The chips of the sources. The row moves so that the current one is in view. */
export const SliderSignal = ({
  current,
  onChoose,
}: {
  current: SignalSource;
  onChoose: (source: SignalSource) => void;
}) => {
  const styles = useStyles();
  const row = useRef<ScrollView>(null);
  const reveal = (source: SignalSource, animated: boolean) => {
    if (SOURCES.indexOf(source) < SOURCES.length / 2) row.current?.scrollTo({ x: 0, animated });
    else row.current?.scrollToEnd({ animated });
  };
  return (
    <View {...useLayoutElement(PAGE_ELEMENT.signalSources)} style={styles.band}>
      <HorizontalScroll
        ref={row}
        role="tablist"
        ground={theme.white}
        contentContainerStyle={styles.chips}
        onContentSizeChange={() => reveal(current, false)}
      >
        {SOURCES.map((source) => (
          <Chip
            key={source.id}
            label={source.label}
            isCurrent={source === current}
            onPress={() => {
              reveal(source, true);
              onChoose(source);
            }}
          />
        ))}
      </HorizontalScroll>
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  band: { backgroundColor: theme.white },
  chips: { gap: wp(8), paddingHorizontal: wp(20), paddingVertical: wp(12) },
}));
