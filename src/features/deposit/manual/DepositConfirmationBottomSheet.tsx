import { useState } from 'react';
import { Button } from '@/ui/buttons/Button';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';

const TITLE = 'Cantumkan nomor akun QIVA di berita transfer Anda';

/** Reminds the client to put the account number into the transfer note. Only its button closes it. */
export const DepositConfirmationBottomSheet = () => {
  const [visible, setVisible] = useState(true);
  return (
    <Sheet visible={visible} name={TITLE} lockBackdrop onClose={() => {}}>
      <Message
        picture={{ name: 'transferNote' }}
        title={TITLE}
        text="Agar transfer lebih cepat terkonfirmasi dan dana deposit langsung diterima"
      >
        <Button label="MENGERTI" onPress={() => setVisible(false)} />
      </Message>
    </Sheet>
  );
};
