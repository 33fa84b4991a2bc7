import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { DropDown } from '@/ui/fields/DropDown';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export const ALL_ORIGINS = '0';

const ORIGINS = [
  { label: 'Semua Order', value: ALL_ORIGINS },
  { label: 'Manual', value: '2' },
  { label: 'Automated', value: '1' },
];

/** Filters orders by who placed them. Only clients who run expert advisors see it. */
export const OriginFilter = ({ value, onChange }: { value: string; onChange: (origin: string) => void }) => {
  const styles = useStyles();
  const usesAdvisors = useAppSelector((state) =>
    userSelector(state).live_accounts?.some(({ is_uploader_ea }) => is_uploader_ea),
  );
  if (!usesAdvisors) return null;
  return (
    <DropDown
      placeholder="Semua Order"
      items={ORIGINS}
      value={value}
      onValueChange={(origin) => onChange(String(origin))}
      rootStyle={styles.field}
      boxStyle={styles.box}
    />
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  field: { marginTop: 0, marginBottom: wp(10) },
  box: { height: nz(42), borderRadius: wp(8), backgroundColor: theme.white },
}));
