import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Illustration, type IllustrationName } from '../illustrations';
import { Label } from '../Label';
import { LiveLabel } from '../LiveLabel';
import { Page } from './Page';
import { createUseStyles } from '../styles';

interface MessagePageProps {
  picture: IllustrationName;
  title: string;
  text: string;
  /** The button. */
  children: ReactNode;
}

/** A white page with one thing to say. Its texts scale with the width, to keep their own line breaks. */
export const MessagePage = ({ picture, title, text, children }: MessagePageProps) => {
  const styles = useStyles();
  return (
    <Page white>
      <View style={styles.middle}>
        <Illustration name={picture} width={237} height={182} />
        <LiveLabel role="heading" bold center color="dark1" style={styles.title}>
          {title}
        </LiveLabel>
        <Label center color="pendingTitle" style={styles.text}>
          {text}
        </Label>
        {children}
      </View>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: wp(12), paddingTop: wp(16) },
  title: { fontSize: wp(18), lineHeight: wp(25) },
  text: { fontSize: wp(13), lineHeight: wp(22), marginBottom: wp(16) },
}));
