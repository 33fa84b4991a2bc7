import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { nz } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { VariantButton } from '@/ui/buttons/VariantButton';

/** The primary button of a sign-in page. */
export const MainButton = ({ labelStyle, ...button }: ButtonProps) => (
  <Button {...button} labelStyle={[useStyles().label, labelStyle]} />
);

/** The secondary button. */
export const OtherButton = ({ labelStyle, ...button }: ButtonProps) => (
  <VariantButton {...button} noGradient labelStyle={[useStyles().label, labelStyle]} />
);

const useStyles = createUseStyles(() => ({ label: { fontSize: nz(13) } }));
