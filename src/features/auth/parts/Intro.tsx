import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Illustration, type IllustrationName } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';

interface IntroProps {
  picture: IllustrationName;
  title: string;
  /** The instruction. Parts of it may be bold. */
  children: ReactNode;
  dark?: boolean;
  /** Shows the title in the app's green. */
  accent?: boolean;
}

/** The heading and instruction of a single-task page. */
export const Intro = ({ picture, title, children, dark, accent }: IntroProps) => {
  const styles = useStyles();
  return (
    <View style={styles.intro}>
      <Illustration name={picture} height={130} />
      <Label role="heading" bold center size={18} color={accent ? 'mainColor' : dark ? 'white' : 'dark1'}>
        {title}
      </Label>
      <Label center size={13} line={21} color={dark ? 'tabTextColor' : 'textGrey'}>
        {children}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  intro: { alignItems: 'center', gap: wp(10), marginTop: wp(24), marginBottom: wp(24) },
}));
