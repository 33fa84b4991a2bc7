import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { PhotoGuidance } from '@/features/ekyc/shared/PhotoGuidance';
import type { Fields, UploadFile } from '@/model/api';
import type { DocumentItem } from '@/model/documents';
import type { SelectOption } from '@/model/options';
import { firstError, isDone, refusalText } from '@/pure/replies';
import { joinTexts } from '@/pure/texts';
import { trackMixpanelPage } from '@/services/analytics';
import { getBankAccountList } from '@/services/api/funds';
import { checkSalesAlias, getReferalAccountBank, getReferralUploadAtrr } from '@/services/api/referral';
import { CheckPhoneNumber, liveAttributes } from '@/services/api/registration';
import { useLoad, useSubmit } from '@/services/hooks';
import { navigate, pop } from '@/services/navigation';
import { store } from '@/store';
import { saveReferralForm } from '@/store/general';
import { alertError } from '@/store/overlays';
import { contactSalesSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useHeader } from '@/ui/page/useHeader';
import { useAliasSuggestion } from '../useAliasSuggestion';
import { ApplicationFields } from './ApplicationFields';
import {
  type Attributes,
  checkApplication,
  formAttributesOf,
  initialValues,
  NEW_ACCOUNT,
  NO_NPWP,
  registrationFormOf,
} from './applicationForm';
import { choosePhoto } from './DocumentTile';

interface Application {
  attributes: Attributes;
  countries: SelectOption[];
  commissionAccounts: SelectOption[];
  npwpGuide: DocumentItem | undefined;
}

const loadApplication = async (): Promise<{ data?: Application }> => {
  const [attributes, banks, countries, uploads] = await Promise.all([
    getReferalAccountBank(),
    getBankAccountList(),
    liveAttributes({ type: 'country' }),
    getReferralUploadAtrr(),
  ]);
  if (
    !attributes?.data ||
    !banks?.data ||
    !countries?.data ||
    ![attributes, banks, countries, uploads].every(isDone)
  )
    return {};
  const accounts = banks.data.map((bank) => ({
    value: bank.id,
    label: joinTexts(' - ', bank.bank_name, bank.bank_account_no),
  }));
  return {
    data: {
      attributes: formAttributesOf(attributes.data),
      countries: countries.data.map(({ id, name }) => ({ value: id, label: name })),
      commissionAccounts: [...accounts, { value: NEW_ACCOUNT, label: 'Rekening Baru' }],
      npwpGuide: uploads?.data?.attributes?.[1],
    },
  };
};

/** The application to become a referral partner. The agreement pages send it. */
export default function RegisterReferral() {
  const { data, state, reload } = useLoad(loadApplication, undefined, { perAccount: false });
  if (data) return <ApplicationForm {...data} />;
  return state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={reload} />;
}

const ApplicationForm = ({ npwpGuide, ...lists }: Application) => {
  const [phoneError, setPhoneError] = useState('');
  const [isGuideOpen, setGuideOpen] = useState(false);
  const form = useForm<Fields>({
    initial: initialValues(lists.attributes, lists.commissionAccounts[0]?.value),
    check: (values) => checkApplication(lists.attributes, values),
    onSubmit: (values) => handleSubmit(values),
  });
  const { suggest, keepAlias } = useAliasSuggestion((alias_link) => form.set({ alias_link }));
  useEffect(() => {
    trackMixpanelPage('Referral Register');
  }, []);

  const [checkAlias, isCheckingAlias] = useSubmit(checkSalesAlias, {
    onDone: () => navigate('RegisterReferralAgreement'),
  });
  const saveAndCheckAlias = () => {
    const sales = contactSalesSelector(store.getState());
    store.dispatch(saveReferralForm(registrationFormOf(form.values, sales?.sales_id)));
    void checkAlias({ alias: String(form.values.alias_link ?? '') });
  };
  const [checkPhone, isCheckingPhone] = useSubmit(CheckPhoneNumber, {
    onDone: ({ data }) => {
      if (data?.is_allowed_register) setPhoneError('');
      saveAndCheckAlias();
    },
    onRefused: (_text, reply) => {
      if (firstError(reply)?.is_allowed_register) return saveAndCheckAlias();
      setPhoneError(refusalText(reply));
      form.goTo('mobile_phone');
    },
  });
  const handleSubmit = ({ file_upload_identity, mobile_phone, identity_no }: Fields) => {
    if (isCheckingAlias) return;
    if (!file_upload_identity) return alertError('Sebelum lanjut, Anda perlu upload foto Identitas');
    keepAlias();
    void checkPhone({ phone_number: String(mobile_phone ?? ''), identity_no: String(identity_no ?? '') });
  };

  const closeGuide = () => {
    form.set({ npwp_no: form.values.npwp_no || NO_NPWP });
    setGuideOpen(false);
  };
  const takeNpwpPhoto = (photo: UploadFile) => {
    form.set({ file_upload_npwp: { ...photo, name: 'file.jpg' } });
    closeGuide();
    pop();
  };
  const askForNpwpPhoto = () => {
    Keyboard.dismiss();
    if (npwpGuide) setGuideOpen(true);
    else choosePhoto((file_upload_npwp) => form.set({ file_upload_npwp }));
  };
  useHeader({ backFunction: () => (isGuideOpen ? closeGuide() : pop()) });

  const submitButton = (
    <Button
      testID="submit_button"
      label={translate('ButtonLanjut')}
      isSubmitting={isCheckingPhone || isCheckingAlias}
      onPress={form.submit}
    />
  );
  // The form stays under the guide, and so keeps its lists and its scroll position.
  return (
    <View style={styles.page}>
      <View aria-hidden={isGuideOpen} style={styles.page}>
        <Page bar={!isGuideOpen && submitButton}>
          <ApplicationFields
            {...lists}
            form={form}
            phoneError={phoneError}
            onPhoneChange={() => setPhoneError('')}
            onNpwpPress={askForNpwpPhoto}
            onAliasChange={keepAlias}
            suggestAlias={suggest}
          />
        </Page>
      </View>
      {isGuideOpen && npwpGuide && (
        <View style={StyleSheet.absoluteFill}>
          <PhotoGuidance referral item={npwpGuide} handleImgData={takeNpwpPhoto} handleCancel={closeGuide} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
