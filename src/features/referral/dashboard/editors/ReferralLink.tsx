import { useState } from 'react';
import { CLIENT_PATH } from '@/config/settings';
import type { Id } from '@/model/api';
import { refusalText } from '@/pure/replies';
import { updateAliasLink } from '@/services/api/partners';
import { useSubmit } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { openAlert } from '@/store/overlays';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { InputText2 } from '@/ui/fields/InputText2';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { useAliasSuggestion } from '../../useAliasSuggestion';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { Panel } from '../parts/Panel';
import { refreshIfLost, refreshTabs } from '../parts/refresh';
import { useFieldStyles } from '../parts/useFieldStyles';

/** Changes the alias at the end of the partner's links. */
export default function ReferralLink() {
  const { name = '', clientId } = useParams<'ReferralLink'>();
  return clientId ? <Editor name={name} clientId={clientId} /> : <NothingChosen />;
}

const Editor = ({ name, clientId }: { name: string; clientId: Id }) => {
  const styles = useFieldStyles();
  const [alias, setAlias] = useState(name);

  const { suggest, keepAlias } = useAliasSuggestion(setAlias);
  const type = (text: string) => {
    keepAlias();
    setAlias(text);
  };

  const send = () => updateAliasLink({ client_id: clientId, alias_link: alias });
  const [save, isSaving] = useSubmit(send, {
    onDone: () => pop(),
    onDoneUnseen: refreshTabs,
    onSettled: (outcome) => {
      refreshIfLost(outcome);
      if (outcome.end === 'done') openAlert({ type: 'SUCCESS_ALERT_REFERRAL_LINK' });
    },
    onRefused: (_text, reply) =>
      openAlert({ type: 'ERROR_ALERT_REFERRAL_LINK', title: refusalText(reply) || undefined }),
  });
  const submit = () => {
    keepAlias();
    void save();
  };

  return (
    <Page
      bar={
        <SubmitButton
          testID="apply_alias_link"
          label="Submit"
          isReady={alias !== name}
          isSubmitting={isSaving}
          onPress={submit}
        />
      }
    >
      <Panel title="Alias">
        <InputText2
          generate
          testID="link_input"
          aria-label="Alias"
          autoCapitalize="none"
          autoCorrect={false}
          value={alias}
          onChangeText={type}
          generateLink={suggest}
          rootStyle={styles.field}
        />
        <Label>
          {'Link referral Anda :\n'}
          <Label medium color="greenDemo">{`${CLIENT_PATH}/r/${alias}`}</Label>
        </Label>
      </Panel>
    </Page>
  );
};
