import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const LINES = [
  'Rekening bank ini akan menjadi rekening untuk deposit dan tarik dana',
  'Anda dapat menambahkan rekening bank baru (kurs USD atau IDR) di halaman Profil',
];

export const BankReminder = () => {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Label bold>PENTING</Label>
      {LINES.map((line) => (
        <View key={line} style={styles.line}>
          <Label>•</Label>
          <Label style={styles.text}>{line}</Label>
        </View>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  box: {
    gap: wp(4),
    marginTop: wp(20),
    padding: wp(14),
    borderRadius: wp(8),
    backgroundColor: theme.softOrange,
  },
  line: { flexDirection: 'row', gap: wp(8) },
  text: { flex: 1 },
}));
