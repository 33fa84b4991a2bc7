import { useEffect, useState } from 'react';
import type { ApiReply, Id } from '@/model/api';
import type { MarkupSettingAttributes } from '@/model/partners';
import { setMaximumNumber } from '@/pure/amounts';
import { objToArray } from '@/pure/collections';
import { sameId } from '@/pure/ids';
import { refusalText } from '@/pure/replies';
import { trackMixpanelPage } from '@/services/analytics';
import * as api from '@/services/api/partners';
import { useLoad, useSubmit } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { latestSave, trackSave } from '@/services/request/saves';
import { showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { Column, Columns, Panel } from '../parts/Panel';
import { refreshIfLost, refreshTabs } from '../parts/refresh';
import { useFieldStyles } from '../parts/useFieldStyles';

type Values = { commission_percentage_take: Id; markup_commission: Id };

/** How the settings of one kind of member are read and saved. */
interface Kind {
  analyticsPage?: string;
  load: (id: Id) => ReturnType<typeof api.attributeClient>;
  save: (id: Id, values: Values) => ReturnType<typeof api.setClientDetail>;
  read: (data: MarkupSettingAttributes) => {
    markups?: Record<string, string>;
    current?: number;
    hasTake: boolean;
    hasMarkup: boolean;
  };
}

const SUB_REFERRAL: Kind = {
  analyticsPage: 'Referral Subreferral Edit Markup',
  load: (referral_id) => api.attributeSubReferral({ referral_id }),
  save: (referral_id, values) => api.setSubreferralDetail({ referral_id, ...values }),
  read: (data) => ({
    markups: data.markup_list,
    current: data.default_markup_commission,
    hasTake: true,
    hasMarkup: true,
  }),
};

const LEAD: Kind = {
  analyticsPage: 'Referral Leads Edit Markup',
  load: (contact_id) => api.attributeLeads({ contact_id }),
  save: (contact_id, values) => api.setLeadsDetail({ contact_id, ...values }),
  read: (data) => ({
    markups: data.markup_list,
    current: data.markup_commission,
    hasTake: !!data.is_show_commission_percentage_take,
    hasMarkup: !!data.is_show_markup_commission,
  }),
};

const CLIENT: Kind = {
  load: (live_id) => api.attributeClient({ live_id }),
  save: (live_id, values) => api.setClientDetail({ live_id, commission_markup: values.markup_commission }),
  read: (data) => ({
    markups: data.markup_commission_list,
    current: data.markup_commission,
    hasTake: false,
    hasMarkup: true,
  }),
};

const showRefusal = (reply?: ApiReply) => showToast(refusalText(reply) || 'Gagal Atur Markup', 'error');

/** Sets the markup of one member of the partner's network, and the partner's take of it. */
export default function AturMarkup() {
  const { type, name, id } = useParams<'AturMarkup'>();
  const kind = type === 'subreferral' ? SUB_REFERRAL : type === 'leads' ? LEAD : CLIENT;
  return id ? <Editor key={`${type} ${id}`} kind={kind} id={id} name={name} /> : <NothingChosen />;
}

const Editor = ({ kind, id, name }: { kind: Kind; id: Id; name?: string }) => {
  const styles = useFieldStyles();
  useEffect(() => {
    if (kind.analyticsPage) trackMixpanelPage(kind.analyticsPage, { 'Referral Type': 'gold' });
  }, [kind]);
  const {
    state,
    data = {},
    reload,
  } = useLoad(async () => {
    await latestSave(kind);
    return kind.load(id);
  });
  const [editedTake, setTake] = useState<Id>();
  const [chosenMarkup, setMarkup] = useState<Id | null>(null);
  const send = (values: Values) => trackSave(kind, kind.save(id, values));
  const [save, isSaving] = useSubmit(send, {
    successText: 'Berhasil Atur Markup',
    onDone: () => navigate('Referral'),
    onDoneUnseen: refreshTabs,
    onSettled: refreshIfLost,
    onRefused: (_text, reply) => showRefusal(reply),
  });

  const { markups, current, hasTake, hasMarkup } = kind.read(data);
  if (state === 'loading') return <BaseLoader />;
  if (!markups) return <LoadFailed onRetry={reload} />;

  const options = objToArray(markups);
  const markup = chosenMarkup ?? options.find(({ value }) => sameId(Number(value), current))?.value;
  const take = editedTake ?? data.commission_percentage_take ?? '0';
  const submit = () => {
    if (markup === undefined) showRefusal();
    else void save({ commission_percentage_take: take, markup_commission: markup });
  };

  return (
    <Page bar={<Button testID="submit_markup" label="Submit" isSubmitting={isSaving} onPress={submit} />}>
      <Panel>
        <Columns>
          <Column label="Atur Markup untuk" value={name} />
        </Columns>
      </Panel>
      {hasTake && (
        <Panel>
          <Columns>
            <Column label="Default Take %">
              <InputText2
                testID="default_markup_sub_referral_take"
                placeholder="Default Take %"
                selectTextOnFocus
                keyboardType="numeric"
                value={take || '0'}
                onChangeText={(text) => setTake(setMaximumNumber(text, 100))}
                rootStyle={styles.field}
              />
            </Column>
          </Columns>
        </Panel>
      )}
      {hasMarkup && (
        <Panel>
          <Columns>
            <Column label="Default Markup %">
              <DropDown
                placeholder="Default Markup"
                titleBottomSheet="Default Markup"
                items={options}
                value={markup}
                onValueChange={setMarkup}
                rootStyle={styles.field}
              />
            </Column>
          </Columns>
        </Panel>
      )}
    </Page>
  );
};
