import { useState } from 'react';
import { View } from 'react-native';
import type { OtpChannel } from '@/services/api/auth';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/Icon';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { theme } from '@/ui/theme';
import { Intro } from '../parts/Intro';
import { EmailSheet } from './EmailSheet';

interface ChannelChoiceProps {
  onChoose: (channel: OtpChannel) => void;
  /** The masked address, if the code can be sent by e-mail instead. */
  email?: string;
  dark?: boolean;
}

const whatsAppIcon = () => <Icon name="message-circle" color={theme.white} />;
const smsIcon = () => <Icon name="message-square-text" color={theme.white} />;

export const ChannelChoice = ({ onChoose, email, dark }: ChannelChoiceProps) => {
  const styles = useStyles();
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <Intro picture="code" title="Verifikasi Nomor Ponsel Anda" dark={dark}>
        Pilih salah satu metode verifikasi di bawah ini untuk mendapatkan kode OTP.
      </Intro>
      <View style={styles.buttons}>
        <Button
          testID="btn_verify_whatsapp"
          label="Verifikasi via WhatsApp"
          prepend={whatsAppIcon}
          onPress={() => onChoose('whatsapp')}
        />
        <Button
          testID="btn_verify_sms"
          label="Verifikasi via SMS"
          prepend={smsIcon}
          onPress={() => onChoose('sms')}
        />
        {!!email && (
          <TextButton label="Saya sudah tidak memiliki nomor ini" onPress={() => setAsking(true)} />
        )}
      </View>
      <EmailSheet
        visible={isAsking}
        address={email}
        onClose={() => setAsking(false)}
        onConfirm={() => onChoose('email')}
      />
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ buttons: { alignItems: 'center', gap: wp(14) } }));
