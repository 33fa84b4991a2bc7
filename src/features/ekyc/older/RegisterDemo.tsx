import { useState } from 'react';
import type { Fields } from '@/model/api';
import { useLoad } from '@/services/hooks';
import { retrieveClaProvinces } from '@/services/options';
import { type TextKey, translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/fields/Checkbox';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import type { FieldDescription, StepData } from '../form/fields';
import { loadStep, PER_CLIENT } from '../form/loadStep';
import { StepFields } from '../form/StepFields';
import { StepFrame } from '../form/StepFrame';
import { openStep } from '../stepRoute';
import { emptyValues, withoutAttributes } from './emptyForm';

const text = (name: TextKey, input?: FieldDescription['input']) => ({
  name,
  label: translate(name),
  placeholder: translate(name),
  input,
});
const SECRET = { secureTextEntry: true, showPassword: true, autoCapitalize: 'none' } as const;

const FIELDS: FieldDescription[] = [
  { name: 'propinsi_id_domisili', label: translate('province'), options: retrieveClaProvinces },
  text('nama_lengkap'),
  text('email_address', { keyboardType: 'email-address', autoCapitalize: 'none' }),
  text('password', SECRET),
  text('retype_password', SECRET),
  text('sales_code'),
  {
    name: 'personal_mobile',
    label: translate('NomorHp'),
    placeholder: translate('NomorHpPlaceholder'),
    input: { keyboardType: 'phone-pad' },
  },
];

/** The older contact form, which leads to the purpose step. */
export default function RegisterDemo() {
  const loaded = useLoad(() => loadStep(withoutAttributes, FIELDS), undefined, PER_CLIENT);
  return <StepFrame load={loaded}>{(data) => <ContactForm data={data} />}</StepFrame>;
}

const ContactForm = ({ data }: { data: StepData }) => {
  const styles = useStyles();
  const [hasConsent, setConsent] = useState(false);
  const form = useForm<Fields>({
    initial: emptyValues(FIELDS.map(({ name }) => name)),
    onSubmit: () => openStep('Tujuan', { typeAccount: 'full' }),
  });
  return (
    <Page bar={<Button label={translate('buka_akun_live')} onPress={form.submit} />}>
      <StepFields fields={FIELDS} form={form} data={data} />
      <Checkbox
        label="Saya telah membaca dan menyetujui Kebijakan Privasi"
        value={hasConsent}
        onCheckChange={setConsent}
        rootStyle={styles.consent}
      />
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ consent: { marginTop: wp(20) } }));
