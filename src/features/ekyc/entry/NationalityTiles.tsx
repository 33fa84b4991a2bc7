import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const TILES = { WNI: 'Perlu Identitas E-KTP', WNA: 'Perlu Identitas Paspor' };

export const NationalityTiles = ({
  value,
  onChange,
}: {
  value: string;
  onChange: (nationality: string) => void;
}) => {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label="Kewarganegaraan" style={styles.tiles}>
      {Object.entries(TILES).map(([name, needs]) => {
        const isChosen = name === value;
        return (
          <Pressable
            key={name}
            role="radio"
            aria-label={`${name}, ${needs}`}
            aria-checked={isChosen}
            onPress={() => onChange(name)}
            style={[styles.tile, isChosen && styles.chosen]}
          >
            <View>
              <Label bold size={14} color={isChosen ? 'mainColor' : 'dark1'}>
                {name}
              </Label>
              <Label color="pendingTitle">{needs}</Label>
            </View>
            <View style={[styles.mark, isChosen && styles.chosen]}>
              {isChosen && <View style={styles.dot} />}
            </View>
          </Pressable>
        );
      })}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  tiles: { gap: wp(12), marginTop: wp(8) },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: wp(16),
    borderWidth: 1,
    borderRadius: wp(10),
    borderColor: theme.borderCreateLiveColor,
    backgroundColor: theme.white,
  },
  chosen: { borderColor: theme.mainColor },
  mark: {
    width: wp(20),
    height: wp(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: wp(10),
    borderColor: theme.borderCreateLiveColor,
  },
  dot: { width: wp(10), height: wp(10), borderRadius: wp(5), backgroundColor: theme.mainColor },
}));
