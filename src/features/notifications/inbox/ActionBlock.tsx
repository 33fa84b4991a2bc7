import { IBDASHBOARD_URL } from '@/config/settings';
import type { NotificationView, NotificationViewDetail } from '@/model/notifications';
import { calledEkycUpgrades } from '@/services/guards';
import { joinTexts } from '@/pure/texts';
import { navigate } from '@/services/navigation';
import { openOutside } from '@/services/outside';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/Card';
import { Fact } from '@/ui/Fact';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';

const DASHBOARD = `${IBDASHBOARD_URL}/dashboard`;
const openDashboard = () => void openOutside(DASHBOARD);

/** Below a message: the button that does what the back office asks for, or else what the message is about. */
export const ActionBlock = ({ view, about }: { view: NotificationView; about?: NotificationViewDetail }) => {
  const feedback = view.has_feedback ? view.feedback_data : undefined;
  switch (feedback?.pending_type) {
    case 'upgrade_account': {
      const { account = '', account_mode } = feedback;
      return (
        <Button label="Lengkapi Document" onPress={() => calledEkycUpgrades({ account, account_mode })} />
      );
    }
    case 'reupload_document': {
      const { nationality_type_id } = feedback;
      const params = { liveAccountType: 'upgrade', nationality_type_id, attributesData: view };
      return <Button label="Upload Dokumen" onPress={() => navigate('DocumentListingNotif', params)} />;
    }
    case 'referral': {
      const documents = (feedback.pending_fields ?? []).filter((field) => field.includes('file_upload'));
      if (documents.length === 0) return null;
      const params = { documents, data: feedback, attributesData: view };
      return <Button label="Lengkapi Dokumen" onPress={() => navigate('referralDocuments', params)} />;
    }
    case 'pending_data_bank': {
      const params = { notifData: feedback, attributesData: view };
      return <Button label="UPDATE INFO REKENING" onPress={() => navigate('informationBankNotif', params)} />;
    }
    default:
      return about && <About {...about} />;
  }
};

const About = ({ type, detail }: NotificationViewDetail) => {
  switch (type) {
    case 'WITHDRAWAL':
      return (
        <Facts
          title="Withdrawal Detail"
          facts={{
            'From Account': detail?.account,
            'Withdraw to Bank': detail?.to_bank_name,
            'Bank Account Number': detail?.to_bank_account_no,
            'Bank Account Name': detail?.to_bank_account_name,
            'Withdrawal Amount': joinTexts(' ', detail?.curr_code, detail?.amount),
            Note: detail?.note,
          }}
        />
      );
    case 'REDEEM':
      return (
        <Facts
          title="Redeem Detail"
          facts={{
            'Reward Name': detail?.product_name,
            Point: detail?.total_point,
            'Order Data': detail?.order_date,
            'Shipping Method': detail?.shipping_method_name,
          }}
        />
      );
    case 'DEPOSIT':
      return <Button label="Deposit Sekarang" onPress={() => navigate('DepositScreen')} />;
    case 'REFERRAL_ACTIVATION':
      return <Button label="AKTIFKAN AKUN REFERRAL" onPress={openDashboard} />;
    case 'DASHBOARD_REFERRAL':
      return <Button label="VISIT DASHBOARD REFERRAL" onPress={openDashboard} />;
    default:
      return null;
  }
};

const Facts = ({ title, facts }: { title: string; facts: Record<string, string | number | undefined> }) => (
  <Card style={useStyles().card}>
    <Label role="heading" bold size={14} color="dark1">
      {title}
    </Label>
    {Object.entries(facts).map(([label, value]) => (
      <Fact key={label} label={label}>
        {String(value ?? '') || '-'}
      </Fact>
    ))}
  </Card>
);

const useStyles = createUseStyles(({ wp }) => ({ card: { gap: wp(10), padding: wp(16) } }));
