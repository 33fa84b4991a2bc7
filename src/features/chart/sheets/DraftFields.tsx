import { type ReactNode, useState } from 'react';
import { Keyboard, View } from 'react-native';
import type { AdrData } from '@/model/signals';
import { calculateRangeSimulation, rangeUnit } from '@/pure/dailyRange';
import { datetimeDisplayFormatter, MINUTES, parseDate } from '@/pure/dates';
import { dateStringToMoment } from '@/pure/dateFields';
import { trackMixpanelPage } from '@/services/analytics';
import { useQuote, useServerClock } from '@/services/live';
import { useAppSelector } from '@/store';
import { DateSheet } from '@/ui/dates/DateSheet';
import { Switch } from '@/ui/fields/Switch';
import { Icon } from '@/ui/Icon';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { Alert3Angle } from '@/features/trade/shared/Alert3Angle';
import { isIndexProduct, isSet } from '@/features/trade/shared/prices';
import { type Draft, type Level, switchExpiry, switchLevel } from '@/features/trade/shared/draft';
import { toServerExpiry, useLocalExpiry } from '@/features/trade/shared/expiry';
import { LotInput } from '@/features/trade/shared/LotInput';
import { isCorporateSelector } from '@/features/trade/shared/lots';
import { PriceInput } from '@/features/trade/shared/PriceInput';
import { ChartLabel } from '../ChartLabel';
import { usePalette } from '../palette';
import type { ChartTrading } from '../trading/chartTrading';
import { estimateOf, LEVEL_NAMES } from '../trading/draft';

export interface DraftProps {
  trading: ChartTrading;
  draft: Draft;
}

export const FieldCard = ({ children }: { children: ReactNode }) => (
  <View style={[useStyles().card, { backgroundColor: usePalette().card }]}>{children}</View>
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ChartLabel medium style={styles.label}>
        {label}
      </ChartLabel>
      {children}
    </View>
  );
};

