import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveText } from '@/platform/announce';
import { trackMixpanelPage } from '@/services/analytics';
import { replace } from '@/services/navigation';
import { useAppDispatch } from '@/store';
import { setViewPrelogin } from '@/store/general';
import { Button } from '@/ui/buttons/Button';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { TextLink } from '@/ui/buttons/TextLink';
import { theme } from '@/ui/theme';
import { SlideShow } from './SlideShow';
import { LoopingVideo } from './LoopingVideo';
import { background, slides } from './slides';

const names = slides.map(({ title }) => title.replace('\n', ' '));

/** The welcome page: feature slides, and the buttons to register or log in. */
const VideoOnboarding = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  const { title, text } = slides[index]!;
  useEffect(() => {
    dispatch(setViewPrelogin());
    trackMixpanelPage('Prelogin Video 1');
  }, [dispatch]);

  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={StyleSheet.absoluteFill}>
        <LoopingVideo {...background} />
      </View>
      <View {...useLiveText(`${title}. ${text}`)} style={styles.texts}>
        <Label role="heading" bold size={20} line={27} color="white">
          {title}
        </Label>
        <Label size={12} line={18} color="white">
          {text}
        </Label>
      </View>
      <SlideShow
        names={names}
        index={index}
        onChange={setIndex}
        renderSlide={(slide) => {
          const { video, poster } = slides[slide]!;
          return <LoopingVideo video={video} poster={poster} isPaused={slide !== index} />;
        }}
      />
      <View style={styles.ways}>
        <Button label="DAFTAR SEKARANG" onPress={() => replace('Register', { noHeader: true })} />
        <Label center color="white">
          {'Sudah punya akun QIVA? '}
          <TextLink color="white" onPress={() => replace('Login')}>
            Masuk di sini
          </TextLink>
        </Label>
      </View>
    </View>
  );
};

export default VideoOnboarding;

const useStyles = createUseStyles(({ hp, wp }) => ({
  page: { flex: 1, justifyContent: 'center', gap: hp(20), backgroundColor: theme.darkChart },
  texts: { minHeight: wp(116), justifyContent: 'flex-end', gap: wp(6), paddingHorizontal: wp(20) },
  ways: { gap: wp(16), paddingHorizontal: wp(20) },
}));
