import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { trackMixpanelPage } from '@/services/analytics';
import { newAcademySearch } from '@/services/api/content';
import { useParams } from '@/services/navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { Label } from '@/ui/Label';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { createUseStyles } from '@/ui/styles';
import { Grid } from '../shared/Grid';
import { SearchPage } from '../shared/SearchPage';
import { useSearch } from '../shared/useSearch';
import { CourseItem } from './CourseItem';
import { reportResult, SEARCH_LIMIT, SearchResults } from './SearchResults';

type Reply = Awaited<ReturnType<typeof newAcademySearch>>;

const PAGE = 'Education Academy - Search';
const LEVEL_NAMES = [undefined, 'beginner', 'intermediate', 'advanced'];
const ALL_MATCHES = -1;

const isEmpty = (reply: Reply) => !reply?.data?.video?.data?.length && !reply?.data?.course?.data?.length;

const SearchAcademy = () => {
  const styles = useStyles();
  const { level = 0 } = useParams<'SearchAcademy'>();
  const search = useSearch(newAcademySearch, (found, keyword) => reportResult(PAGE, isEmpty(found), keyword));
  useEffect(() => void trackMixpanelPage(PAGE), []);

  // The first matches stay in view while all of them are being fetched.
  const [first, setFirst] = useState<Reply>();
  const reply = search.reply ?? (search.state === 'idle' ? undefined : first);
  const submit = (limit = SEARCH_LIMIT) => {
    setFirst(limit === ALL_MATCHES ? reply : undefined);
    search.submit({ q: search.text.toLowerCase(), limit, level: LEVEL_NAMES[level] });
  };

  const videos = reply?.data?.video?.data ?? [];
  const courses = reply?.data?.course?.data ?? [];
  const heading = (title: string) => (
    <Label role="heading" bold size={14} color="dark1" style={styles.heading}>
      {title}
    </Label>
  );
  return (
    <SearchPage search={search} placeholder="Cari Materi Edukasi" onSubmit={submit}>
      <SearchResults search={search} reply={reply} isEmpty={isEmpty(reply)}>
        {videos.length > 0 && heading('Video')}
        <Grid items={videos} renderCard={(video) => <CourseItem isVideo item={video} />} />
        {videos.length < (reply?.data?.video?.info?.totalCount ?? 0) && (
          <View style={styles.more}>
            {search.state === 'loading' ? (
              <BaseLoader size="small" />
            ) : (
              <TextButton label="Tunjukkan Lebih" onPress={() => submit(ALL_MATCHES)} />
            )}
          </View>
        )}
        {courses.length > 0 && heading('Courses')}
        <Grid items={courses} renderCard={(course) => <CourseItem item={course} />} />
      </SearchResults>
    </SearchPage>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  heading: { marginVertical: wp(12) },
  more: { height: wp(36), alignItems: 'center', justifyContent: 'center' },
}));

export default SearchAcademy;
