import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Section } from '@/ui/page/Section';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { useLayoutElement } from '@/ui/useLayoutElement';

interface MenuContainerProps {
  title: string;
  /** The key under which the tour finds the section. */
  layoutName?: string;
  children: ReactNode;
}

/** One section of the tab, set off from the one before it. */
export const MenuContainer = ({ title, layoutName, children }: MenuContainerProps) => (
  <View {...useLayoutElement(layoutName)} collapsable={false} style={useStyles().section}>
    <Section title={title}>{children}</Section>
  </View>
);

const useStyles = createUseStyles(() => ({ section: { marginTop: wp(10) } }));
