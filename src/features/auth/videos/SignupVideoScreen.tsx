import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { INTRO_VIDEO_URL } from '@/config/settings';
import { Video } from '@/platform/views/Video';
import { CONNECTION_TEXT } from '@/pure/replies';
import { ANALYTIC, trackEvent } from '@/services/analytics';
import { pop, useParams } from '@/services/navigation';
import { checkPermission } from '@/services/push';
import { useAppDispatch, useAppSelector } from '@/store';
import { setViewSignupVideo, turnOffWatchVideoFirstTime } from '@/store/general';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { Intro } from '../parts/Intro';

/** Introduces the app to someone who has just signed in. */
const SignupVideoScreen = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { skipLogic = pop } = useParams<'signupVideoScreen'>();
  const isFirst = useAppSelector(({ generalReducer }) => generalReducer.watchSignupVideoFirstTime);
  const [state, setState] = useState<'loading' | 'playing' | 'failed'>('loading');
  const told = useRef(0);
  useBackPress(true, () => {});
  useEffect(() => void dispatch(setViewSignupVideo()), [dispatch]);

  const follow = (time: number, duration: number) => {
    setState('playing');
    const share = time / duration;
    const mark = MARKS.find(({ at }) => at > told.current && share >= at);
    if (!isFirst || !mark) return;
    told.current = mark.at;
    trackEvent(mark.event);
  };
  const leave = () => {
    trackEvent(ANALYTIC.postLoginVidSkip);
    void checkPermission();
    skipLogic();
  };
  const end = () => {
    leave();
    if (isFirst) trackEvent(ANALYTIC.introvid100);
    dispatch(turnOffWatchVideoFirstTime());
  };

  return (
    <View style={styles.page}>
      <StatusBar hidden />
      {state === 'failed' ? (
        <>
          <Intro dark picture="offline" title="Video belum dapat diputar">
            {CONNECTION_TEXT}
          </Intro>
          <Button label="Coba Lagi" onPress={() => setState('loading')} />
        </>
      ) : (
        <>
          <ActivityIndicator aria-label="Memuat" size="large" color={theme.white} />
          <Video
            source={INTRO_VIDEO_URL}
            onProgress={follow}
            onEnd={end}
            onFailure={() => setState('failed')}
          />
        </>
      )}
      <VariantButton
        noGradient
        label="Lewati Tur"
        rootStyle={[styles.skip, { top: top + wp(16) }]}
        style={styles.outline}
        labelStyle={styles.label}
        onPress={leave}
      />
    </View>
  );
};

export default SignupVideoScreen;

const MARKS = [
  { at: 0.25, event: ANALYTIC.introvid25 },
  { at: 0.5, event: ANALYTIC.introvid50 },
];

const useStyles = createUseStyles(({ wp }) => ({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: wp(20), backgroundColor: theme.darkChart },
  skip: { position: 'absolute', right: wp(16), width: wp(112), height: wp(36) },
  outline: { borderColor: theme.white, backgroundColor: theme.transparent },
  label: { color: theme.white },
}));
