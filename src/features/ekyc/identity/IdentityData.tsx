import { useState } from 'react';
import type { Fields } from '@/model/api';
import type { DocumentItem } from '@/model/documents';
import type { Applicant } from '@/model/registration';
import { ageCalculator } from '@/pure/dates';
import { formAttributeFinder } from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { eKycCallmeUnder21Attributes } from '@/services/api/documents';
import { useLoad, useOnFocus, useSubmit, useTimeout } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { latestSave, trackSave } from '@/services/request/saves';
import { useAppSelector } from '@/store';
import { alertError } from '@/store/overlays';
import { Datepicker } from '@/ui/fields/Datepicker';
import { RadioButtons1 } from '@/ui/fields/RadioButtons1';
import { useForm } from '@/ui/form/useForm';
import { useRefusal } from '@/ui/form/useRefusal';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { DomicileFields } from '../form/DomicileFields';
import { marksOf, type StepData } from '../form/fields';
import { loadStep, PER_CLIENT } from '../form/loadStep';
import { isRefusalOf, listedRefusalText } from '../form/refusals';
import { StepFields, yesOrNo } from '../form/StepFields';
import { StepFrame } from '../form/StepFrame';
import { LiveAccountProgressRevamp } from '../parts/LiveAccountProgressRevamp';
import { StepButtons } from '../parts/StepButtons';
import { openStep } from '../stepRoute';
import {
  checkIdentity,
  COUNTRY,
  domicileValues,
  initialValues,
  nameFields,
  NPWP,
  PERSON_FIELDS,
  REGIONS,
} from './fields';
import { type IdentityMode, modeOf, trackIdentityPage } from './modes';
import { PersetujuanModal } from './PersetujuanModal';
import { PHONE, storeIdentity } from './storeIdentity';
import { Under21Documents } from './Under21Documents';

type IdentityStepData = StepData & { documents: DocumentItem[] };

const PAGE_EVENT_DELAY_MS = 1000;

const loadIdentity = async ({ load, store, isUpgrade }: IdentityMode) => {
  await latestSave(store);
  const [reply, under21] = await Promise.all([
    loadStep(load, [...PERSON_FIELDS, COUNTRY]),
    isUpgrade ? undefined : eKycCallmeUnder21Attributes(),
  ]);
  const documents = isUpgrade ? [] : under21?.data?.attributes;
  return reply && { ...reply, data: reply.data && documents && { ...reply.data, documents } };
};

/** The first form of an application: who the applicant is, and where he or she lives. */
export default function IdentityData() {
  // `EditRegisterForm` shows this form on its own route, which lacks these parameters.
  const { liveAccountType = 'edit_full_cdd', ...applicant } = useParams<'IdentityData'>();
  const mode = modeOf(liveAccountType);
  const loaded = useLoad(() => loadIdentity(mode), undefined, PER_CLIENT);
  return (
    <StepFrame
      load={loaded}
      progress={!mode.isEdit && <LiveAccountProgressRevamp stage="form" currentStep={0.5} />}
    >
      {(data) => <IdentityForm type={liveAccountType} applicant={applicant} data={data} />}
    </StepFrame>
  );
}

