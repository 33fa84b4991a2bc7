import { useState } from 'react';
import { View } from 'react-native';
import type { RegionLabels } from '@/model/rewards';
import { navigate, useParams } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { Field } from '@/ui/fields/Field';
import { InputText2 } from '@/ui/fields/InputText2';
import { Radio } from '@/ui/fields/Radio';
import { Star } from '@/ui/fields/Star';
import { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { RegionFields } from '@/features/ekyc/shared/RegionFields';
import { usePerson } from '../usePerson';
import { SendButtons } from './SendButtons';

const REGIONS = ['province_id', 'kabupaten_id', 'kecamatan_id', 'kelurahan_id'] as const;

const TITLES = {
  address: 'Alamat',
  province_id: 'Provinsi',
  kabupaten_id: 'Kabupaten',
  kecamatan_id: 'Kecamatan',
  kelurahan_id: 'Kelurahan',
  zip_code: 'Kode Pos',
  receiver_name: 'Nama Penerima',
  receiver_mobile_phone: 'No. Handphone',
};
type Name = keyof typeof TITLES;

const titled = (name: Name) => ({ label: TITLES[name], placeholder: TITLES[name] });

/** Where a reward is sent: to the address of the profile, or to another. */
const TukarRewards = () => {
  const styles = useStyles();
  const { dataRewards } = useParams<'TukarRewards'>();
  const person = usePerson();
  const [isDomicile, setDomicile] = useState(true);
  const [label, setLabel] = useState<RegionLabels>({});

  const form = useForm({
    initial: {
      address: '',
      province_id: '',
      kabupaten_id: '',
      kecamatan_id: '',
      kelurahan_id: '',
      zip_code: '',
      receiver_name: person.name,
      receiver_mobile_phone: person.phone,
    },
    onSubmit: (values) => {
      const empty = (Object.keys(TITLES) as Name[]).findLast((name) => !values[name]);
      if (empty) showToast(`mohon untuk mengisi ${TITLES[empty]}`, 'error');
      else if (dataRewards)
        navigate('KonfirmasiRewards', {
          values: { address_type: 'manual', ...values, sku_id: dataRewards.sku_id },
          label,
        });
    },
  });
  const choose = (domicile: boolean) => {
    if (domicile !== isDomicile) form.reset();
    setDomicile(domicile);
  };
  const send = () =>
    isDomicile ? navigate('KonfirmasiRewards', { valuesDomisili: dataRewards }) : form.submit();

  return (
    <Page white bar={<SendButtons onSend={send} />}>
      <View role="radiogroup" aria-label="Alamat pengiriman" style={styles.choice}>
        <Label bold color="dark1">
          Alamat pengiriman <Star />
        </Label>
        <Radio label="Gunakan Alamat Domisili" checked={isDomicile} onPress={() => choose(true)} />
        <Radio label="Kirim Ke Alamat Berbeda" checked={isDomicile} onPress={() => choose(false)} />
      </View>
      {isDomicile ? (
        <View key="domicile">
          <Field disabled boxStyle={styles.address}>
            <Label medium color="black" style={styles.addressText}>
              {person.address}
            </Label>
          </Field>
          <InputText2 disabled {...titled('receiver_name')} value={person.name} />
          <InputText2 disabled {...titled('receiver_mobile_phone')} value={person.phone} />
        </View>
      ) : (
        <View key="manual">
          <InputText2
            textArea
            aria-label={TITLES.address}
            placeholder="Masukkan Alamat..."
            {...form.text('address')}
            onSubmitEditing={undefined}
          />
          <RegionFields
            form={form}
            names={REGIONS}
            zipName="zip_code"
            propsOf={() => ({ isRequired: true })}
            onChoose={(name, title) => setLabel({ ...label, [name]: title })}
          />
          <InputText2
            isRequired
            keyboardType="number-pad"
            {...titled('zip_code')}
            {...form.text('zip_code')}
          />
          <InputText2 isRequired {...titled('receiver_name')} {...form.text('receiver_name')} />
          <InputText2
            isRequired
            keyboardType="number-pad"
            {...titled('receiver_mobile_phone')}
            {...form.text('receiver_mobile_phone')}
          />
        </View>
      )}
    </Page>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  choice: { gap: wp(16), paddingTop: wp(20) },
  address: { height: 'auto', minHeight: nz(80), alignItems: 'flex-start' },
  addressText: { flex: 1, paddingVertical: wp(12), paddingHorizontal: wp(16) },
}));

export default TukarRewards;
