import type { ReactivationAttributes } from '@/model/referral';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { RadioMark } from '@/ui/fields/RadioCircle';
import { Toggle } from '@/ui/fields/Toggle';
import { Label } from '@/ui/Label';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { Line } from './Line';

interface ChoiceProps {
  /** Undefined while the sheet is closed. */
  salesPeople?: ReactivationAttributes;
  isMoving: boolean;
  setMoving: (isMoving: boolean) => void;
  onClose: () => void;
  onConfirm: () => void;
}

/** A partner who came back by another sales person's link chooses between the two. */
export const ReactiveReferralBottomSheet = ({
  salesPeople,
  isMoving,
  setMoving,
  onClose,
  onConfirm,
}: ChoiceProps) => (
  <Sheet
    visible={!!salesPeople}
    title="Reaktivasi Akun Referral"
    onClose={onClose}
    bar={
      <ButtonRow>
        <VariantButton noGradient label="Batal" onPress={onClose} />
        <Button label="Lanjut" onPress={onConfirm} />
      </ButtonRow>
    }
  >
    <Label>
      Anda akan melakukan reaktivasi melalui link sales yang berbeda dengan sebelumnya. Apakah Anda yakin
      untuk pindah sales/cabang?
    </Label>
    <ReferralProfile
      title="Ya, Setuju Pindah*"
      sales={salesPeople?.new_sales}
      isChosen={isMoving}
      onPress={() => setMoving(true)}
    />
    <ReferralProfile
      title="Gunakan Sales Sebelumnya*"
      sales={salesPeople?.current_sales}
      isChosen={!isMoving}
      onPress={() => setMoving(false)}
    />
  </Sheet>
);

interface ProfileProps {
  title: string;
  sales: ReactivationAttributes['new_sales'];
  isChosen: boolean;
  onPress: () => void;
}

const ReferralProfile = ({ title, sales, isChosen, onPress }: ProfileProps) => {
  const styles = useStyles();
  const rows = { 'Nama Cabang': sales?.branch_name, 'Nama Sales': sales?.sales_name };
  return (
    <>
      <Toggle
        role="radio"
        name={title}
        isOn={isChosen}
        hitSlop={0}
        onPress={onPress}
        style={[styles.card, isChosen && styles.chosen]}
      >
        <Line start={<RadioMark isChosen={isChosen} />}>
          <Label bold color="dark1">
            {title}
          </Label>
        </Line>
        {Object.entries(rows).map(([label, value]) => (
          <Line key={label} start={<Label style={styles.label}>{label}</Label>}>
            <Label medium>: {value ?? '-'}</Label>
          </Line>
        ))}
      </Toggle>
      <Label size={10} color="textGrey">
        *Komisi akun tetap terhitung
      </Label>
    </>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  card: {
    gap: wp(4),
    marginTop: wp(12),
    marginBottom: wp(4),
    padding: wp(12),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.borderCreateLiveColor,
  },
  chosen: { borderColor: theme.mainColor, backgroundColor: theme.green1 },
  label: { width: nz(100) },
}));
