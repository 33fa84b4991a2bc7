import { View } from 'react-native';
import { Chip } from '@/ui/Chip';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { type SignalSource, SOURCES } from './sources';

/** The chips of the sources. */
export const SliderSignal = ({
  current,
  onChoose,
}: {
  current: SignalSource;
  onChoose: (source: SignalSource) => void;
}) => {
  const styles = useStyles();
  return (
    <View {...useLayoutElement(PAGE_ELEMENT.signalSources)} style={styles.band}>
      <HorizontalScroll role="tablist" ground={theme.white} contentContainerStyle={styles.chips}>
        {SOURCES.map((source) => (
          <Chip
            key={source.id}
            label={source.label}
            isCurrent={source === current}
            onPress={() => onChoose(source)}
          />
        ))}
      </HorizontalScroll>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  band: { backgroundColor: theme.white },
  chips: { gap: wp(8), paddingHorizontal: wp(20), paddingVertical: wp(12) },
}));
