import { Children, Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { Section } from '@/ui/page/Section';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useLayoutElement } from '@/ui/useLayoutElement';

interface MenuContainerProps {
  title: string;
  /** The key under which the tour finds the section. */
  layoutName?: string;
  children: ReactNode;
}

/** One section of the tab, set off from the one before it, with a line between its rows. */
export const MenuContainer = ({ title, layoutName, children }: MenuContainerProps) => {
  const styles = useStyles();
  return (
    <View {...useLayoutElement(layoutName)} collapsable={false} style={styles.section}>
      <Section title={title}>
        {Children.toArray(children).map((row, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={styles.line} />}
            {row}
          </Fragment>
        ))}
      </Section>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  section: { marginTop: wp(10) },
  line: { height: 1, backgroundColor: theme.lineOuter },
}));
