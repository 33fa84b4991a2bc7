import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ReactiveAccount } from '@/services/api/accounts';
import { useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { IconButton } from '@/ui/buttons/IconButton';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Dialog } from '@/ui/sheets/Dialog';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ConfirmSheet } from '../ConfirmSheet';
import { AccountTitle } from './AccountTitle';
import { type ListEntry, liveIdOf, menuItems } from './menuItems';
import { tradeNow } from './tradeNow';
import { useFreeSwap } from './useFreeSwap';
import { useLeverageCheck } from './useLeverageCheck';

interface PortalAccountListProps {
  /** The account whose menu is open. */
  entry: ListEntry | undefined;
  /** One of the client's accounts is in the Free Swap programme. */
  isRegisterFreeSwap: boolean;
  onClose: () => void;
}

/** The menu of an account. Requests that outlive the menu are sent from here. */
export const PortalAccountList = ({ entry, isRegisterFreeSwap, onClose }: PortalAccountListProps) => {
  const changeFreeSwap = useFreeSwap(isRegisterFreeSwap, onClose);
  const [reactivate] = useSubmit(ReactiveAccount, {
    perItem: true,
    onDone: () => navigate('AfterReactiveAccount', { status: 'success' }),
    unseenText: 'Permintaan Aktivasi Akun Live Berhasil Dikirim. Silakan cek email Anda.',
  });
  return (
    entry && (
      <Menu
        key={entry.account}
        entry={entry}
        onReactivate={() => reactivate({ live_id: liveIdOf(entry) })}
        onFreeSwap={(type) => changeFreeSwap(type, entry)}
        onClose={onClose}
      />
    )
  );
};

type FreeSwapChange = keyof typeof FREE_SWAP;

const FREE_SWAP = {
  aktif: {
    picture: 'freeSwap',
    title: 'Aktifkan Free Swap',
    children: 'Apakah Anda yakin ingin mengaktifkan Free Swap pada akun ini?',
    confirmLabel: 'Aktifkan',
  },
  cancel: {
    picture: 'freeSwapOff',
    title: 'Nonaktifkan Free Swap',
    children: 'Apakah Anda yakin ingin menonaktifkan Free Swap pada akun ini?',
    confirmLabel: 'Nonaktifkan',
  },
} as const;

interface MenuProps {
  entry: ListEntry;
  onReactivate: () => void;
  onFreeSwap: (type: FreeSwapChange) => void;
  onClose: () => void;
}

const Menu = ({ entry, onReactivate, onFreeSwap, onClose }: MenuProps) => {
  const styles = useStyles();
  const [asked, setAsked] = useState<FreeSwapChange>();
  const checkLeverage = useLeverageCheck(liveIdOf(entry), onClose);
  const items = menuItems(entry, {
    reactivate: onReactivate,
    checkLeverage,
    askFreeSwap: setAsked,
    trade: () => void tradeNow(entry),
  });

  return (
    <>
      <Dialog visible name={`Menu akun ${entry.account}`} onClose={onClose} style={styles.box}>
        <View style={styles.head}>
          <AccountTitle entry={entry} />
          <IconButton icon="x" name="Tutup" onPress={onClose} />
        </View>
        <ScrollView>
          {items.map(({ label, run, keepsMenu }) => (
            <Pressable
              key={label}
              role="button"
              onPress={() => {
                if (!keepsMenu) onClose();
                run();
              }}
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            >
              <Label medium size={13}>
                {label}
              </Label>
            </Pressable>
          ))}
        </ScrollView>
      </Dialog>
      {asked && (
        <ConfirmSheet
          visible
          {...FREE_SWAP[asked]}
          onConfirm={() => {
            setAsked(undefined);
            onFreeSwap(asked);
          }}
          onClose={() => setAsked(undefined)}
        />
      )}
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  box: {
    minHeight: 0,
    maxHeight: '90%',
    alignItems: 'stretch',
    overflow: 'hidden',
    paddingVertical: 0,
    paddingHorizontal: 0,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: wp(16) },
  item: {
    minHeight: wp(44),
    justifyContent: 'center',
    paddingHorizontal: wp(16),
    borderTopWidth: 1,
    borderTopColor: theme.borderLine,
  },
  pressed: { backgroundColor: theme.lightGrey },
}));