const IdentityForm = ({
  type,
  applicant,
  data,
}: {
  type: string;
  applicant: Applicant;
  data: IdentityStepData;
}) => {
  const styles = useStyles();
  const { attributes, documents } = data;
  const mode = modeOf(type);
  const isCitizen = sameId(
    applicant.nationality_type_id ?? formAttributeFinder(attributes, 'identity_type_id').value,
    1,
  );
  const lastAnswer = useAppSelector(
    ({ createLiveAccountReducer }) => createLiveAccountReducer.domisiliKtpStore,
  );
  const [domicileFlag, setDomicileFlag] = useState(mode.asksForDomicile ? lastAnswer : 1);
  const [uploaded, setUploaded] = useState<string[]>([]);
  const [statement, setStatement] = useState<string>();
  const [now] = useState(() => new Date());

  const form = useForm<Fields>({
    initial: initialValues(attributes, mode),
    check: (values) => checkIdentity(attributes, values),
    onSubmit: (values) => {
      if (!lacksDocuments) void send(values);
    },
  });
  const [phoneError, setPhoneError] = useRefusal(form.values[PHONE]);

  const birthDate = form.values.date_of_birth as string | null;
  const isStoredDate = birthDate === formAttributeFinder(attributes, 'date_of_birth').value;
  const under21Check =
    ageCalculator(birthDate, now) < 21 || ((isStoredDate || !birthDate) && !!applicant.under21Check);
  const isValid = ({ attribute, value }: DocumentItem) => !!value || uploaded.includes(attribute);
  const lacksDocuments = under21Check && !documents.every(isValid);

  const trackPage = (page?: string) => trackIdentityPage(type, { ...applicant, under21Check }, page);
  useTimeout(trackPage, PAGE_EVENT_DELAY_MS);
  useOnFocus((isReturn) => isReturn && trackPage());

  const goOn = () => {
    setStatement(undefined);
    if (mode.isEdit) pop();
    else openStep(mode.next, { ...applicant, under21Check, typeAccount: mode.typeAccount });
  };
  const [send, isSubmitting] = useSubmit(
    (values: Fields) =>
      trackSave(
        mode.store,
        storeIdentity(mode, values, domicileFlag, () => setPhoneError('')),
      ),
    {
      onDone: (reply) => (reply.data?.statement ? setStatement(reply.data.statement) : goOn()),
      onRefused: (text, reply) => {
        if (mode.isUpgrade || !isRefusalOf(PHONE, reply)) return alertError(listedRefusalText(reply));
        setPhoneError(text);
        form.goTo(PHONE);
      },
    },
  );

  const bar = (
    <>
      {lacksDocuments && (
        <Label center size={10} color="red1" style={styles.reason}>
          Upload foto dokumen di bawah Tanggal Lahir untuk melanjutkan.
        </Label>
      )}
      <StepButtons
        isEdit={mode.isEdit}
        backTestID="btn_back"
        isReady={!lacksDocuments}
        isSubmitting={isSubmitting}
        onPress={form.submit}
      />
    </>
  );

  return (
    <Page bar={bar}>
      {!mode.isUpgrade && (
        <>
          <StepFields
            fields={nameFields(isCitizen)}
            form={form}
            data={data}
            refusals={{ [PHONE]: phoneError }}
          />
          <Datepicker
            {...form.date('date_of_birth')}
            {...marksOf(attributes, 'date_of_birth')}
            label="Tanggal Lahir"
            placeholder="Pilih Tanggal Lahir"
            date={birthDate === '-' ? now.toISOString().slice(0, 10) : birthDate}
            disabled={mode.isBirthDateFixed}
            testID="inp_date_of_birth"
          />
          {under21Check && (
            <Under21Documents
              documents={documents}
              isCitizen={isCitizen}
              isValid={isValid}
              onUploaded={(attribute) => setUploaded((before) => [...before, attribute])}
              trackPage={trackPage}
            />
          )}
          <StepFields fields={PERSON_FIELDS} form={form} data={data} />
        </>
      )}
      {!!formAttributeFinder(attributes, NPWP.name).attribute && (
        <StepFields fields={[NPWP]} form={form} data={data} />
      )}
      {mode.asksForDomicile && (
        <RadioButtons1
          label="Apakah alamat domisili Anda sesuai dengan alamat KTP?"
          isRequired
          items={yesOrNo()}
          value={domicileFlag}
          onValueChange={(flag) => {
            setDomicileFlag(flag);
            // "Yes" fills in the stored address, and "no" empties the fields. Without a stored address, what
            // has been typed stays.
            if (domicileValues(attributes).address) form.set(domicileValues(flag === 1 ? attributes : []));
          }}
        />
      )}
      <DomicileFields
        form={form}
        data={data}
        address="address"
        country={COUNTRY}
        regions={REGIONS}
        zipName="zip_code"
      />
      <PersetujuanModal statement={statement} onAgree={goOn} onClose={() => setStatement(undefined)} />
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ reason: { marginBottom: wp(8) } }));
