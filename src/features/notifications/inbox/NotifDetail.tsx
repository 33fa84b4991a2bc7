import { useEffect } from 'react';
import { View } from 'react-native';
import { trackMixpanelPage } from '@/services/analytics';
import { getDetailNotif, getDetailNotifDesc } from '@/services/api/notifications';
import { useLoad } from '@/services/hooks';
import { type ParamsOf, useParams } from '@/services/navigation';
import { store } from '@/store';
import { substractNotification } from '@/store/session';
import { Card } from '@/ui/Card';
import { Html } from '@/ui/html/Html';
import { useHtmlTagsStyle } from '@/ui/html/styles';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NoTransaction } from '@/ui/states/NoTransaction';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ActionBlock } from './ActionBlock';
import { handleHrefNavigate } from './messageLinks';
import { SubjectIcon } from './SubjectIcon';

type Opened = ParamsOf<'NotificationDetail'>;

const NotifDetail = () => {
  const { id, dataNotifDetail, onOpen } = useParams<'NotificationDetail'>();
  if (id === undefined || !dataNotifDetail) return <NoTransaction type="notification" />;
  return <Notification key={id} id={id} dataNotifDetail={dataNotifDetail} onOpen={onOpen} />;
};

/** Loading marks the notification as read on the server, so the count drops even if the page was left. */
const markRead = async ({ id, dataNotifDetail, onOpen }: Opened) => {
  const reply = await getDetailNotifDesc({ id });
  if (!Number(dataNotifDetail.is_open) && reply?.data?.is_open) {
    store.dispatch(substractNotification());
    onOpen?.();
  }
  return reply;
};

const Notification = (opened: Opened) => {
  const styles = useStyles();
  const tags = useHtmlTagsStyle();
  const { id } = opened;
  const { subject, created_date, message } = opened.dataNotifDetail;
  const view = useLoad(() => markRead(opened), { id }, { perAccount: false });
  const about = useLoad(getDetailNotif, { id }, { perAccount: false });
  useEffect(() => {
    if (subject === 'Upload ulang dokumen Anda') trackMixpanelPage('Notification Upload Ulang Dokumen');
  }, [subject]);

  const retry = () => {
    view.reload();
    if (about.state === 'failed') about.reload();
  };
  if (view.state === 'loading') return <DetailNotificationLoading />;
  if (!view.data) return <LoadFailed onRetry={retry} />;
  return (
    <Page>
      <View style={styles.content}>
        <Card style={styles.card}>
          <View style={styles.header}>
            <SubjectIcon subject={subject} />
            <View style={styles.titles}>
              <Label size={10} color="textGrey">
                {view.data.detail?.created_date || created_date}
              </Label>
              <Label role="heading" bold size={14} color="dark1">
                {subject}
              </Label>
            </View>
          </View>
          <Html
            source={message ?? ''}
            styles={{ ...tags, p: styles.paragraph }}
            onLink={handleHrefNavigate}
          />
        </Card>
        <ActionBlock view={view.data} about={about.data} />
      </View>
    </Page>
  );
};

const DetailNotificationLoading = () => {
  const styles = useStyles();
  return (
    <Page>
      <LoadingPlaceholderContainer style={styles.content}>
        <Card style={styles.card}>
          <View style={styles.header}>
            <LoadingPlaceholder style={styles.circle} />
            <View style={styles.titles}>
              <LoadingPlaceholder loopingCounts={2} style={styles.bar} styleLoop={[styles.shortBar]} />
            </View>
          </View>
          <LoadingPlaceholder loopingCounts={4} style={styles.bar} />
          <LoadingPlaceholder style={styles.button} />
        </Card>
        {Array.from({ length: 8 }, (_, index) => (
          <View key={index}>
            <LoadingPlaceholder loopingCounts={2} style={styles.bar} styleLoop={[styles.shortBar]} />
          </View>
        ))}
      </LoadingPlaceholderContainer>
    </Page>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  content: { gap: wp(16), paddingTop: wp(16) },
  card: { gap: wp(8), padding: wp(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingBottom: wp(12),
    borderBottomWidth: 1,
    borderBottomColor: theme.lineOuter,
  },
  titles: { flex: 1 },
  paragraph: { fontSize: nz(12), lineHeight: nz(18), marginVertical: wp(6), color: theme.dark2 },
  circle: { width: wp(36), height: wp(36), marginTop: 0, borderRadius: wp(18) },
  bar: { width: '100%', height: wp(12) },
  shortBar: { width: wp(90) },
  button: { width: '100%', height: wp(40) },
}));

export default NotifDetail;
