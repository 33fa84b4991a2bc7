import { View } from 'react-native';
import type { LiveStatus } from '@/model/account';
import type { DemoListEntry, LiveListEntry } from '@/model/accountList';
import { sameId } from '@/pure/ids';
import { toDisplay } from '@/pure/money';
import { translate } from '@/texts';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pill } from '@/ui/Pill';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { Figure, FigureRow } from '../Figure';
import { AccountTitle } from './AccountTitle';
import type { ListEntry } from './menuItems';

interface CardProps<Entry> {
  entry: Entry;
  /** The tour points at this card. */
  isFirst?: boolean;
  onMenu: (entry: ListEntry) => void;
}

type BadgeColors = { color: ThemeColor; textColor?: ThemeColor };

const STATUS_COLORS: Partial<Record<LiveStatus, BadgeColors>> = {
  active: { color: 'blue3' },
  deposit_now: { color: 'depositNow' },
  incomplete: { color: 'inComplete' },
  process: { color: 'inProgress' },
  rejected: { color: 'rejected' },
  suspended: { color: 'suspended' },
  inactive: { color: 'inactive', textColor: 'suspended' },
};
const OTHER_STATUS: BadgeColors = { color: 'rejected', textColor: 'dark2' };

export const LiveAccountCard = (props: CardProps<LiveListEntry>) => {
  const styles = useStyles();
  const { entry } = props;
  return (
    <Card style={styles.card}>
      <Head {...props} entry={{ ...entry, mode: 'Live' }} server={entry.meta_server_label} />
      <FigureRow>
        <Figure caption="Platform">{entry.meta_version || '-'}</Figure>
        <Figure caption={translate('Type')}>{entry.transaction_type?.rule_description ?? '-'}</Figure>
      </FigureRow>
      <FigureRow>
        <Equity entry={entry} />
        <Figure caption={translate('Status')}>
          <Pill label={entry.status_label} {...(STATUS_COLORS[entry.status_code] ?? OTHER_STATUS)} />
        </Figure>
      </FigureRow>
      {!!entry.leverage_description && (
        <FigureRow>
          <Figure caption="Leverage">
            <View style={styles.leverage}>
              <Label medium size={13} color="mainColor">
                {entry.leverage_description}
              </Label>
              {sameId(entry.leverage_status_id, 2) && (
                <View accessible role="img" aria-label="High Leverage">
                  <Icon name="zap" filled size={14} color={theme.inComplete} />
                </View>
              )}
            </View>
          </Figure>
        </FigureRow>
      )}
    </Card>
  );
};

export const DemoAccountCard = (props: CardProps<DemoListEntry>) => (
  <Card style={useStyles().card}>
    <Head {...props} entry={{ ...props.entry, mode: 'Demo' }} server={props.entry.meta_server} />
    <FigureRow>
      <Equity entry={props.entry} />
    </FigureRow>
  </Card>
);

const Head = ({ entry, server, isFirst, onMenu }: CardProps<ListEntry> & { server: string }) => {
  const styles = useStyles();
  const title = useLayoutElement(isFirst ? PAGE_ELEMENT.accountListCard : undefined);
  const button = useLayoutElement(isFirst ? PAGE_ELEMENT.accountListMore : undefined);
  return (
    <View style={styles.head}>
      <View {...title} collapsable={false}>
        <AccountTitle entry={entry} />
        <Label size={11} color="textGrey">
          {server}
        </Label>
      </View>
      <View {...button} collapsable={false}>
        <IconButton
          icon="ellipsis-vertical"
          name={`Menu akun ${entry.account}`}
          onPress={() => onMenu(entry)}
        />
      </View>
    </View>
  );
};

const Equity = ({ entry: { last_equity } }: { entry: LiveListEntry | DemoListEntry }) => (
  <Figure caption="Equity" color="mainColor">
    {toDisplay(last_equity)}
  </Figure>
);

export const ListAccountLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer style={styles.skeleton}>
      {[1, 2, 3].map((card) => (
        <Card key={card} style={styles.card}>
          <View style={styles.head}>
            <LoadingPlaceholder />
            <LoadingPlaceholder style={styles.buttonBlock} />
          </View>
          {[1, 2].map((row) => (
            <FigureRow key={row}>
              <LoadingPlaceholder loopingCounts={2} style={styles.figureBlock} />
            </FigureRow>
          ))}
        </Card>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(10), paddingVertical: wp(14), paddingHorizontal: wp(16) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: wp(10),
    borderBottomWidth: 1,
    borderBottomColor: theme.borderLine,
  },
  leverage: { flexDirection: 'row', alignItems: 'center', gap: wp(4) },
  skeleton: { gap: wp(14) },
  buttonBlock: { width: wp(20) },
  figureBlock: { flex: 1, height: wp(28) },
}));
