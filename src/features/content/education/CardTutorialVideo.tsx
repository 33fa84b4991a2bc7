import { View } from 'react-native';
import type { TutorialVideo } from '@/model/content';
import { trackMixpanelPage } from '@/services/analytics';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { playVideo } from './playVideo';
import { Thumbnail } from './Thumbnail';

export const CardTutorialVideo = ({ data }: { data: TutorialVideo }) => {
  const styles = useStyles();
  const play = () => {
    void trackMixpanelPage('Education Tutorial Play', { 'Tutorial Title': data.video_title });
    void playVideo({ course_id: data.course_id, video_id: data.id, autoPlay: data.video_url });
  };
  return (
    <Pressable role="button" testID="tutorial" onPress={play} style={styles.row}>
      <Thumbnail address={data.file_url} markSize={28} style={styles.thumbnail} />
      <View style={styles.texts}>
        <Label size={10} color="textGrey">
          {data.video_topic_name}
        </Label>
        <Label bold color="dark1">
          {data.video_title}
        </Label>
      </View>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingVertical: wp(12),
    borderBottomWidth: 1,
    borderBottomColor: theme.lineOuter,
  },
  thumbnail: { width: wp(98), height: wp(60) },
  texts: { flex: 1, gap: wp(2) },
}));
