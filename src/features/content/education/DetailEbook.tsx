import { CONNECTION_TEXT } from '@/pure/replies';
import { ANALYTIC, trackEvent } from '@/services/analytics';
import { getAcademicEbookAttachment, getAcademicEbookListDetail } from '@/services/api/content';
import { useLoad } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { openOutside } from '@/services/outside';
import { showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { Html } from '@/ui/html/Html';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { ArticleLoading } from '../shared/ArticleLoading';
import { fileAddress } from './fileAddress';

const DetailEbook = () => {
  const styles = useStyles();
  const { item } = useParams<'EbookDetail'>();
  // The list passes the details, unless it failed to load them.
  const missing = useLoad(getAcademicEbookListDetail, item && !item.detail?.data ? { id: item.id } : null);
  const book = item?.detail?.data ?? missing.data;
  const id = item?.attachments?.[0]?.id;
  const attachment = useLoad(getAcademicEbookAttachment, id === undefined ? null : { id }, {
    perAccount: false,
  });

  if (!book)
    return (
      <Page wide white>
        {missing.state === 'loading' ? (
          <ArticleLoading pictureHeight={250} />
        ) : (
          <LoadFailed onRetry={missing.reload} />
        )}
      </Page>
    );

  const download = async () => {
    trackEvent(ANALYTIC.downloadEbook, { ebook: book.title });
    const link = fileAddress(attachment.data);
    if (link) {
      await openOutside(link);
    } else if (attachment.state === 'failed') {
      attachment.reload();
      showToast(CONNECTION_TEXT, 'error');
    } else showToast('E-Book belum tersedia.', 'error');
  };
  return (
    <Page
      white
      bar={
        <Button label="Download E-Book" isSubmitting={attachment.state === 'loading'} onPress={download} />
      }
    >
      <SvgImage fullUri={fileAddress(book)} style={styles.cover} />
      <Label role="heading" bold size={17} line={24} color="dark1">
        {book.title}
      </Label>
      <Label size={10} color="textGrey" style={styles.date}>
        {book.created_date}
      </Label>
      <Html source={book.content ?? ''} />
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  cover: {
    alignSelf: 'center',
    width: wp(180),
    height: wp(250),
    marginVertical: wp(20),
    borderRadius: wp(6),
    overflow: 'hidden',
  },
  date: { marginTop: wp(4), marginBottom: wp(12) },
}));

export default DetailEbook;
