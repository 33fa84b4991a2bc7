import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useInFront } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { navigate, push, replace } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Label } from '@/ui/Label';
import { Message } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { Sheet } from '@/ui/sheets/Sheet';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import type { StepProps } from '../stepRoute';
import { ReviewCards } from './ReviewCards';
import { ReviewFrame } from './ReviewFrame';
import { useReview } from './useReview';

/** Shows, before another account is opened, the data of the earlier one, to reuse or to enter anew. */
export const TinjauanSecond = ({ typeAccount: dataType }: StepProps) => {
  const styles = useStyles();
  const page = usePage();
  const isShown = useInFront();
  const { review, identityType: nationality_type_id, under21Check, state, reload } = useReview();
  const [isUpgradeOffered, setUpgradeOffered] = useState(false);

  const hasNoDocuments = Array.isArray(review?.document) && review.document.length === 0;
  useEffect(() => {
    if (hasNoDocuments && isShown)
      replace('DocumentListing', { liveAccountType: 'full_cdd_2nd', nationality_type_id });
  }, [hasNoDocuments, isShown, nationality_type_id]);

  const openDocuments = (liveAccountType: string) => {
    setUpgradeOffered(false);
    navigate('DocumentListing', { liveAccountType, nationality_type_id, under21Check });
  };
  const reuse = () => {
    if (dataType === 'simple') setUpgradeOffered(true);
    else if (isInFront(page)) push('CreateLiveAccountFullCdd', { screen: 'Perjanjian', typeAccount: 'full' });
  };

  if (hasNoDocuments) return <BaseLoader />;
  return (
    <ReviewFrame state={state} reload={reload}>
      {review && (
        <Page
          bar={
            <ButtonRow>
              <VariantButton noGradient label="Isi Data Baru" onPress={() => openDocuments('full_cdd_2nd')} />
              <Button label="Gunakan Data Ini" onPress={reuse} />
            </ButtonRow>
          }
        >
          <View style={styles.board}>
            <Label role="heading" bold size={14} color="dark1">
              Data Diri Anda Sebelumnya
            </Label>
            <Label line={20}>
              Anda bisa menggunakan data diri yang sudah tersimpan atau yang baru untuk buka akun. Berikut
              adalah data diri Anda yang tersimpan.
            </Label>
          </View>
          <ReviewCards review={review} mode={dataType} isEarlier />
          <Sheet visible={isUpgradeOffered} name="Penambahan Akun" onClose={() => setUpgradeOffered(false)}>
            <Message
              picture={{ name: 'liveAccountNeeded', height: 140 }}
              title="Penambahan Akun"
              text="Anda telah memiliki Akun Live di QIVA. Untuk penambahan akun, Anda perlu melengkapi data dan melakukan verifikasi singkat."
            >
              <Button label="Lengkapi Data" onPress={() => openDocuments('upgrade2Account')} />
            </Message>
          </Sheet>
        </Page>
      )}
    </ReviewFrame>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  board: {
    gap: wp(4),
    marginTop: wp(16),
    marginBottom: wp(6),
    padding: wp(15),
    borderRadius: wp(8),
    backgroundColor: theme.tinjauanAccountBoard,
  },
}));
