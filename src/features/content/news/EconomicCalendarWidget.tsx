import { CALENDAR_WIDGET_URL, NEWS_SITE_HOST } from '@/config/settings';
import { translate } from '@/texts';
import { WebPage } from '@/ui/page/WebPage';

const ADDRESS = `${CALENDAR_WIDGET_URL}/en/economic-calendar/widget?mode=2&utm_source=${NEWS_SITE_HOST}`;

const EconomicCalendarWidget = () => <WebPage address={ADDRESS} title={translate('Calendar')} />;

export default EconomicCalendarWidget;
