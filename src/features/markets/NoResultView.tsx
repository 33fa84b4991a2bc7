import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';

interface NoResultViewProps {
  caption?: string;
}

/** An empty list in one line. */
export const NoResultView = ({ caption }: NoResultViewProps) => (
  <View style={useStyles().block}>
    <Label bold center size={14}>
      {caption || 'No Result Found'}
    </Label>
  </View>
);

const useStyles = createUseStyles(() => ({
  block: {
    width: '100%',
    minHeight: nz(300),
    alignItems: 'center',
    justifyContent: 'center',
    padding: wp(20),
  },
}));
