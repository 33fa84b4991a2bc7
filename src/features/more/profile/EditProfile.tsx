import { useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Collapse } from '@/ui/Collapse';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { MoveGuard } from '@/ui/TapGuard';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { listData } from './cards';
import { getInitialEditProfile } from './profileData';

const backToTab = () => navigate('Dashboard', { screen: 'More' });
const header = { backFunction: backToTab };

const EditProfile = () => {
  const styles = useStyles();
  const { state, reload } = useLoad(getInitialEditProfile);
  const profile = useAppSelector(({ updateProfileReducer }) => updateProfileReducer);
  const hasLiveAccount = useAppSelector((root) => !!userSelector(root).live_accounts?.length);
  const [openIndex, setOpenIndex] = useState<number | null>(0);
  useHeader(header);
  useBackPress(true, backToTab);

  if (state === 'loading') return <BaseLoader />;
  if (state === 'failed') return <LoadFailed onRetry={reload} />;
  return (
    <Page>
      {listData(profile, hasLiveAccount).map(({ title, rows, labelButton, editType }, index) => (
        <Collapse
          key={title}
          title={translate(title)}
          isCollapse={index === openIndex}
          onPress={() => setOpenIndex(index === openIndex ? null : index)}
          styleBody={styles.rows}
        >
          {rows.map(([label, value]) => (
            <View key={label}>
              <Label bold color="dark1">
                {label}
              </Label>
              <Label>{value}</Label>
            </View>
          ))}
          <VariantButton
            noGradient
            label={translate(labelButton)}
            onPress={() => navigate('EditProfileForm', { editType })}
          />
        </Collapse>
      ))}
      <MoveGuard value={openIndex} />
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ rows: { gap: wp(12), paddingBottom: wp(15) } }));

export default EditProfile;
