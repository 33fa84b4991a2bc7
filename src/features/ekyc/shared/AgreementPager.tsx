import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AgreementGate } from '@/features/accounts/shared/agreement/AgreementGate';
import { useHasJustChanged } from '@/services/hooks';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
import { PageBar } from '@/ui/page/Page';
import type { HeaderOptions } from '@/ui/page/NavigationHeader';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';

interface AgreementPagerProps {
  /** The index of the page that `children` show. Each page opens at its top. */
  index: number;
  /** The page's text; undefined while the agreements load. */
  children: ReactNode;
  /** Given once the agreements have failed to load. */
  onRetry?: () => void;
  /** Goes back one page, or leaves from the first one. */
  onBack: (by: 'header' | 'backButton') => void;
  header?: HeaderOptions;
  /** Fixed above the text. */
  top?: ReactNode;
  /** Fixed under the text: the statement and the buttons. */
  bar: ReactNode;
  /** How long the spinner shows between two pages. The bar ignores taps then, so that no page is skipped. */
  turnMs?: number;
}

/** Shows agreements one page at a time. The caller keeps the index, and sends the consents. */
export const AgreementPager = ({
  index,
  children,
  onRetry,
  onBack,
  header,
  top,
  bar,
  turnMs = 100,
}: AgreementPagerProps) => {
  const styles = useStyles();
  const isTurning = useHasJustChanged(index, turnMs);
  useHeader({ ...header, backFunction: () => onBack('header') });
  useBackPress(true, () => onBack('backButton'));

  if (!children) return onRetry ? <LoadFailed onRetry={onRetry} /> : <BaseLoader />;
  return (
    <AgreementGate>
      <AboveKeyboard style={styles.pager}>
        {top}
        {isTurning ? (
          <BaseLoader />
        ) : (
          <FormScrollView key={index} contentContainerStyle={styles.text}>
            {children}
          </FormScrollView>
        )}
        <PageBar>
          <View style={[styles.bar, isTurning && styles.turning]}>{bar}</View>
        </PageBar>
      </AboveKeyboard>
    </AgreementGate>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  pager: { backgroundColor: theme.white },
  text: { flexGrow: 1, paddingBottom: wp(48), paddingHorizontal: wp(20) },
  bar: { gap: wp(12) },
  turning: { pointerEvents: 'none' },
}));
