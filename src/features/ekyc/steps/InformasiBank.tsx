import { eKycBankStore, eKycGetBankAttributes } from '@/services/api/registration';
import { isEditMode, type StepProps } from '../stepRoute';
import { BankNotice, NAME_STATEMENT, useBankFields } from './bankFields';
import { DataStep } from './DataStep';

const pageName = (mode: string) => {
  if (isEditMode(mode)) return 'Create Live Bank Info Edit';
  return mode.includes('upgrade') ? 'Upgrade Bank Info' : 'Create Live Bank Info';
};

export const InformasiBank = (step: StepProps) => (
  <DataStep
    {...useBankFields()}
    step={step}
    load={eKycGetBankAttributes}
    store={eKycBankStore}
    progress={step.typeAccount.includes('simple') ? 0.75 : 0.9}
    page={pageName}
    next="Perjanjian"
    notice={<BankNotice />}
    confirmation={NAME_STATEMENT}
    omitUnlisted
  />
);
