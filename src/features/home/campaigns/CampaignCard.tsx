import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { fonts, gradients, theme } from '@/ui/theme';

interface CampaignCardProps {
  name: string;
  /** Fades to white from the left edge. */
  tint: string;
  /** Without it the card has no chevron. */
  onPress?: () => void;
  children: ReactNode;
}

export const CampaignCard = ({ name, tint, onPress, children }: CampaignCardProps) => {
  const styles = useStyles();
  const content = (
    <LinearGradient
      colors={[tint, theme.white]}
      locations={[0, 0.6]}
      {...gradients.position.greenButton}
      style={styles.content}
    >
      <View style={styles.ring} />
      {children}
      {onPress && (
        <View style={styles.chevron}>
          <Icon name="chevron-right" size={18} color={theme.black} />
        </View>
      )}
    </LinearGradient>
  );
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    <Pressable role="button" aria-label={name} onPress={onPress} style={styles.card}>
      {content}
    </Pressable>
  );
};

/** The sparkles are drawn, since not every device has a font for them. */
export const CampaignName = ({ name, sparkles }: { name: string; sparkles?: boolean }) => {
  const styles = useStyles();
  return (
    <View style={styles.name}>
      <Label bold size={13} color="dark1" style={styles.nameText}>
        {name}
      </Label>
      {sparkles && <Icon name="sparkles" size={14} color={theme.inComplete} filled />}
    </View>
  );
};

interface CampaignTitleProps {
  title: string;
  sparkles?: boolean;
  tagline: string;
  chip: { text: string; isGreen: boolean; icon?: IconName; isItalic?: boolean };
  /** At the right end of the title's row. */
  children?: ReactNode;
}

export const CampaignTitle = ({ title, sparkles, tagline, chip, children }: CampaignTitleProps) => {
  const styles = useStyles();
  return (
    <>
      <View style={styles.header}>
        <View style={styles.title}>
          <CampaignName name={title} sparkles={sparkles} />
        </View>
        <View style={[styles.chip, chip.isGreen && styles.green]}>
          {chip.icon && <Icon name={chip.icon} size={11} color={theme.white} />}
          <Label bold size={10} color="white" style={chip.isItalic && styles.italic}>
            {chip.text}
          </Label>
        </View>
        {children}
      </View>
      <Label size={10} style={styles.tagline}>
        {tagline}
      </Label>
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: {
    overflow: 'hidden',
    marginTop: wp(10),
    marginHorizontal: wp(20),
    borderRadius: wp(10),
    backgroundColor: theme.white,
  },
  content: { padding: wp(12) },
  ring: {
    position: 'absolute',
    top: -wp(50),
    left: -wp(40),
    width: wp(130),
    height: wp(130),
    borderWidth: wp(18),
    borderRadius: wp(65),
    borderColor: 'rgba(255, 255, 255, 0.3)',
  },
  chevron: { position: 'absolute', top: 0, bottom: 0, right: wp(4), justifyContent: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  title: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: wp(4) },
  nameText: { flexShrink: 1 },
  tagline: { marginTop: wp(2), marginBottom: wp(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    height: wp(20),
    paddingHorizontal: wp(8),
    borderRadius: wp(10),
    backgroundColor: theme.rejected,
  },
  green: { backgroundColor: theme.greenDemo },
  italic: { fontFamily: fonts.boldItalic },
}));
