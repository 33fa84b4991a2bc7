import { Label } from '@/ui/Label';
import { NavigationHeader } from '@/ui/page/NavigationHeader';

const pageCount = () => <Label color="white">2 of 5</Label>;

export const examples = {
  title: () => <NavigationHeader translateKey="MyAccount" />,
  'long title': () => <NavigationHeader title="Perjanjian pemberian amanat dan pernyataan adanya risiko" />,
  'without a way back': () => <NavigationHeader backShow={false} translateKey="accountSecurity" />,
  'with something on the right': () => <NavigationHeader translateKey="Referral" renderRight={pageCount} />,
  empty: () => <NavigationHeader renderSection={() => null} title="Trade" />,
};
