import { useState } from 'react';
import { View } from 'react-native';
import { PendingPage } from '@/features/funds/shared/Pending';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate } from '@/services/navigation';
import { Chip } from '@/ui/Chip';
import { Html } from '@/ui/html/Html';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { useGuideStyles } from './htmlStyles';
import { useGuide } from './useGuide';
import { usePageView } from './usePageView';

const PAGE = 'Deposit How';
const METHODS = [
  { label: 'Virtual Account', section: 'virtual_account', type: 'VA' },
  { label: 'Manual', section: 'manual_transfer', type: 'Manual' },
  { label: 'E-Wallet', section: 'ewallet', type: 'E-Wallet' },
] as const;
type Method = (typeof METHODS)[number];

const openHelp = (link: string) => navigate('Help', { link });

export default function How2() {
  const styles = useStyles();
  const htmlStyles = useGuideStyles();
  const guide = useGuide();
  const [shown, setShown] = useState<Method>(METHODS[0]);
  usePageView(PAGE, { Type: 'VA' });

  const show = (method: Method) => {
    setShown(method);
    trackMixpanelPage(PAGE, { Type: method.type });
  };

  if (!guide.data?.virtual_account) return <PendingPage load={guide} blocks={[36, 20, 60, 160, 110]} />;
  return (
    <Page white>
      <View role="tablist" style={styles.chips}>
        {METHODS.map((method) => (
          <Chip
            key={method.type}
            label={method.label}
            isCurrent={method === shown}
            onPress={() => show(method)}
            style={styles.chip}
          />
        ))}
      </View>
      <Html
        source={guide.data[shown.section]?.id?.content ?? ''}
        styles={htmlStyles}
        numberedAfter=""
        onLink={shown.section === 'manual_transfer' ? openHelp : undefined}
      />
    </Page>
  );
}

const useStyles = createUseStyles(({ wp }) => ({
  chips: { flexDirection: 'row', gap: wp(8), marginVertical: wp(15) },
  chip: { flexGrow: 1, paddingHorizontal: wp(4) },
}));
