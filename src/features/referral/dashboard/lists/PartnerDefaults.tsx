import { useState } from 'react';
import type { ApiReply, Id } from '@/model/api';
import type { ReferralData } from '@/model/referral';
import { setMaximumNumber } from '@/pure/amounts';
import { objToArray } from '@/pure/collections';
import { sameId } from '@/pure/ids';
import { editDefaultMarkup, EditRebateTake as editDefaultTake } from '@/services/api/partners';
import { getProgramReferral } from '@/services/api/referral';
import { useLoad, useSubmit } from '@/services/hooks';
import { showToast } from '@/store/overlays';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { Column, Columns, Panel, Total } from '../parts/Panel';
import { refreshIfLost, refreshTabs, useRefresh } from '../parts/refresh';
import { useFieldStyles } from '../parts/useFieldStyles';

/** The partner's record beside a list. Both reload after a change, and on coming back from another page. */
export const usePartnerRecord = (list: { reload: () => void }) => {
  const { data: record, state, reload: reloadRecord } = useLoad(getProgramReferral);
  const reload = () => {
    list.reload();
    reloadRecord();
  };
  useRefresh(reload);
  return { record, isFailed: state === 'failed', reload };
};

/** The partner's rebate, and the take and markup that new members start with. */
export const PartnerDefaults = ({ record, isFailed, reload }: ReturnType<typeof usePartnerRecord>) => {
  if (isFailed) return <NotLoaded onRetry={reload} />;
  if (!record) return null;
  const hasTake = !!record.is_show_default_commission_percentage_take;
  const hasMarkup = !!record.is_show_default_markup_commission;
  const editor = { record, onSaved: reload };
  return (
    <>
      {!!record.is_show_rebate && (
        <Total label="Rebate">{String(record.referral_detail?.rebate ?? '-')}</Total>
      )}
      {(hasTake || hasMarkup) && (
        <Panel>
          <Columns>
            {hasTake && <DefaultTake key={`take ${record.default_commission_percentage_take}`} {...editor} />}
            {hasMarkup && <DefaultMarkup key={`markup ${record.default_markup_commission}`} {...editor} />}
          </Columns>
        </Panel>
      )}
    </>
  );
};

interface EditorProps {
  record: ReferralData;
  onSaved: () => void;
}

/** Saves one of the defaults. Other tabs show them too, so one that is in front by then reloads. */
const useSave = <Body,>(
  subject: string,
  send: (body: Body) => Promise<ApiReply | undefined>,
  onDone: () => void,
) =>
  useSubmit(send, {
    successText: `Berhasil Update ${subject}`,
    onRefused: () => showToast(`Gagal Update ${subject}`, 'error'),
    onDone,
    onDoneUnseen: refreshTabs,
    onSettled: refreshIfLost,
  });

const DefaultTake = ({ record, onSaved }: EditorProps) => {
  const styles = useFieldStyles();
  const saved = record.default_commission_percentage_take || '0';
  // `setMaximumNumber` turns an unreadable entry into the number 0, while a typed zero stays a text.
  const [take, setTake] = useState<Id>(saved);
  const [save, isSaving] = useSave('Default Take Setting', editDefaultTake, onSaved);
  return (
    <Column label="Default Take %">
      <InputText2
        testID="default_take_sub_referral"
        placeholder="Default Take"
        selectTextOnFocus
        keyboardType="numeric"
        value={take}
        onChangeText={(text) => setTake(setMaximumNumber(text, 100))}
        rootStyle={styles.field}
        boxStyle={styles.box}
      />
      <SubmitButton
        testID="apply_default_take_sub_referral"
        label="Apply"
        isReady={take !== 0 && Number(take) !== Number(saved)}
        isSubmitting={isSaving}
        onPress={() => save({ referral_id: record.referral_id!, default_commission_percentage_take: take })}
        rootStyle={styles.button}
      />
    </Column>
  );
};

const DefaultMarkup = ({ record, onSaved }: EditorProps) => {
  const styles = useFieldStyles();
  const options = objToArray(record.referral_detail?.markup_list ?? {});
  const saved =
    options.find(({ value }) => sameId(Number(value), record.default_markup_commission))?.value ?? null;
  const [markup, setMarkup] = useState<Id | null>(saved);
  const [save, isSaving] = useSave('Default Markup', editDefaultMarkup, onSaved);
  return (
    <Column label="Default Markup %">
      <DropDown
        customTestID="default_markup_sub_referral"
        placeholder="Default Markup"
        titleBottomSheet="Default Markup"
        items={options}
        value={markup}
        onValueChange={setMarkup}
        rootStyle={styles.field}
        boxStyle={styles.box}
      />
      <SubmitButton
        testID="apply_default_markup_sub_referral"
        label="Apply"
        isReady={markup !== null && markup !== saved}
        isSubmitting={isSaving}
        onPress={() => save({ default_markup: markup! })}
        rootStyle={styles.button}
      />
    </Column>
  );
};
