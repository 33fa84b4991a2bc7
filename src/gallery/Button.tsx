import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { VariantButton } from '@/ui/buttons/VariantButton';

const icon = () => <Icon name="info" size={18} color={theme.white} />;

export const examples = {
  states: () => (
    <>
      <Button label="Gradien" />
      <Button disabled label="Tidak aktif" />
      <Button isSubmitting label="Mengirim" />
      <Button label="Unggah Foto" prepend={icon} />
      <Button prepend={icon} accessibilityLabel="Bantuan" />
      <Button noGradient label="Polos" />
      <Button noGradient isLoadingButton label="Abu-abu" labelStyle={{ color: theme.dark2 }} />
      <VariantButton noGradient label="Bergaris" />
    </>
  ),
};
