import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { sameId } from '@/pure/ids';
import { trackMixpanelPage } from '@/services/analytics';
import { getAcademicVideoList } from '@/services/api/content';
import { useLoad } from '@/services/hooks';
import { type ParamsOf, useParams } from '@/services/navigation';
import { store } from '@/store';
import { toggleRefreshCourse } from '@/store/general';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ArticleLoading } from '../shared/ArticleLoading';
import { fileAddress } from './fileAddress';
import { playVideo } from './playVideo';
import { Thumbnail } from './Thumbnail';

const PAGE = 'Education Academy Course';

/** The videos of a course, one at a time. */
const AcademicDetail = () => {
  const params = useParams<'AcademicDetail'>();
  // Makes the course list reload on return, so that it shows what has been watched.
  useEffect(() => () => void store.dispatch(toggleRefreshCourse()), []);
  return <Course key={`${params.course_id} ${params.position}`} {...params} />;
};

const Course = ({ detail = {}, course_id, user_id, position }: Partial<ParamsOf<'AcademicDetail'>>) => {
  const styles = useStyles();
  const query = course_id === undefined ? null : { 'search[course_id]': course_id };
  const { data: videos = [], state, reload } = useLoad(getAcademicVideoList, query, { perAccount: false });
  const [chosen, setChosen] = useState<number>();
  const found = detail.video_type_id ? videos.findIndex(({ id }) => sameId(id, detail.id)) : undefined;
  const step = Math.max(
    0,
    Math.min(chosen ?? found ?? (Math.trunc(Number(position)) || 0), videos.length - 1),
  );
  const video = videos[step];

  const course = { 'Course Category': detail.course_level_name, 'Course Title': detail.title };
  const report = useEffectEvent(() => void trackMixpanelPage(PAGE, course));
  useEffect(() => report(), []);

  const play = () => {
    if (!video) return;
    void trackMixpanelPage(PAGE, {
      ...course,
      'Track Title': video.video_title,
      'Course Track No': step + 1,
    });
    void playVideo({ course_id, video_id: video.id, user_id, autoPlay: detail.video_url });
  };
  const isFound = found !== undefined && found >= 0;
  const playFound = useEffectEvent(play);
  useEffect(() => {
    if (isFound) playFound();
  }, [isFound]);

  if (state === 'loading')
    return (
      <Page wide white>
        <ArticleLoading pictureHeight={180} />
      </Page>
    );
  if (state === 'failed')
    return (
      <Page white>
        <LoadFailed onRetry={reload} />
      </Page>
    );
  if (!video)
    return (
      <Page white>
        <NoResultContent image="noProductFound" title="Video Tidak Ditemukan" />
      </Page>
    );

  const footer = (
    <View>
      <Label bold center color="dark1" numberOfLines={1}>
        {video.video_title}
      </Label>
      <Label center size={11} color="textGrey">
        {video.video_duration_minute} Minutes
      </Label>
      <View style={styles.row}>
        <View style={styles.side}>
          {step > 0 && <StepButton isBack onPress={() => setChosen(step - 1)} />}
        </View>
        <View
          accessible
          role="img"
          aria-label={`Video ${step + 1} dari ${videos.length}`}
          style={styles.dots}
        >
          {videos.map((_, index) => (
            <View key={index} style={[styles.dot, index === step && styles.current]} />
          ))}
        </View>
        <View style={styles.side}>
          {step < videos.length - 1 && <StepButton onPress={() => setChosen(step + 1)} />}
        </View>
      </View>
    </View>
  );
  return (
    <Page wide white bar={footer}>
      <Label role="heading" bold size={14} color="dark1" style={styles.band}>
        {detail.title || detail.course_title || video.course_title}
      </Label>
      <View style={styles.body}>
        <Pressable role="button" aria-label="Putar video" onPress={play}>
          <Thumbnail
            address={video.file_path === null ? detail.file_url : fileAddress(video)}
            markSize={56}
            style={styles.thumbnail}
          />
        </Pressable>
        <Label bold size={16} color="dark1">
          {video.video_title}
        </Label>
        <Label line={22}>{video.video_content}</Label>
      </View>
    </Page>
  );
};

const StepButton = ({ isBack, onPress }: { isBack?: boolean; onPress: () => void }) => {
  const styles = useStyles();
  return (
    <Pressable role="button" onPress={onPress} style={[styles.step, isBack && styles.back]}>
      <Label bold color="mainColor">
        {isBack ? 'Prev' : 'Next'}
      </Label>
      <Icon name={isBack ? 'chevron-left' : 'chevron-right'} size={18} color={theme.mainColor} />
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  band: { paddingHorizontal: wp(20), paddingVertical: wp(12), backgroundColor: theme.lightGrey1 },
  body: { gap: wp(12), padding: wp(20) },
  thumbnail: { height: wp(180) },
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { width: wp(70), height: wp(44) },
  step: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: wp(4) },
  back: { flexDirection: 'row-reverse' },
  dots: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: wp(6) },
  dot: { width: wp(8), height: wp(8), borderRadius: wp(4), backgroundColor: theme.greyProgressBorder },
  current: { backgroundColor: theme.mainColor },
}));

export default AcademicDetail;
