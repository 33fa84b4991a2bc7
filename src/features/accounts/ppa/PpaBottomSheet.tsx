import { View } from 'react-native';
import { getPpaAttr } from '@/services/api/accounts';
import { useDidUpdateEffect, useLoad } from '@/services/hooks';
import { reset } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { setPpaAgreementBottomSheet } from '@/store/general';
import { loginSessionSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { Label } from '@/ui/Label';
import { Sheet } from '@/ui/sheets/Sheet';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { agreementBlocks } from './agreementBlocks';

/** Tells the client that the agreement has to be signed again. Unmounts when the session ends. */
export const PpaBottomSheet = () => useAppSelector(loginSessionSelector) && <SessionSheet />;

const SessionSheet = () => {
  const styles = useStyles();
  const sheet = useAppSelector(({ generalReducer }) => generalReducer.ppaAgreementBottomSheet);
  const { state, data, reply, reload } = useLoad(getPpaAttr, sheet.visible ? undefined : null);
  // Otherwise the next opening would start in the state in which this one ended.
  useDidUpdateEffect(() => sheet.visible || reload(), [sheet.visible]);
  const hasText = !!agreementBlocks(data);

  const open = () => {
    if (!hasText) return reload();
    store.dispatch(setPpaAgreementBottomSheet({ visible: false }));
    reset('ppaAgreement', { datas: reply, packLogic: sheet.packLogic });
  };

  return (
    <Sheet
      visible={sheet.visible}
      name={data?.title || 'Perjanjian'}
      lockBackdrop
      onClose={() => {}}
      bar={(hasText || state !== 'loading') && <Button label="Lihat Persetujuan" onPress={open} />}
    >
      {hasText ? (
        <View style={styles.words}>
          <Label role="heading" bold size={16} color="dark1">
            {data?.title}
          </Label>
          <Label size={13} line={21}>
            {data?.description || data?.descripton}
          </Label>
          <View>
            {data?.account?.map((account, index) => (
              <Label key={index} medium size={13} line={22} color="dark1">
                {`${index + 1}. ${account}`}
              </Label>
            ))}
          </View>
        </View>
      ) : state === 'loading' ? (
        <BaseLoader loaderRoot={styles.loader} />
      ) : (
        <LoadFailed />
      )}
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ words: { gap: wp(10) }, loader: { minHeight: wp(160) } }));
