import { View } from 'react-native';
import type { EconomicEvent } from '@/model/signals';
import { dateText, getTimeFromSql } from '@/pure/dates';
import { Card } from '@/ui/Card';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';

type LevelLook = { label: string } & Record<'badge' | 'text' | 'edge' | 'publishedEdge', ThemeColor>;

const LOOKS: Record<string, LevelLook | undefined> = {
  high: { label: 'High', badge: 'redLight', text: 'red1', edge: 'red1', publishedEdge: 'red1Disabled' },
  medium: {
    label: 'Medium',
    badge: 'incompleteLight',
    text: 'incompleteText',
    edge: 'inComplete',
    publishedEdge: 'inCompleteDisabled',
  },
  low: { label: 'Low', badge: 'blueLight', text: 'blue1', edge: 'blue1', publishedEdge: 'blue1Disabled' },
};
const UNKNOWN: LevelLook = {
  label: '-',
  badge: 'incompleteLight',
  text: 'incompleteText',
  edge: 'blue1',
  publishedEdge: 'blue1',
};

const dayOf = (event?: EconomicEvent) => event && dateText(event.date, 'dddd · DD MMMM YYYY');

/** An event. The first one of a day has that day's heading above it. */
export const EventCard = ({ event, before }: { event: EconomicEvent; before?: EconomicEvent }) => {
  const styles = useStyles();
  const look = LOOKS[event.level] ?? UNKNOWN;
  const isPublished = Boolean(event.actual);
  const figures = { Actual: event.actual, Forecast: event.forecast, Previous: event.previous };
  return (
    <View style={styles.row}>
      {dayOf(event) !== dayOf(before) && (
        <Label role="heading" bold style={styles.day}>
          {dayOf(event)}
        </Label>
      )}
      <Card testID="event" style={[styles.card, isPublished && styles.published]}>
        <View
          style={[styles.edge, { backgroundColor: theme[isPublished ? look.publishedEdge : look.edge] }]}
        />
        <View style={[styles.texts, isPublished && styles.dimTexts]}>
          <View style={styles.line}>
            <View style={styles.frame}>
              <SvgImage fullUri={event.img_url} style={styles.flag} />
            </View>
            <Label medium size={10} numberOfLines={1} style={styles.region}>
              {event.region_name}
            </Label>
            <Badge label={look.label} background={look.badge} color={look.text} />
            {isPublished && <Badge label="Published" background="borderLine" color="pendingTitle" />}
            <Label medium tabular size={11} style={styles.time}>
              {getTimeFromSql(event.date)}
            </Label>
          </View>
          <Label bold color="dark1">
            {event.title}
          </Label>
        </View>
        <View style={[styles.line, isPublished && styles.dimFigures]}>
          {Object.entries(figures).map(([title, value]) => (
            <View key={title} style={styles.figure}>
              <Label center size={10} color="textGrey">
                {title}
              </Label>
              <Label bold center tabular>
                {value || '-'}
              </Label>
            </View>
          ))}
        </View>
      </Card>
    </View>
  );
};

const Badge = ({
  label,
  background,
  color,
}: {
  label: string;
  background: ThemeColor;
  color: ThemeColor;
}) => (
  <View style={[useStyles().badge, { backgroundColor: theme[background] }]}>
    <Label medium size={9} color={color}>
      {label}
    </Label>
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  row: { paddingBottom: wp(10) },
  day: { marginTop: wp(4), marginBottom: wp(8) },
  card: { gap: wp(8), padding: wp(12), paddingLeft: wp(17) },
  published: { backgroundColor: theme.disabledBg },
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: wp(5),
    borderTopLeftRadius: wp(8),
    borderBottomLeftRadius: wp(8),
  },
  texts: { gap: wp(6) },
  dimTexts: { opacity: 0.6 },
  dimFigures: { opacity: 0.7 },
  line: { flexDirection: 'row', alignItems: 'center', gap: wp(6) },
  frame: { overflow: 'hidden', borderWidth: 1, borderRadius: wp(10), borderColor: theme.inactive },
  flag: { width: wp(18), height: wp(18) },
  region: { flexShrink: 1 },
  badge: { paddingHorizontal: wp(6), paddingVertical: wp(2), borderRadius: wp(9) },
  time: { marginLeft: 'auto' },
  figure: { flex: 1, paddingVertical: wp(4), borderRadius: wp(6), backgroundColor: theme.lightGrey1 },
}));
