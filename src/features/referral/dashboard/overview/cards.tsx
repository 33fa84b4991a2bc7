import { useState } from 'react';
import type { ReferralData } from '@/model/referral';
import { openUrl } from '@/platform/linking/openUrl';
import { setVariableReferral } from '@/services/api/partners';
import { useSubmit } from '@/services/hooks';
import { trackSave } from '@/services/request/saves';
import { useAppSelector } from '@/store';
import { contactSalesSelector } from '@/store/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { Switch } from '@/ui/fields/Switch';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { theme } from '@/ui/theme';
import { Column, Columns, Panel } from '../parts/Panel';
import { refreshTabs } from '../parts/refresh';
import { Line } from './Line';

export const TotalsCard = ({ record }: { record: ReferralData }) => {
  const totals = {
    'Total Register': record.total_register,
    'Total Klien': record.total_client,
    'Total Akun': record.total_account,
  };
  return (
    <Panel>
      <Columns>
        {Object.entries(totals).map(([label, total]) => (
          <Column key={label} label={label}>
            <Label bold tabular size={20} line={26} color="greenDescription">
              {total ?? '-'}
            </Label>
          </Column>
        ))}
      </Columns>
    </Panel>
  );
};

const ULTRA_LOW = 'Pengaturan Akun Live Ultra Low';

export const UltraLowCard = ({ isSaved }: { isSaved: boolean }) => {
  const [isOn, setOn] = useState(isSaved);
  const [save, isSaving] = useSubmit(
    (wanted: boolean) => {
      setOn(wanted);
      return trackSave(setVariableReferral, setVariableReferral({ is_show_ultra_low: wanted ? 1 : 0 }));
    },
    {
      successText: `${ULTRA_LOW} berhasil diubah`,
      onSettled: ({ end }) => {
        // Without a reply, only the server knows whether the change was saved.
        if (end === 'unknown') refreshTabs();
        else if (end !== 'done') setOn((wanted) => !wanted);
      },
    },
  );
  return (
    <Panel title={ULTRA_LOW}>
      <Line
        end={<Switch name={ULTRA_LOW} value={isOn} forceValue={isOn} disabled={isSaving} setValue={save} />}
      >
        <Label>Aktifkan pilihan Akun Live Ultra Low untuk klien Anda.</Label>
      </Line>
    </Panel>
  );
};

export const AgreementsCard = ({ agreements }: { agreements: ReferralData['referral_agreements'] }) => (
  <Panel title="Dokumen Persetujuan">
    {!!agreements?.length &&
      agreements.map(({ agreement_label, file_url }, index) => (
        <Line
          key={index}
          start={<Icon name="file-text" size={18} />}
          end={
            <TextButton
              label="Download"
              testID={`download_${agreement_label}`}
              onPress={() => void openUrl(file_url)}
            />
          }
        >
          <Label>{agreement_label}</Label>
        </Line>
      ))}
  </Panel>
);

export const ContactCard = () => {
  const sales = useAppSelector(contactSalesSelector);
  const lines = [
    ['user-round', sales?.sales_name],
    ['headset', sales?.phone],
    ['mail', sales?.email],
    ['landmark', `QIVA ${sales?.sales_division ?? ''}`],
  ] as const;
  return (
    <Panel title="Butuh Bantuan?" subtitle="Hubungi Contact Person Anda di QIVA">
      {lines.map(([icon, text]) => (
        <Line key={icon} start={<Icon name={icon} size={18} color={theme.mainColor} />}>
          <Label selectable>{text || '-'}</Label>
        </Line>
      ))}
    </Panel>
  );
};
