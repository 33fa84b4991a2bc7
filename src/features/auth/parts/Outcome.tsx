import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Illustration, type IllustrationName } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { AuthPage } from './AuthPage';

interface OutcomeProps {
  picture: IllustrationName;
  title: string;
  text: string;
  /** The buttons, one under the other. */
  children: ReactNode;
}

/** A page that says how a step ended, or what the next one is for. */
export const Outcome = ({ picture, title, text, children }: OutcomeProps) => {
  const styles = useStyles();
  return (
    <AuthPage>
      <View style={styles.message}>
        <Illustration name={picture} height={160} />
        <Label role="heading" bold center size={18} color="white">
          {title}
        </Label>
        <Label center size={13} line={21} color="tabTextColor">
          {text}
        </Label>
      </View>
      {children}
    </AuthPage>
  );
};

const useStyles = createUseStyles(() => ({
  message: { alignItems: 'center', gap: wp(12), marginBottom: wp(32) },
}));
