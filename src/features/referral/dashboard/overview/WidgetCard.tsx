import { Fragment } from 'react';
import { View } from 'react-native';
import { REFERRAL_WIDGET_URL } from '@/config/settings';
import { copyWithToast } from '@/services/outside';
import { TextButton } from '@/ui/buttons/TextButton';
import { Illustration } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { Panel } from '../parts/Panel';
import { Line } from './Line';

const SNIPPET = `<iframe scrolling="no" frameborder="0" width="100%" height="320px" src="${REFERRAL_WIDGET_URL}" /></iframe>`;

/** What a partner pastes into their own web page. */
export const WidgetCard = () => {
  const styles = useStyles();
  const onCopy = () => void copyWithToast(`${SNIPPET}\n`, 'Widget Referral berhasil disalin');
  return (
    <Panel title="Widget Referral">
      {['Demo', 'Live'].map((kind, index) => (
        <Fragment key={kind}>
          <Label bold>{kind}</Label>
          <View style={[styles.box, styles.banner]}>
            <Line end={<Illustration name="mascotWithLaptop" height={64} width={96} />}>
              <Label bold size={14} color="greenDescription">
                Trading bersama QIVA
              </Label>
            </Line>
          </View>
          <Line end={<TextButton label="Copy" testID={`copy_iframe${index + 1}`} onPress={onCopy} />}>
            <Label medium>iFrame</Label>
          </Line>
          <View style={styles.box}>
            <Label selectable size={10}>
              {SNIPPET}
            </Label>
          </View>
        </Fragment>
      ))}
    </Panel>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  box: { padding: wp(12), borderRadius: wp(8), backgroundColor: theme.lightGrey1 },
  banner: { backgroundColor: theme.transparentGreen },
}));
