import { sameId } from '@/pure/ids';
import { translate, type TextKey } from '@/texts';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { RadioButtons1 } from '@/ui/fields/RadioButtons1';
import { RupiahField } from '@/ui/fields/RupiahField';
import { FormFrame, useProfile, useProfileForm } from './frame';

const OTHER_PURPOSE = 4;

export const InvestmentPurpose = () => {
  const { values, set, text, select, radio, isSaving, submit } = useProfileForm({
    personal_purpose_account_type: useProfile().purposeSelects,
    personal_purpose_account_desc: 'text',
    personal_investment_exp_type: 'yesNo',
    personal_investment_exp_desc: 'text',
    wealth_njop: 'text',
    wealth_bank_deposit: 'text',
    wealth_total: 'text',
    wealth_other: 'text',
    personal_is_already_corrupt: 'yesNo',
    personal_is_bappebti: 'yesNo',
  });

  const question = (name: string, label: TextKey) => ({
    ...radio(name),
    label: translate(label),
    items: [
      { label: translate('yes'), value: 1 },
      { label: translate('no'), value: 0 },
    ],
  });

  /** An untouched amount stays the stored text; a typed one is a number. */
  const amount = (name: string, label: TextKey) => ({
    ...text(name, label),
    value: values[name],
    onAmountChange: (typed: number | '') => set({ [name]: typed }),
  });

  return (
    <FormFrame isSaving={isSaving} onSave={submit}>
      <DropDown {...select('personal_purpose_account_type', 'invesment_purpose')} />
      {sameId(values.personal_purpose_account_type, OTHER_PURPOSE) && (
        <InputText2 {...text('personal_purpose_account_desc', 'invesment_purpose_desc')} textArea />
      )}
      <RadioButtons1 {...question('personal_investment_exp_type', 'PengalamanInvestasi')} />
      {values.personal_investment_exp_type === 1 && (
        <InputText2 {...text('personal_investment_exp_desc', 'invesment_exp_desc')} textArea />
      )}
      <RupiahField {...amount('wealth_njop', 'njop')} />
      <RupiahField {...amount('wealth_bank_deposit', 'deposito_bank')} />
      <RupiahField {...amount('wealth_total', 'wealth_total')} />
      <RupiahField {...amount('wealth_other', 'wealth_other2')} />
      <RadioButtons1 {...question('personal_is_already_corrupt', 'is_corrupt')} />
      <RadioButtons1 {...question('personal_is_bappebti', 'is_bappebti')} />
    </FormFrame>
  );
};
