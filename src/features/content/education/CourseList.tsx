import { useState } from 'react';
import { View } from 'react-native';
import { getAcademicVideoCourse } from '@/services/api/content';
import { useDidUpdateEffect, useLoad } from '@/services/hooks';
import { asOnePage } from '@/services/hooks/asOnePage';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { useSizes } from '@/ui/sizes';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { SearchRow } from '../SearchRow';
import { GridList } from '../shared/Grid';
import { SearchEntry } from '../shared/SearchEntry';
import { CourseItem } from './CourseItem';

const LEVELS = ['Semua Kategori', 'Beginner', 'Intermediate', 'Advance'].map((name, value) => ({
  name,
  code: name,
  value,
}));

export const CourseList = () => {
  const { wp } = useSizes();
  // Pulling to refresh and returning from a course show all levels again. The filter page and the search
  // keep the choice.
  const [level, setLevel] = useState<number>();
  const [query, setQuery] = useState<{ level?: number }>({});
  const courses = useLoad(getAcademicVideoCourse, query, { perAccount: false });
  const load = (next: typeof query = {}) => {
    setQuery(next);
    courses.reload();
  };
  const refreshCourse = useAppSelector(({ generalReducer }) => generalReducer.refreshCourse);
  useDidUpdateEffect(load, [refreshCourse]);

  const openFilter = () =>
    navigate('Filter', {
      callback: ([option]) => {
        const chosen = Number(option?.value ?? 0);
        setLevel(chosen);
        load({ level: chosen });
      },
      listData: [{ title: 'Kategori', data: LEVELS }],
      flexDirection: 'column',
      level,
      title: 'Course Filter',
    });
  return (
    <>
      <View {...useLayoutElement(PAGE_ELEMENT.courseSearch)}>
        <SearchRow onFilter={openFilter} isFiltered={!!query.level}>
          <SearchEntry label="Cari Materi Edukasi" onPress={() => navigate('SearchAcademy', { level })} />
        </SearchRow>
      </View>
      <GridList
        key={query.level}
        list={{ ...asOnePage(courses), reload: () => load() }}
        renderCard={(course) => <CourseItem item={course} />}
        // Room for the first row's focus mark.
        contentContainerStyle={{ paddingTop: wp(4) }}
        empty={<NoResultContent image="noProductFound" title="Video Tidak Ditemukan" />}
      />
    </>
  );
};
