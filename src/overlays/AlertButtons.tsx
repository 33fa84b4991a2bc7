import { View } from 'react-native';
import { pop } from '@/services/navigation';
import type { AlertRequest } from '@/store/general';
import { closeAlert } from '@/store/overlays';
import { Button } from '@/ui/Button';
import { ButtonRow } from '@/ui/ButtonRow';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { VariantButton } from '@/ui/VariantButton';
import { runAlertAction } from './alertActions';
import type { AlertLook } from './alertTypes';

interface AlertButtonsProps {
  request: AlertRequest;
  look: Partial<AlertLook>;
}

/** A retry, a question, both of them, or else the type's own button. */
export const AlertButtons = ({ request, look }: AlertButtonsProps) => {
  const styles = useStyles();
  const { onSubmit, confirmBtn } = request;
  const isQuestion = !!confirmBtn?.callBack;
  const act = () => runAlertAction(request);
  const leave = () => {
    closeAlert();
    pop();
  };
  const confirm = () => {
    confirmBtn?.callBack?.();
    closeAlert();
  };
  return (
    <View style={styles.buttons}>
      {onSubmit && (
        <>
          <Button label="Coba Lagi" onPress={onSubmit} />
          <VariantButton noGradient label="Batal" onPress={leave} />
        </>
      )}
      {isQuestion && (
        <ButtonRow>
          <VariantButton noGradient={!look.filled} label="Nanti Saja" onPress={act} />
          <Button label={confirmBtn.label} onPress={confirm} />
        </ButtonRow>
      )}
      {!onSubmit && !isQuestion && (
        <VariantButton noGradient={!look.filled} label={look.button} onPress={act} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(() => ({ buttons: { width: '100%', gap: wp(10), marginTop: wp(14) } }));
