import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { prefersReducedMotion } from '@/platform/display/motion';
import { Video } from '@/platform/views/Video';

interface LoopingVideoProps {
  video: number;
  poster: ImageSourcePropType;
  isPaused?: boolean;
}

export const LoopingVideo = ({ video, poster, isPaused }: LoopingVideoProps) => (
  <>
    <Image aria-hidden source={poster} resizeMode="cover" style={styles.poster} />
    <Video loop muted source={video} isPaused={isPaused || prefersReducedMotion()} />
  </>
);

const styles = StyleSheet.create({
  poster: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
});
