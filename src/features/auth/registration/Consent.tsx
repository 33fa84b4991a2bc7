import { View } from 'react-native';
import { navigate } from '@/services/navigation';
import { translate } from '@/texts';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { TextLink } from '@/ui/buttons/TextLink';

interface ConsentProps {
  isGiven: boolean;
  onChange: (isGiven: boolean) => void;
}

/** The checkbox for accepting the terms, with a link to read them. */
export const Consent = ({ isGiven, onChange }: ConsentProps) => {
  const styles = useStyles();
  return (
    <View style={styles.consent}>
      <Checkbox
        testID="check_agreement"
        name={`${translate('agreement-privacy')} ${translate('privacy')}`}
        value={isGiven}
        onCheckChange={onChange}
        renderLabel={renderLabel}
      />
    </View>
  );
};

const renderLabel = () => (
  <Label line={20}>
    {`${translate('agreement-privacy')} `}
    <TextLink onPress={() => navigate('staticPage', { slug: 'terms-condition' })}>
      {translate('privacy')}
    </TextLink>
  </Label>
);

const useStyles = createUseStyles(({ wp }) => ({ consent: { marginVertical: wp(16) } }));
