import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The grey disclaimer above research: it isn't investment advice. */
export const ReferenceNote = ({ text, source }: { text: string; source?: string }) => (
  <View style={useStyles().box}>
    <Label size={10} color="textGrey">
      {text}
    </Label>
    {!!source && (
      <Label size={10} color="textGrey">
        Sumber data:{' '}
        <Label bold size={10}>
          {source}
        </Label>
      </Label>
    )}
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  box: {
    gap: wp(4),
    marginVertical: wp(12),
    padding: wp(10),
    borderRadius: wp(8),
    backgroundColor: theme.bgGray,
  },
}));
