import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HelpLabel } from '../HelpLabel';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { TextButton } from '../buttons/TextButton';
import { theme } from '../theme';

interface SectionProps {
  title: string;
  /** Explains the title. */
  onHelp?: () => void;
  /** At the right end of the title's line. */
  link?: { label: string; onPress: () => void };
  /** No side padding, as for a horizontal list. */
  wide?: boolean;
  /** A smaller, grey title: for a section that continues the one above. */
  minor?: boolean;
  children: ReactNode;
}

const heading = { bold: true, size: 14, role: 'heading' } as const;

/** A white part of a page, from edge to edge, under a title. */
export const Section = ({ title, onHelp, link, wide, minor, children }: SectionProps) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        {onHelp ? (
          <HelpLabel {...heading} onHelp={onHelp}>
            {title}
          </HelpLabel>
        ) : (
          <Label {...heading} style={[styles.title, minor && styles.minor]}>
            {title}
          </Label>
        )}
        {link && <TextButton {...link} size={11} />}
      </View>
      <View style={!wide && styles.content}>{children}</View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => {
  const content = { paddingHorizontal: wp(20) };
  return {
    section: { width: '100%', paddingVertical: wp(12), backgroundColor: theme.white },
    header: {
      ...content,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: wp(6),
      marginBottom: wp(6),
    },
    title: { flexShrink: 1 },
    minor: { fontSize: wp(12.5), color: theme.pendingTitle },
    content,
  };
});
