import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/ui/Pressable';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { Icon } from '@/ui/Icon';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface FoldingSectionProps {
  header: ReactNode;
  isOpen: boolean;
  onToggle: () => void;
  children: ReactNode;
}

/** A white part of the page that opens and closes by its header. */
export const FoldingSection = ({ header, isOpen, onToggle, children }: FoldingSectionProps) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Pressable role="button" aria-expanded={isOpen} onPress={onToggle} style={styles.header}>
        <View style={styles.title}>{header}</View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} />
      </Pressable>
      {isOpen && children}
    </View>
  );
};

/** Stands in for a section that is loading. */
export const LoadingSection = () => <BaseLoader size="small" loaderRoot={useStyles().loading} />;

const useStyles = createUseStyles(({ wp }) => ({
  loading: { minHeight: wp(48), backgroundColor: theme.white },
  section: { paddingHorizontal: wp(20), backgroundColor: theme.white },
  /** Cancels the chevron's own margin, so that it lines up with the content. */
  header: { flexDirection: 'row', alignItems: 'center', gap: wp(8), minHeight: wp(48), marginRight: -wp(4) },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(8) },
}));
