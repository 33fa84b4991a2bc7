import { View } from 'react-native';
import type { UploadFile } from '@/model/api';
import { pop } from '@/services/navigation';
import { handleOpenImagePicker } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Field } from '@/ui/fields/Field';
import { InputText2, type InputText2Props } from '@/ui/fields/InputText2';
import { useControlProps } from '@/ui/form/sending';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export const TextArea = ({ height = 200, ...input }: InputText2Props & { height?: number }) => {
  const { wp } = useSizes();
  return <InputText2 {...input} textArea boxStyle={{ height: wp(height) }} />;
};

interface UploadDocumentProps {
  value?: UploadFile;
  onImageChange: (file: UploadFile) => void;
}

/** The one picture of a message. A new pick replaces the former. */
export const UploadDocument = ({ value, onImageChange }: UploadDocumentProps) => {
  const styles = useStyles();
  return (
    <Field boxStyle={styles.upload}>
      <Icon name="paperclip" size={16} color={value ? theme.mainColor : theme.grey1} />
      <Label
        medium
        numberOfLines={1}
        ellipsizeMode="middle"
        color={value ? 'dark1' : 'textGrey'}
        style={styles.name}
      >
        {value ? value.name.replace(/^file\.jpg$/, 'File.jpg') : 'Lampirkan File'}
      </Label>
      <Button
        noGradient
        label="Cari File"
        rootStyle={styles.browse}
        onPress={() => handleOpenImagePicker({ callback: onImageChange })}
      />
    </Field>
  );
};

interface SendBarProps {
  isSending: boolean;
  onSend: () => void;
  leaveLabel?: string;
  onLeave?: () => void;
}

export const SendBar = ({ isSending, onSend, leaveLabel = 'Batalkan', onLeave = pop }: SendBarProps) => (
  <ButtonRow>
    <VariantButton noGradient label={leaveLabel} disabled={isSending} onPress={onLeave} />
    <Button label="Kirim" isSubmitting={isSending} onPress={onSend} />
  </ButtonRow>
);

export const Stars = ({ score, onChange }: { score: number | null; onChange: (score: number) => void }) => {
  const styles = useStyles();
  return (
    <View {...useControlProps()} role="radiogroup" aria-label="Penilaian" style={styles.stars}>
      {[1, 2, 3, 4, 5].map((star) => {
        const isFilled = star <= (score ?? 0);
        return (
          <Pressable
            key={star}
            role="radio"
            aria-label={`${star} bintang`}
            aria-checked={star === score}
            onPress={() => onChange(star)}
            style={styles.star}
          >
            <Icon
              name="star"
              size={34}
              filled={isFilled}
              color={isFilled ? theme.inComplete : theme.newsTime}
            />
          </Pressable>
        );
      })}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  upload: { gap: wp(8), paddingLeft: wp(14), paddingRight: wp(6) },
  name: { flex: 1 },
  browse: { width: wp(90), height: wp(36) },
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { padding: wp(7) },
}));
