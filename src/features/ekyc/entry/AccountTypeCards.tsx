import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountTypeCard } from '@/model/registration';
import { coveredProps } from '@/platform/input/focus';
import { Button } from '@/ui/buttons/Button';
import { Carousel } from '@/ui/lists/Carousel';
import { HelpLabel } from '@/ui/HelpLabel';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { cardHeaderColor, findCardData } from './cardData';
import { type Term, TypeOfLiveAccountBottomSheet } from './TypeOfLiveAccountBottomSheet';

interface AccountTypeCardsProps {
  cards: AccountTypeCard[];
  /** The card in the middle. */
  index: number;
  onSnap: (index: number) => void;
  onChoose: (card: AccountTypeCard) => void;
}

export const AccountTypeCards = ({ cards, index, onSnap, onChoose }: AccountTypeCardsProps) => {
  const styles = useStyles();
  const [sheet, setSheet] = useState({ visible: false, type: 'spread' as Term });

  const renderSlide = (slide: number) => (
    <>
      <View {...coveredProps(slide !== index)} style={styles.card}>
        <CardFace
          card={cards[slide]!}
          onChoose={onChoose}
          onHelp={(type) => setSheet({ visible: true, type })}
        />
      </View>
      {/* A press on a card at the side moves to it. Keyboards and screen readers use the dots. */}
      {slide !== index && (
        <Pressable aria-hidden tabIndex={-1} onPress={() => onSnap(slide)} style={StyleSheet.absoluteFill} />
      )}
    </>
  );

  return (
    <>
      <Carousel
        count={cards.length}
        index={index}
        onChange={onSnap}
        slideSize={styles.size}
        renderSlide={renderSlide}
      />
      <View role="tablist" style={styles.dots}>
        {cards.map(({ account_type }, slide) => (
          <Pressable
            key={slide}
            role="tab"
            aria-label={account_type}
            aria-selected={slide === index}
            onPress={() => onSnap(slide)}
            style={styles.dotTarget}
          >
            <View style={[styles.dot, slide === index && styles.activeDot]} />
          </Pressable>
        ))}
      </View>
      <TypeOfLiveAccountBottomSheet {...sheet} closeModal={() => setSheet({ ...sheet, visible: false })} />
    </>
  );
};

const CardFace = ({
  card,
  onChoose,
  onHelp,
}: Pick<AccountTypeCardsProps, 'onChoose'> & { card: AccountTypeCard; onHelp: (term: Term) => void }) => {
  const styles = useStyles();
  const data = findCardData(card);
  const rows: [label: string, value: string | boolean | undefined, term?: Term][] = [
    ['Minimal Deposit Awal', data.deposit],
    ['Komisi', data.commission],
    ['Spread', data.spread, 'spread'],
    ['Ukuran Transaksi', data.size],
    ['Leverage', data.leverage],
    ['QIVA Rewards', data.hasRewards, 'rewards'],
    ['Rebate', data.rebate, 'rebate'],
  ];
  return (
    <>
      <View style={[styles.band, { backgroundColor: cardHeaderColor(card) }]}>
        <Label role="heading" bold size={16} color="white">
          {card.account_type}
        </Label>
      </View>
      <View style={styles.body}>
        {rows.map(([label, value, term], row) => (
          <View key={label} style={[styles.row, row > 0 && styles.rule]}>
            {term ? (
              <HelpLabel tight size={11} onHelp={() => onHelp(term)}>
                {label}
              </HelpLabel>
            ) : (
              <Label tight size={11}>
                {label}
              </Label>
            )}
            {typeof value === 'boolean' ? (
              <View accessible role="img" aria-label={value ? 'Ya' : 'Tidak'}>
                <Icon
                  name={value ? 'circle-check' : 'circle-x'}
                  color={value ? theme.greenDemo : theme.red1}
                />
              </View>
            ) : (
              <Label medium tight size={11} color="dark1" style={styles.value}>
                {value || '-'}
              </Label>
            )}
          </View>
        ))}
        <Button label="Pilih Akun" onPress={() => onChoose(card)} rootStyle={styles.button} />
      </View>
    </>
  );
};

export const LoadingCard = () => {
  const styles = useStyles();
  return (
    <View style={[styles.size, styles.loadingCard]}>
      <LoadingPlaceholderContainer style={styles.body}>
        <LoadingPlaceholder style={styles.titleBlock} />
        {Array.from({ length: 8 }, (_, row) => (
          <View key={row} style={styles.row}>
            <LoadingPlaceholder style={styles.block} loopingCounts={2} />
          </View>
        ))}
        <LoadingPlaceholder style={styles.buttonBlock} />
      </LoadingPlaceholderContainer>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => {
  const card = { borderRadius: wp(12), overflow: 'hidden', backgroundColor: theme.white } as const;
  return {
    size: { width: wp(300), height: wp(418) },
    card: { ...card, flex: 1 },
    band: { height: wp(52), alignItems: 'center', justifyContent: 'center' },
    body: { flex: 1, paddingTop: wp(4), paddingBottom: wp(16), paddingHorizontal: wp(16) },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: wp(8) },
    rule: { borderTopWidth: 1, borderColor: theme.borderLine },
    value: { flexShrink: 1, textAlign: 'right' },
    button: { marginTop: wp(8) },
    dots: { flexDirection: 'row', justifyContent: 'center' },
    dotTarget: { width: wp(28), height: wp(44), alignItems: 'center', justifyContent: 'center' },
    dot: { width: wp(8), height: wp(8), borderRadius: wp(4), backgroundColor: theme.greyProgressBorder },
    activeDot: { backgroundColor: theme.mainColor },
    loadingCard: { ...card, alignSelf: 'center' },
    titleBlock: {
      alignSelf: 'center',
      width: wp(140),
      height: wp(22),
      marginVertical: wp(14),
      borderRadius: wp(4),
    },
    block: { width: wp(100), height: wp(14), borderRadius: wp(4) },
    buttonBlock: { width: '100%', height: wp(50), marginTop: wp(8), borderRadius: wp(8) },
  };
});
