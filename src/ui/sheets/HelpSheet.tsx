import type { ReactNode } from 'react';
import { View } from 'react-native';
import { VariantButton } from '../buttons/VariantButton';
import { Html } from '../html/Html';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { Sheet } from './Sheet';

interface HelpSheetProps {
  visible: boolean;
  /** The accessibility label. */
  name: string;
  onClose: () => void;
  /** `HelpTopic`s or a `HelpHtml`, which look alike. */
  children: ReactNode;
}

/** An explanation with a "Mengerti" button. */
export const HelpSheet = (sheet: HelpSheetProps) => (
  <Sheet {...sheet} bar={<VariantButton noGradient label="Mengerti" onPress={sheet.onClose} />} />
);

export const HelpTopic = ({ title, paragraphs }: { title?: string; paragraphs: (string | undefined)[] }) => {
  const styles = useStyles();
  return (
    <View>
      <Label role="heading" style={styles.h2}>
        {title}
      </Label>
      {paragraphs.map((text, index) => (
        <Label key={index} style={styles.p}>
          {text}
        </Label>
      ))}
    </View>
  );
};

export const HelpHtml = ({ source }: { source: string }) => <Html source={source} styles={useStyles()} />;

const useStyles = createUseStyles(({ nz, wp }) => {
  const heading = { marginVertical: 0, marginBottom: wp(8), fontFamily: fonts.bold, color: theme.dark1 };
  const paragraph = { marginBottom: wp(14), fontSize: nz(12), lineHeight: nz(20), color: theme.dark2 };
  return {
    h2: { ...heading, fontSize: nz(14), lineHeight: nz(22) },
    h3: { ...heading, fontSize: nz(12), lineHeight: nz(20) },
    p: paragraph,
    '.card-paragraf': paragraph,
  };
});
