import { Button, type ButtonProps } from '@/ui/Button';
import { nz } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';

/** The way on from a sign-in page, in letters to match. */
export const MainButton = ({ labelStyle, ...button }: ButtonProps) => (
  <Button {...button} labelStyle={[useStyles().label, labelStyle]} />
);

const useStyles = createUseStyles(() => ({ label: { fontSize: nz(13) } }));
