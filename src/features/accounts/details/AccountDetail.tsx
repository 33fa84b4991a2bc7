import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { LiveAccountDetail } from '@/model/accountList';
import { trackMixpanelPage } from '@/services/analytics';
import { getAccountDetail } from '@/services/api/accounts';
import { useLoad } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { Collapse } from '@/ui/Collapse';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

type Rows = Record<string, string | number | undefined>;

const sectionsOf = (detail: LiveAccountDetail): Record<string, Rows> => {
  const { client_profile: profile, job, emergency_contact: contact, bank_account: bank } = detail;
  const years = job?.job_exp_year ?? '';
  return {
    'Data Pribadi': {
      'Nama Lengkap': [detail.client_first_name, detail.client_last_name].filter(Boolean).join(' '),
      'Nama Ibu Kandung': profile?.mother_name,
      'Status Pernikahan': profile?.marital_type,
      'Nama Suami/Istri': profile?.relation_name,
      'Jenis Kelamin': profile?.gender,
    },
    'Data Pekerjaan': {
      Pekerjaan: job?.job_type,
      'Alamat Kantor': job?.job_address,
      'No Fax Kantor': job?.job_fax,
      'Nama Perusahaan': job?.job_company_name,
      'Pengalaman Kerja': years === '' ? '' : `${years} Tahun`,
    },
    'Kontak Darurat': {
      Nama: contact?.emergency_name,
      'Nomor Telepon': contact?.emergency_phone,
      Alamat: contact?.emergency_address,
      'Hubungan Keluarga': contact?.emergency_relation,
      'Kode Pos': contact?.emergency_zip,
    },
    'Informasi Bank': {
      'Nama Bank': bank?.bank_name,
      'Tipe Rekening': bank?.bank_account_type,
      'Cabang Bank': bank?.bank_branch,
      'Nomor Telepon Bank': bank?.bank_phone_number,
      'Nomor Rekening': bank?.bank_account_no,
    },
  };
};

/** The personal data that the client gave when applying for a live account. */
const AccountDetail = () => {
  const { accountId } = useParams<'accountDetail'>();
  const { state, data, reload } = useLoad(getAccountDetail, accountId ? { live_id: accountId } : null);
  useEffect(() => trackMixpanelPage('Other Account List Account Data'), []);

  if (state === 'idle') return <NothingChosen />;
  if (state === 'loading') return <BaseLoader />;
  if (!data) return <LoadFailed alone onRetry={reload} />;
  return (
    <Page>
      {Object.entries(sectionsOf(data)).map(([title, rows]) => (
        <Section key={title} title={title} rows={rows} />
      ))}
    </Page>
  );
};

export default AccountDetail;

const Section = ({ title, rows }: { title: string; rows: Rows }) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  return (
    <Collapse title={title} isCollapse={isOpen} onPress={() => setOpen(!isOpen)} styleBody={styles.body}>
      {Object.entries(rows).map(([label, value]) => (
        <View key={label}>
          <Label bold color="dark1">
            {label}
          </Label>
          <Label selectable style={styles.value}>
            {value || '-'}
          </Label>
        </View>
      ))}
    </Collapse>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  body: { gap: wp(14), paddingVertical: wp(14), borderTopWidth: 1, borderTopColor: theme.borderLine },
  value: { marginTop: wp(2) },
}));
