import type { ReactNode } from 'react';
import type { ApiReply } from '@/model/api';
import { useSubmit } from '@/services/hooks';
import { pop } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { InputText2 } from '@/ui/fields/InputText2';
import { Icon } from '@/ui/Icon';
import { Page } from '@/ui/page/Page';
import { Column } from '../parts/Panel';
import { useFieldStyles } from '../parts/useFieldStyles';

/** The page on which the shares of one lead or sub-referral are set. */
export const RebateForm = ({
  send,
  children,
}: {
  send: () => Promise<ApiReply | undefined>;
  children: ReactNode;
}) => {
  const [save, isSaving] = useSubmit(send, {
    successText: 'Berhasil Update take %',
    onDone: () => pop(),
  });
  return (
    <Page bar={<Button label="Update Rebate" isSubmitting={isSaving} onPress={save} />}>{children}</Page>
  );
};

interface ShareFieldProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
}

/** A percentage, which only the server checks. */
export const ShareField = ({ label, ...input }: ShareFieldProps) => {
  const styles = useFieldStyles();
  return (
    <Column label={label}>
      <InputText2
        {...input}
        aria-label={label}
        renderRight={() => <Icon name="pencil" size={16} />}
        rootStyle={styles.field}
        boxStyle={styles.box}
      />
    </Column>
  );
};
