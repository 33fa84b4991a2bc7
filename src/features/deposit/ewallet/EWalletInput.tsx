import { useState } from 'react';
import { View } from 'react-native';
import { PendingPage } from '@/features/funds/shared/Pending';
import type { Id } from '@/model/api';
import { CONNECTION_TEXT } from '@/pure/replies';
import { EWalletLinkedSubmit, getEwalletAttribute } from '@/services/api/deposit';
import { useLoad, useSubmit } from '@/services/hooks';
import { replace, useParams } from '@/services/navigation';
import { showToast } from '@/store/overlays';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { DropDown } from '@/ui/fields/DropDown';
import { Html } from '@/ui/html/Html';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useLinkingStyles } from '../htmlStyles';
import { Heading } from '../parts';
import { usePageView } from '../usePageView';

const WALLET_NAMES: Record<number, string> = { 128: 'OVO', 129: 'DANA', 130: 'LinkAja' };

/** Asks which phone number is to be linked, and hands over to the provider's page. */
export default function EWalletInput() {
  const styles = useStyles();
  const htmlStyles = useLinkingStyles();
  const { bankId = 0, liveId } = useParams<'eWalletInput'>();
  const bankName = WALLET_NAMES[bankId] ?? '';
  usePageView('Deposit Create E-Wallet Linking E-Wallet', { 'E-Wallet Type': bankName });

  const attributes = useLoad(getEwalletAttribute, liveId ? { live_id: liveId, bank_id: bankId } : null);
  const [pickedId, setPickedId] = useState<Id | null>(null);
  const [link] = useSubmit(EWalletLinkedSubmit, {
    loader: true,
    onRefused: (text) => showToast(text, 'error'),
    onDone: ({ data }) => {
      const authUrl = data?.actions?.[0]?.url;
      if (authUrl) replace('eWalletWebview', { authUrl, bankId, bankName });
      else showToast(CONNECTION_TEXT, 'error');
    },
  });

  if (!attributes.data) return <PendingPage load={attributes} />;
  const phones = attributes.data.client_profile_phone_list ?? [];
  const information = attributes.data.information?.id;
  const phoneId = pickedId ?? phones[0]?.id;
  const submit = () => phoneId !== undefined && link({ phone_number: phoneId, bank_id: bankId });
  return (
    <Page bar={<SubmitButton label="Hubungkan" isReady={phoneId !== undefined} onPress={submit} />}>
      <Heading>Hubungkan E-Wallet</Heading>
      <DropDown
        label="No. Handphone"
        placeholder="Pilih No. Handphone"
        titleBottomSheet="Pilih No. Handphone"
        alertMessage="Belum ada nomor handphone yang terdaftar."
        isRequired
        items={phones.map(({ id, phone_number }) => ({ value: id, label: phone_number }))}
        value={phoneId}
        onValueChange={setPickedId}
      />
      {information && (
        <View style={styles.information}>
          <Label bold color="dark1">
            {information.title}
          </Label>
          <Html source={information.description ?? ''} styles={htmlStyles} numberedAfter="" />
        </View>
      )}
    </Page>
  );
}

const useStyles = createUseStyles(({ wp }) => ({
  information: { marginTop: wp(16), padding: wp(14), borderRadius: wp(8), backgroundColor: theme.wdAlert3 },
}));
