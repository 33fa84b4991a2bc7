import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { scrollerProps } from '@/platform/input/desktop';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { getTimeDate } from '@/pure/dates';
import { Html } from '@/ui/html/Html';
import { Label } from '@/ui/Label';
import { Dialog } from '@/ui/sheets/Dialog';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { RequiredTick } from '../parts/RequiredTick';

const TITLE = 'Pernyataan Persetujuan Orang Tua';

interface PersetujuanModalProps {
  /** HTML. The dialog shows while there is one. */
  statement?: string;
  onAgree: () => void;
  onClose: () => void;
}

/** The statement that an applicant under 21 agrees to. */
export const PersetujuanModal = ({ statement, onAgree, onClose }: PersetujuanModalProps) => {
  const styles = useStyles();
  const htmlStyles = useHtmlStyles();
  const [isTicked, setTicked] = useState(false);
  const [wasAttempted, setAttempted] = useState(false);
  const [today] = useState(() => getTimeDate(new Date()));

  const close = () => {
    setTicked(false);
    setAttempted(false);
    onClose();
  };
  const goOn = () => {
    setAttempted(!isTicked);
    if (isTicked) onAgree();
  };

  return (
    <Dialog visible={!!statement} name={TITLE} onClose={close} style={styles.card}>
      <View style={[styles.row, styles.header]}>
        <Label role="heading" bold size={14} style={styles.title}>
          {TITLE}
        </Label>
        <IconButton icon="x" name="Tutup" onPress={close} />
      </View>
      <ScrollView {...scrollerProps} style={styles.statement}>
        <Html source={statement ?? ''} styles={htmlStyles} />
      </ScrollView>
      <RequiredTick
        label="Saya Setuju"
        value={isTicked}
        onCheckChange={setTicked}
        error={wasAttempted && !isTicked ? 'Wajib di pilih' : ''}
      />
      <View style={styles.row}>
        <Label bold size={10}>
          Pernyataan dibuat pada tanggal
        </Label>
        <Label size={10}>{today}</Label>
      </View>
      <Button label="Lanjut" onPress={goOn} />
    </Dialog>
  );
};

const useHtmlStyles = createUseStyles(({ nz, wp }) => ({
  div: { fontSize: nz(14), lineHeight: nz(21), color: theme.dark2 },
  ul: { marginTop: wp(12) },
  span: { fontSize: nz(12), lineHeight: nz(23), letterSpacing: 0.17, color: theme.dark2 },
  p: { color: theme.metagroup },
}));

const useStyles = createUseStyles(({ hp, wp }) => ({
  card: {
    width: wp(320),
    alignItems: 'stretch',
    paddingTop: wp(10),
    paddingBottom: wp(20),
    paddingHorizontal: wp(20),
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: wp(10),
  },
  header: { gap: wp(8), marginBottom: wp(10), borderBottomWidth: 1, borderColor: theme.metagroupBorder },
  title: { flex: 1 },
  statement: { maxHeight: hp(300) },
}));
