import { View } from 'react-native';
import type { CourseRecord, CourseVideo } from '@/model/content';
import { navigate } from '@/services/navigation';
import { Card } from '@/ui/Card';
import { Icon, type IconName } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface CourseItemProps {
  item: Partial<CourseRecord & CourseVideo>;
  /** The item is a single video from the search, not a course. */
  isVideo?: boolean;
}

export const CourseItem = ({ item, isVideo }: CourseItemProps) => {
  const styles = useStyles();
  const title = item.title || item.video_title;
  const watched = isVideo ? 0 : Number(item.watch_logs?.percentage_watch);
  const open = () =>
    navigate('AcademicDetail', { detail: item, course_id: (isVideo ? item.course_id : item.id)! });
  return (
    <Pressable role="button" testID="course" onPress={open} style={styles.fill}>
      <Card style={[styles.fill, styles.card]}>
        <View style={styles.cover}>
          <SvgImage fullUri={item.file_url} style={styles.fill} />
        </View>
        <View style={[styles.fill, styles.body]}>
          <Label bold color="dark1" style={styles.fill}>
            {title}
          </Label>
          {!isVideo && <Figure icon="circle-play" text={`${item.total_video ?? 0} Videos`} />}
          <Figure
            icon="clock"
            text={`${item.total_video_duration_minute ?? item.video_duration_minute ?? 0} Minutes`}
          />
          {watched > 0 ? (
            <Progress percent={Math.min(100, Math.round(watched))} />
          ) : (
            <View style={[styles.foot, styles.watch]}>
              <Label bold center size={11} color="mainColor">
                Tonton Sekarang
              </Label>
            </View>
          )}
        </View>
      </Card>
    </Pressable>
  );
};

const Figure = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={useStyles().figure}>
    <Icon name={icon} size={14} color={theme.textGrey} />
    <Label size={11} color="textGrey">
      {text}
    </Label>
  </View>
);

const Progress = ({ percent }: { percent: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.foot}>
      <Label medium size={11} color="mainColor">
        {percent < 100 ? `${percent}% Selesai` : 'Selesai'}
      </Label>
      <View style={styles.track}>
        <View style={[styles.watched, { width: `${percent}%` }]} />
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  fill: { flexGrow: 1 },
  card: { width: '100%', overflow: 'hidden' },
  cover: { height: wp(87), backgroundColor: theme.progressColor },
  body: { gap: wp(4), padding: wp(10) },
  figure: { flexDirection: 'row', alignItems: 'center', gap: wp(6) },
  foot: { height: wp(36), justifyContent: 'center', gap: wp(4), marginTop: wp(4) },
  watch: { borderWidth: 1, borderColor: theme.mainColor, borderRadius: wp(8) },
  track: { height: wp(8), borderRadius: wp(18), overflow: 'hidden', backgroundColor: theme.progressColor },
  watched: { flex: 1, borderRadius: wp(18), backgroundColor: theme.mainColor },
}));
