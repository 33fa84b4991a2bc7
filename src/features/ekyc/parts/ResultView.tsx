import { type ReactNode, use } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Illustration, type IllustrationName } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { LiveLabel } from '@/ui/LiveLabel';
import { MessageText } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';

interface ResultViewProps {
  picture: IllustrationName;
  title: string;
  text?: string;
  /** For a page with a header. The dark variant fills the screen. */
  light?: boolean;
  children: ReactNode;
}

/** The pages at the end of an application: a picture, a title, a text and what can be done next. */
export const ResultView = ({ picture, title, text, light, children }: ResultViewProps) => {
  const styles = useStyles();
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <Page dark={!light}>
      <View style={[styles.column, !light && { marginTop: top }]}>
        <Illustration name={picture} height={140} />
        <LiveLabel
          role="heading"
          bold
          center
          size={18}
          line={28}
          color={light ? 'mainColor' : 'greenDemo'}
          style={!light && styles.title}
        >
          {title}
        </LiveLabel>
        {!!text && (light ? <MessageText>{text}</MessageText> : <ResultText>{text}</ResultText>)}
        <View style={styles.rest}>{children}</View>
      </View>
    </Page>
  );
};

export const ResultText = ({ children }: { children: string }) => (
  <Label medium center color="white" style={useStyles().text}>
    {children}
  </Label>
);

const useStyles = createUseStyles(({ hp, wp }) => ({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(12),
    paddingTop: hp(24),
    paddingHorizontal: wp(10),
  },
  /** Scales with the width, since the titles have fixed line breaks and their lines only just fit. */
  title: { fontSize: wp(19), lineHeight: wp(27) },
  text: { fontSize: wp(11.5), lineHeight: wp(20) },
  rest: { alignSelf: 'stretch', alignItems: 'center', gap: wp(16), marginTop: wp(8) },
}));
