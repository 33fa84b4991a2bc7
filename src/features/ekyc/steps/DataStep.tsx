import type { ReactNode } from 'react';
import type { ApiReply, Fields } from '@/model/api';
import type { StepName } from '@/model/registration';
import type { Reply } from '@/services/api/define';
import { useLoad, useOnFocus, useSubmit } from '@/services/hooks';
import { pop } from '@/services/navigation';
import { latestSave, trackSave } from '@/services/request/saves';
import { alertError } from '@/store/overlays';
import { type FormErrors, useForm } from '@/ui/form/useForm';
import { useRefusal } from '@/ui/form/useRefusal';
import { Page } from '@/ui/page/Page';
import { type FieldDescription, isCheckedIn, type StepData, storedValues } from '../form/fields';
import { type LoadAttributes, loadStep, PER_CLIENT } from '../form/loadStep';
import { isRefusalOf } from '../form/refusals';
import { checkAttributes } from '../form/schema';
import { StepFields } from '../form/StepFields';
import { StepFrame } from '../form/StepFrame';
import { LiveAccountProgressRevamp } from '../parts/LiveAccountProgressRevamp';
import { StepButtons } from '../parts/StepButtons';
import { isEditMode, openStep, type StepProps, trackStepPage } from '../stepRoute';

interface DataStepProps {
  step: StepProps;
  load: LoadAttributes;
  store: (values: Fields) => Reply<unknown>;
  fields: FieldDescription[];
  progress: number;
  /** The end of the page's analytics name, such as "Purpose Data", or a function that returns the whole. */
  page: string | ((mode: string) => string);
  next: StepName;
  /** Above the fields. */
  notice?: ReactNode;
  /** Errors beyond the server's rules. */
  check?: (values: Fields) => FormErrors<Fields>;
  /** What is sent in place of the form's values. */
  override?: (values: Fields) => Fields;
  /** A field that the server doesn't list is sent only once it has been filled in. */
  omitUnlisted?: boolean;
  /** The name of a checkbox in the form. It isn't sent, and is cleared when the next step opens. */
  confirmation?: string;
  /** The phone field, which shows the server's refusal of its number. Other refusals open an alert. */
  phoneField?: string;
  refusalText?: (reply: ApiReply | undefined) => string;
  backTestID?: string;
}

const pageName = (page: string, mode: string) => {
  if (isEditMode(mode)) return `Create Live ${page} Edit`;
  if (mode.includes('upgrade')) return `Upgrade Account ${page}`;
  return mode === 'full' ? `Create Live ${page}` : '';
};

/** Loads a step's form, validates it by the server's rules, stores it, and goes on or back to the review. */
export const DataStep = (props: DataStepProps) => {
  const { step, load, fields, page, progress } = props;
  const mode = step.typeAccount;
  const loaded = useLoad(
    async () => {
      await latestSave(props.store);
      return loadStep(load, fields);
    },
    undefined,
    PER_CLIENT,
  );
  useOnFocus(() => trackStepPage(typeof page === 'string' ? pageName(page, mode) : page(mode), step));
  return (
    <StepFrame
      load={loaded}
      progress={!isEditMode(mode) && <LiveAccountProgressRevamp stage="form" currentStep={progress} />}
    >
      {(data) => <DataForm {...props} data={data} />}
    </StepFrame>
  );
};

const DataForm = ({
  step,
  data,
  fields,
  confirmation = '',
  phoneField = '',
  ...own
}: DataStepProps & { data: StepData }) => {
  const isEdit = isEditMode(step.typeAccount);
  const isListed = (name: string) => data.attributes.some(({ attribute }) => attribute === name);
  const isSent = (name: string, value: unknown) =>
    name !== confirmation && (!own.omitUnlisted || value !== null || isListed(name));
  const form = useForm<Fields>({
    initial: storedValues(fields, data.attributes),
    check: (values) => ({
      ...checkAttributes(data.attributes, values, isCheckedIn(fields, values)),
      ...own.check?.(values),
    }),
    onSubmit: (values) => {
      const sent = Object.entries(values).filter(([name, value]) => isSent(name, value));
      void send({ ...Object.fromEntries(sent), ...own.override?.(values) });
    },
  });
  const [phoneError, setPhoneError] = useRefusal(form.values[phoneField]);

  const [send, isSubmitting] = useSubmit((values: Fields) => trackSave(own.store, own.store(values)), {
    onDone: () => {
      if (isEdit) return pop();
      if (confirmation) form.reset({ ...form.values, [confirmation]: false });
      openStep(own.next, step);
    },
    onRefused: (text, reply) => {
      if (!isRefusalOf(phoneField, reply)) return alertError(own.refusalText?.(reply) ?? text);
      setPhoneError(text);
      form.goTo(phoneField);
    },
  });

  return (
    <Page
      bar={
        <StepButtons
          isEdit={isEdit}
          backTestID={own.backTestID}
          isSubmitting={isSubmitting}
          onPress={form.submit}
        />
      }
    >
      {own.notice}
      <StepFields fields={fields} form={form} data={data} refusals={{ [phoneField]: phoneError }} />
    </Page>
  );
};
