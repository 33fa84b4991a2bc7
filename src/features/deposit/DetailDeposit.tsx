import { useState } from 'react';
import { View } from 'react-native';
import type { Instructions } from '@/model/guide';
import { useParams } from '@/services/navigation';
import { Collapse } from '@/ui/Collapse';
import { Html } from '@/ui/html/Html';
import { useHtmlTagsStyle } from '@/ui/html/styles';
import { Page } from '@/ui/page/Page';
import { MoveGuard } from '@/ui/TapGuard';

/** How to pay, one section open at a time. */
export const DetailDeposit = ({ item }: { item?: Instructions | null }) => {
  const htmlStyles = useHtmlTagsStyle();
  const [open, setOpen] = useState<number>();
  return (
    <View>
      {item?.map(({ label, description_id }, index) => (
        <Collapse
          key={index}
          title={label}
          isCollapse={index === open}
          onPress={() => setOpen(index === open ? undefined : index)}
        >
          <Html source={description_id ?? ''} styles={htmlStyles} />
        </Collapse>
      ))}
      <MoveGuard value={open} />
    </View>
  );
};

export default function DetailDepositPage() {
  return (
    <Page>
      <DetailDeposit item={useParams<'DepositDetail'>().itemRoute} />
    </Page>
  );
}
