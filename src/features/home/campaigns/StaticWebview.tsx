import { useParams } from '@/services/navigation';
import { WebPage } from '@/ui/page/WebPage';

const StaticWebview = () => {
  const { url = '' } = useParams<'StaticWebview'>();
  return <WebPage key={url} address={url} title="Promo" />;
};

export default StaticWebview;
