import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Chip } from '@/ui/Chip';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { OverflowHint, useOverflow } from '@/ui/tabs/OverflowHint';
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
  const { right, scrollProps } = useOverflow();
  const reveal = (source: SignalSource, animated: boolean) => {
    if (SOURCES.indexOf(source) < SOURCES.length / 2) row.current?.scrollTo({ x: 0, animated });
    else row.current?.scrollToEnd({ animated });
  };
  return (
    <View {...useLayoutElement(PAGE_ELEMENT.signalSources)} role="tablist" style={styles.band}>
      <ScrollView
        ref={row}
        {...scrollProps}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        onContentSizeChange={(width, height) => {
          scrollProps.onContentSizeChange?.(width, height);
          reveal(current, false);
        }}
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
      </ScrollView>
      {right && <OverflowHint side="right" background={theme.darkWhite} />}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  band: { backgroundColor: theme.white },
  chips: { gap: wp(8), paddingHorizontal: wp(20), paddingVertical: wp(12) },
}));
