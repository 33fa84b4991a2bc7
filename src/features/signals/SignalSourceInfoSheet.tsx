import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { HelpSheet, HelpTopic } from '@/ui/sheets/HelpSheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { Emblem } from './IntroRow';
import type { SignalSource } from './sources';

interface SignalSourceInfoSheetProps {
  source: SignalSource;
  visible: boolean;
  closeModal: () => void;
}

export const SignalSourceInfoSheet = ({
  source: { label, icon, about },
  visible,
  closeModal,
}: SignalSourceInfoSheetProps) => {
  const styles = useStyles();
  return (
    <HelpSheet visible={visible} name={label} onClose={closeModal}>
      <View style={styles.logo}>
        <Emblem icon={icon} />
        <Label bold size={18} color="dark1">
          {label}
        </Label>
      </View>
      <HelpTopic title={`Bagaimana cara kerja ${label}?`} paragraphs={[about?.description]} />
      <HelpTopic title={`Karakteristik ${label}`} paragraphs={[]} />
      {about?.rules.map((rule) => (
        <View key={rule} style={styles.rule}>
          <Label line={20}>•</Label>
          <Label line={20} style={styles.text}>
            {rule}
          </Label>
        </View>
      ))}
    </HelpSheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  logo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(10),
    marginBottom: wp(14),
    paddingBottom: wp(14),
    borderBottomWidth: 1,
    borderBottomColor: theme.inactive,
  },
  rule: { flexDirection: 'row', gap: wp(8) },
  text: { flex: 1 },
}));
