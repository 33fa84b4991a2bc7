import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BRAZE_LOGS, brazeLog, trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { useOnFocus, useTimeout } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { theme } from '@/ui/theme';
import { hasDoneTutorial, PAGE_ELEMENT } from '@/ui/tours';
import { CourseList } from './CourseList';
import { EbookList } from './EbookList';
import { TutorialList } from './TutorialList';

const Events = () => (
  <NoResultContent
    image="maintenance"
    title="Sedang Dalam Perbaikan"
    subTitle="Silakan hubungi Contact Person QIVA Anda untuk pendaftaran dan informasi event yang tersedia saat ini."
    rootStyle={styles.events}
  />
);

const TABS = [
  { key: 'course', title: 'Academy', Scene: CourseList, page: 'Education', track: tracks.academyCourse },
  {
    key: 'tutorial',
    title: 'Tutorial',
    Scene: TutorialList,
    page: 'Education Tutorial',
    track: tracks.academyTutorial,
  },
  { key: 'ebook', title: 'E-Book', Scene: EbookList, page: 'Education Ebook', track: tracks.academyEbook },
  { key: 'events', title: 'Events', Scene: Events, page: 'Education Event', track: tracks.academyEvent },
];

const TAB_DELAY_MS = 500;

const report = (index: number) => {
  const { page, track } = TABS[index]!;
  void trackMixpanelPage(page);
  trackScreenView(track);
  brazeLog(BRAZE_LOGS.eduCourseView);
};

const AcademicTab = () => {
  const wanted = Number(useParams<'Academic'>().activeTabIndex);
  const [index, setIndex] = useState(0);
  useTimeout(() => setIndex(wanted), wanted && TABS[wanted] ? TAB_DELAY_MS : null, wanted);

  useOnFocus(() => report(index));
  useEffect(() => {
    if (!hasDoneTutorial('EDUCATION_TOUR')) store.dispatch(openTutorialScreen('EDUCATION_TOUR'));
  }, []);

  return (
    <TopTabView
      element={PAGE_ELEMENT.educationTabs}
      availableRoutes={TABS}
      renderScene={({ route: { Scene } }) => (
        <View style={styles.scene}>
          <Scene />
        </View>
      )}
      controlIndex={index}
      indexChangeCallback={(next) => {
        setIndex(next);
        report(next);
      }}
    />
  );
};

const styles = StyleSheet.create({
  scene: { flex: 1, backgroundColor: theme.lightGrey1 },
  events: { flex: 1, justifyContent: 'center', backgroundColor: theme.white },
});

export default AcademicTab;
