import { sameId } from '@/pure/ids';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { FormFrame, useProfile, useProfileForm } from './frame';

const OTHER_JOB = 7;

export const JobEdit = () => {
  const { values, text, select, isSaving, submit } = useProfileForm({
    job_type: useProfile().jobTypeSelects,
    job_type_desc: 'text',
    job_position: 'text',
    job_address: 'text',
    job_fax: 'text',
    job_company_name: 'text',
    job_exp: 'text',
    job_zip: 'text',
    job_company_field: 'text',
    job_exp_prev: 'text',
    job_phone: 'text',
  });
  return (
    <FormFrame isSaving={isSaving} onSave={submit}>
      <DropDown {...select('job_type', 'job')} />
      {sameId(values.job_type, OTHER_JOB) && <InputText2 {...text('job_type_desc', 'job_desc')} textArea />}
      <InputText2 {...text('job_position', 'job_position')} />
      <InputText2 {...text('job_address', 'job_address')} textArea />
      <InputText2 {...text('job_fax', 'job_fax')} keyboardType="phone-pad" />
      <InputText2 {...text('job_company_name', 'company_name')} />
      <InputText2 {...text('job_exp', 'job_exp')} keyboardType="numeric" />
      <InputText2 {...text('job_zip', 'job_zip')} keyboardType="numeric" />
      <InputText2 {...text('job_company_field', 'company_field')} />
      <InputText2 {...text('job_exp_prev', 'job_prev_exp')} keyboardType="numeric" />
      <InputText2 {...text('job_phone', 'job_phone')} keyboardType="phone-pad" />
    </FormFrame>
  );
};
