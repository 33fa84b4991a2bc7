import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { scrollerProps } from '@/platform/input/desktop';
import { useAppSelector } from '@/store';
import { closeAlert } from '@/store/overlays';
import { Layer } from '@/ui/sheets/Layer';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { TapGuard } from '@/ui/TapGuard';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { AlertButtons } from './AlertButtons';
import { closeAfter } from './alertActions';
import { AlertContent } from './AlertContent';
import { alertPreset } from './alertTypes';

/** The alert sheet that shows most errors and results. */
export const AlertBottomSheet = () => {
  const { visible, openingId, isScreen, lockHideBackground, ...request } = useAppSelector(
    ({ generalReducer }) => generalReducer.alertBottomSheet,
  );
  const content = <AlertContent {...request} />;
  const buttons = <AlertButtons {...request} />;
  if (isScreen)
    return (
      <AlertPage>
        {content}
        {buttons}
      </AlertPage>
    );
  return (
    <Sheet
      visible={visible}
      name={request.title ?? alertPreset(request.type).title}
      bar={
        <>
          {buttons}
          {/* When an alert replaces another, a double tap mustn't press the new one's button too. */}
          <TapGuard key={openingId} />
        </>
      }
      onClose={() => closeAfter(request.onCancel)}
      onBack={closeAlert}
      lockBackdrop={lockHideBackground}
    >
      {content}
    </Sheet>
  );
};

const AlertPage = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  useBackPress(true, closeAlert);
  return (
    <Layer>
      <ScrollView {...scrollerProps} style={styles.page} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </Layer>
  );
};

const useStyles = createUseStyles(({ hp, wp }) => ({
  page: { backgroundColor: theme.white },
  content: { minHeight: hp(640), gap: wp(24), paddingTop: hp(100), paddingHorizontal: wp(20) },
}));
