import { View } from 'react-native';
import type { AlertRequest } from '@/store/general';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { createUseStyles } from '@/ui/styles';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { closeAfter, runAlertAction } from './alertActions';
import { alertPreset } from './alertTypes';

/** The retry buttons, the confirm buttons, both, or else the type's default button. */
export const AlertButtons = (request: AlertRequest) => {
  const styles = useStyles();
  const { onSubmit, onCancel, confirmBtn } = request;
  const isQuestion = !!confirmBtn?.callBack;
  const preset = alertPreset(request.type);
  const act = () => runAlertAction(request);
  return (
    <View style={styles.buttons}>
      {onSubmit && (
        <>
          <Button label="Coba Lagi" onPress={onSubmit} />
          <VariantButton noGradient label="Batal" onPress={() => closeAfter(onCancel)} />
        </>
      )}
      {isQuestion && (
        <ButtonRow>
          <VariantButton noGradient={!preset.filled} label="Nanti Saja" onPress={act} />
          <Button label={confirmBtn.label} onPress={() => closeAfter(confirmBtn.callBack)} />
        </ButtonRow>
      )}
      {!onSubmit && !isQuestion && (
        <VariantButton noGradient={!preset.filled} label={preset.button} onPress={act} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ buttons: { gap: wp(10) } }));
