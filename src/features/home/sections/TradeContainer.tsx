import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContentCard } from '@/model/messages';
import { logContentCard } from '@/services/analytics';
import { appLinkRedirect } from '@/services/links';
import { useAppSelector } from '@/store';
import { accountIdSelector } from '@/store/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The first of the client's cards, until it is closed or the account changes. A new list brings it back. */
const useShownCard = () => {
  const cards = useAppSelector((state) => state.authorizationReducer.brazeData.content_cards);
  const account = useAppSelector(accountIdSelector);
  const [shown, setShown] = useState({ cards, account, isClosed: false });
  if (shown.cards !== cards) setShown({ cards, account, isClosed: false });
  const card = shown.isClosed || shown.account !== account ? undefined : cards[0];
  return [card, () => setShown({ cards, account, isClosed: true })] as const;
};

const openCard = ({ id, url, status_code, mobile_permalink }: ContentCard) => {
  if (status_code) appLinkRedirect(mobile_permalink);
  else if (url) {
    logContentCard('click', id);
    appLinkRedirect(url);
  }
};

interface TradeContainerProps {
  subStatusLoading: boolean;
  isInView: boolean;
}

/** The hint under Home's header. */
export const TradeContainer = ({ subStatusLoading, isInView }: TradeContainerProps) => {
  const styles = useStyles();
  const [card, close] = useShownCard();
  const seenId = isInView && !subStatusLoading && !card?.status_code ? card?.id : undefined;
  useEffect(() => {
    if (seenId) logContentCard('impression', seenId);
  }, [seenId]);
  if (!card) return null;

  const isHint = Boolean(card.status_code);
  const isDismissible = !isHint && card.extras?.dismissible === 'yes';
  const dismiss = () => {
    logContentCard('dismissal', card.id);
    close();
  };
  return (
    <View style={styles.slot}>
      {/* The card keeps its place under the skeleton. */}
      <Pressable
        role="button"
        aria-hidden={subStatusLoading}
        disabled={subStatusLoading}
        onPress={() => openCard(card)}
        style={[styles.card, subStatusLoading && styles.hidden]}
      >
        <View style={styles.texts}>
          <Label bold color="white">
            {isHint ? card.hint_title : card.title}
          </Label>
          <Label size={11} color="white">
            {isHint ? card.hint_description : card.cardDescription}
          </Label>
        </View>
        <View style={isDismissible && styles.belowClose}>
          <Icon name="chevron-right" color={theme.white} />
        </View>
      </Pressable>
      {subStatusLoading ? (
        <LoadingPlaceholderContainer style={[StyleSheet.absoluteFill, styles.skeleton]}>
          <LoadingPlaceholder loopingCounts={3} style={styles.bar} styleLoop={BAR_WIDTHS} />
        </LoadingPlaceholderContainer>
      ) : (
        isDismissible && (
          <IconButton
            icon="x"
            name="Tutup saran"
            size={14}
            color={theme.white}
            onPress={dismiss}
            style={styles.close}
          />
        )
      )}
    </View>
  );
};

const BAR_WIDTHS: ViewStyle[] = [{ width: '40%' }, { width: '90%' }, { width: '65%' }];

const useStyles = createUseStyles(({ wp }) => {
  const box = { paddingLeft: wp(16), paddingRight: wp(8), paddingVertical: wp(10), borderRadius: wp(10) };
  return {
    slot: { marginTop: wp(10), marginHorizontal: wp(20) },
    card: {
      ...box,
      flexDirection: 'row',
      alignItems: 'center',
      gap: wp(12),
      minHeight: wp(72),
      backgroundColor: theme.blue1,
    },
    hidden: { opacity: 0 },
    texts: { flex: 1, gap: wp(2) },
    belowClose: { marginTop: wp(22) },
    close: { position: 'absolute', top: wp(8), right: wp(11) },
    skeleton: { ...box, justifyContent: 'space-evenly', backgroundColor: theme.white },
    bar: { height: wp(10), marginTop: 0 },
  };
});
