import { handleLogout } from '@/services/session';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Page } from '@/ui/Page';
import { wp } from '@/ui/sizes';
import { theme } from '@/ui/theme';

/** The tab "Lainnya". */
const Account = () => (
  <Page>
    <Button
      testID="btn_logout"
      label={translate('logout')}
      noGradient
      rootStyle={{ marginTop: wp(20) }}
      style={{ backgroundColor: theme.white, borderWidth: 1, borderColor: theme.red1 }}
      labelStyle={{ color: theme.red1 }}
      onPress={() => void handleLogout()}
    />
  </Page>
);

export default Account;
