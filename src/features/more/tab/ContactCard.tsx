import { openWhatsApp } from '@/platform/linking/contact';
import { composeMail } from '@/platform/linking/mailApp';
import { useAppSelector } from '@/store';
import { showToast } from '@/store/overlays';
import { contactSalesSelector } from '@/store/selectors';
import { MenuItem } from '../parts/MenuItem';
import { MenuContainer } from './MenuContainer';

/** The client's own contact in the sales team. */
export const ContactCard = () => {
  const { sales_name, phone, email } = useAppSelector(contactSalesSelector) ?? {};
  const directWA = async () => {
    if (!phone || !(await openWhatsApp(phone))) showToast('Tidak dapat membuka tautan', 'error');
  };
  const directMail = () => email && void composeMail(email);
  return (
    <MenuContainer title="Contact Person QIVA Anda">
      <MenuItem icon="user-round" title="Nama" value={sales_name} />
      <MenuItem
        icon="message-circle"
        title="No. Handphone / WhatsApp"
        value={phone}
        onPress={() => void directWA()}
      />
      <MenuItem icon="mail" title="Email" value={email} onPress={directMail} />
    </MenuContainer>
  );
};