interface ToggleRowProps {
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

export const SwitchRow = ({ label, isOn, onChange }: ToggleRowProps) => (
  <Row label={label}>
    <Switch name={label} value={isOn} forceValue={isOn} setValue={onChange} />
  </Row>
);

export const AccordionRow = ({ label, isOn, onChange }: ToggleRowProps) => (
  <Pressable role="button" aria-expanded={isOn} onPress={() => onChange(!isOn)}>
    <Row label={label}>
      <Icon name={isOn ? 'chevron-down' : 'chevron-right'} fontSize={20} color={usePalette().label} />
    </Row>
  </Pressable>
);

export const LotField = ({ trading, draft }: DraftProps) => {
  const styles = useStyles();
  return (
    <Row label="Quantity">
      <LotInput
        name="Quantity"
        value={draft.lot}
        onValueChange={(lot) => trading.changeDraft({ lot })}
        isWhole={useAppSelector(isCorporateSelector)}
        darkMode={usePalette().isDark}
        rootStyle={styles.beside}
        frameStyle={styles.stepper}
      />
    </Row>
  );
};

const PriceField = ({
  trading,
  draft,
  field,
  name,
}: DraftProps & { field: Level | 'entry'; name: string }) => {
  const styles = useStyles();
  return (
    <PriceInput
      name={name}
      value={draft[field] ?? ''}
      onValueChange={(price) => trading.changeDraft({ [field]: price })}
      quote={useQuote(trading.symbol)}
      darkMode={usePalette().isDark}
      rootStyle={field === 'entry' && styles.beside}
      frameStyle={styles.stepper}
    />
  );
};

/** The entry and the expiry of a pending order. */
export const PendingFields = ({ trading, draft, onDateShown }: DraftProps & { onDateShown?: () => void }) => {
  const canExpire = useServerClock();
  return (
    <>
      <Row label="Harga Entry">
        <PriceField trading={trading} draft={draft} field="entry" name="Harga Entry" />
      </Row>
      {canExpire && (
        <SwitchRow
          label="Atur Tanggal Kedaluwarsa"
          isOn={draft.expires}
          onChange={(isOn) => {
            trading.changeDraft(switchExpiry(draft, isOn));
            if (isOn) onDateShown?.();
          }}
        />
      )}
      {canExpire && draft.expires && !!draft.expiry && (
        <ExpiryField
          expiry={draft.expiry}
          onChange={(date) => trading.changeDraft({ expiry: toServerExpiry(date) })}
        />
      )}
    </>
  );
};

const ExpiryField = ({ expiry, onChange }: { expiry: string; onChange: (date: string) => void }) => {
  const styles = useStyles();
  const { isDark, muted, background } = usePalette();
  const [isPicking, setPicking] = useState(false);
  const date = useLocalExpiry(expiry);
  const text = datetimeDisplayFormatter(date);
  const pick = (picked: Date) => {
    setPicking(false);
    onChange(dateStringToMoment(picked));
  };
  return (
    <Row label="Pilih Tanggal">
      <Pressable
        role="button"
        aria-label={`Pilih Tanggal: ${text}`}
        onPress={() => setPicking(true)}
        style={[styles.beside, styles.stepper, styles.date, { backgroundColor: background }]}
      >
        <ChartLabel medium tone="text">
          {text}
        </ChartLabel>
        <Icon name="calendar-days" fontSize={18} color={muted} />
      </Pressable>
      <DateSheet
        visible={isPicking}
        mode="datetime"
        isDark={isDark}
        date={parseDate(date, MINUTES).toDate()}
        onSelect={pick}
        onClose={() => setPicking(false)}
      />
    </Row>
  );
};

/** The take profit or the stop loss, with what it would win or lose. */
export const LevelFields = ({ trading, draft, level }: DraftProps & { level: Level }) => {
  const styles = useStyles();
  const name = LEVEL_NAMES[level];
  const isOn = draft[level] !== undefined;
  const change = (on: boolean) => {
    Keyboard.dismiss();
    const start = draft.entry || (trading.lastQuote()?.bid ?? '');
    trading.changeDraft(switchLevel(draft, level, on, start));
  };
  return (
    <>
      <SwitchRow label={name} isOn={isOn} onChange={change} />
      {isOn && (
        <View style={styles.level}>
          <PriceField trading={trading} draft={draft} field={level} name={`Harga ${name}`} />
          <Estimate trading={trading} draft={draft} level={level} />
        </View>
      )}
    </>
  );
};

const Estimate = ({ trading: { symbol }, draft, level }: DraftProps & { level: Level }) => {
  const quote = useQuote(symbol);
  return (
    <Alert3Angle
      isOverHaul
      theme={usePalette().isDark ? 0 : 1}
      label={level === 'tp' ? 'Estimasi Profit' : 'Estimasi Loss'}
      value={estimateOf(draft, level, symbol, quote).amount}
      {...{ [level]: draft[level] }}
      mode={draft.side}
      pending={isSet(draft.entry)}
      entry={draft.entry}
      askValue={quote?.ask}
      bidValue={quote?.bid}
      digit={quote?.digit}
      symbolId={symbol}
      ardToggle={draft.isAdrOpen}
    />
  );
};

/** The average daily range beside today's. `page` is what analytics calls a tap on it. */
export const AdrStatus = ({
  trading,
  draft,
  adrData,
  page,
}: DraftProps & { adrData?: AdrData; page: string }) => {
  const toggle = (isAdrOpen: boolean) => {
    trackMixpanelPage(page);
    trading.changeDraft({ isAdrOpen });
  };
  return (
    <>
      <AccordionRow label="Average Daily Range" isOn={!!draft.isAdrOpen} onChange={toggle} />
      {draft.isAdrOpen && <Ranges symbol={trading.symbol} adrData={adrData} />}
    </>
  );
};

const Ranges = ({ symbol, adrData }: { symbol: string; adrData?: AdrData }) => {
  const styles = useStyles();
  const quote = useQuote(symbol);
  const isIndex = isIndexProduct(symbol);
  const ranges = {
    'Range 14 hari': adrData?.total === undefined ? '-' : `${adrData.total} ${rangeUnit(isIndex)}`,
    'Range hari ini': quote ? calculateRangeSimulation(quote, isIndex) : '-',
  };
  return Object.entries(ranges).map(([label, range]) => (
    <View key={label} style={styles.range}>
      <ChartLabel tone="muted">{label}</ChartLabel>
      <ChartLabel medium tabular tone="text">
        {range}
      </ChartLabel>
    </View>
  ));
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  card: { paddingHorizontal: wp(12), borderRadius: wp(10) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    minHeight: nz(54),
    paddingVertical: nz(6),
  },
  label: { flex: 1 },
  beside: { width: wp(190) },
  stepper: { height: nz(42) },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: wp(12),
    borderRadius: nz(8),
  },
  level: { gap: wp(6), paddingBottom: wp(10) },
  range: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: wp(8) },
}));
