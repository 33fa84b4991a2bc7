import { useState } from 'react';
import { View } from 'react-native';
import type { Ebook } from '@/model/content';
import { getAcademicEbookList, getAcademicEbookListDetail } from '@/services/api/content';
import { useDebounce, useLoad } from '@/services/hooks';
import { asOnePage } from '@/services/hooks/asOnePage';
import { navigate } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/Card';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { PagedList } from '@/ui/lists/PagedList';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { SearchRow } from '../SearchRow';

const SEARCH_DELAY_MS = 500;

const withDetail = async (book: Ebook): Promise<Ebook> => {
  const outcome = await settle(() => getAcademicEbookListDetail({ id: book.id }));
  return outcome.end === 'done' ? { ...book, detail: outcome.reply } : book;
};

const loadEbooks = async (query: { 'search[title]'?: string }) => {
  const reply = await getAcademicEbookList(query);
  return reply && { ...reply, data: await Promise.all(reply.data?.map(withDetail) ?? []) };
};

export const EbookList = () => {
  const [text, setText] = useState<string>();
  const title = useDebounce(text, SEARCH_DELAY_MS);
  const books = useLoad(loadEbooks, { 'search[title]': title }, { perAccount: false });
  return (
    <>
      <SearchRow>
        <SearchInputText
          removeInput
          placeholder="Cari E-Book"
          value={text ?? ''}
          onChangeText={setText}
          onRemove={() => setText('')}
        />
      </SearchRow>
      <PagedList
        key={title}
        list={asOnePage(books)}
        renderItem={({ item }) => <EbookItem item={item} />}
        skeleton={<EbookLoading />}
        empty={<View />}
      />
    </>
  );
};

const EbookItem = ({ item }: { item: Ebook }) => {
  const styles = useStyles();
  return (
    <Card testID="ebook" style={styles.card}>
      <View style={styles.row}>
        <View style={styles.cover}>
          <SvgImage fullUri={item.file_url} style={styles.cover} />
        </View>
        <View style={styles.texts}>
          <Label bold size={13} color="dark1">
            {item.title}
          </Label>
          <Label size={11} color="textGrey" numberOfLines={7}>
            {item.content}
          </Label>
        </View>
      </View>
      <Button
        label={translate('EbookDownload')}
        onPress={() => navigate('EbookDetail', { item })}
        rootStyle={styles.button}
      />
    </Card>
  );
};

const EbookLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      {[0, 1, 2].map((card) => (
        <Card key={card} style={styles.card}>
          <View style={styles.row}>
            <LoadingPlaceholder style={styles.cover} />
            <View style={styles.texts}>
              <LoadingPlaceholder loopingCounts={5} style={styles.bar} styleLoop={[null, { width: '55%' }]} />
            </View>
          </View>
          <LoadingPlaceholder style={[styles.bar, styles.button]} />
        </Card>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(12), marginBottom: wp(12), padding: wp(12) },
  row: { flexDirection: 'row', gap: wp(12) },
  cover: { width: wp(90), height: wp(125), borderRadius: wp(4), overflow: 'hidden' },
  texts: { flex: 1, gap: wp(6) },
  bar: { width: '100%', height: wp(10) },
  button: { height: wp(42) },
}));
