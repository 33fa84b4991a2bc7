import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { AccountEntry } from '@/model/account';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';

interface NimboNoticeProps {
  accounts: AccountEntry[] | null | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Shows while an expert advisor trades on one of the accounts. */
export const NimboNotice = ({ accounts, style }: NimboNoticeProps) =>
  accounts?.some(({ is_uploader_ea }) => is_uploader_ea) && (
    <View style={style}>
      <EaUploaderInfo text="Layanan Nimbo VPS masih aktif di salah satu akun Anda" />
    </View>
  );
