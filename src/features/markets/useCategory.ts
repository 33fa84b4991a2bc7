import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { useParams } from '@/services/navigation';
import { CATEGORIES, type Category, FAVORITES } from './categories';

const LINK_DELAY_MS = 500;

/** The selected category: the favourites whenever the tab gains focus, unless a link names another. */
export const useCategory = () => {
  const [category, show] = useState(FAVORITES);
  const navigation = useNavigation();
  const { activeMenu } = useParams<'Market'>();

  useEffect(() => navigation.addListener('blur', () => show(FAVORITES)), [navigation]);

  useEffect(() => {
    const linked = CATEGORIES.find(({ id }) => id === activeMenu?.id);
    if (!linked) return;
    const timer = setTimeout(() => show(linked), LINK_DELAY_MS);
    return () => clearTimeout(timer);
  }, [activeMenu]);

  const choose = (chosen: Category) => {
    show(chosen);
    reportCategory(chosen);
  };
  return { category, show, choose };
};

export const reportCategory = ({ track }: Category) =>
  trackMixpanelPage('Market', { 'Market Category': track });
