import { View } from 'react-native';
import type { FilterGroup, FilterOption, FilterParams } from '@/model/filter';
import { isYes } from '@/pure/forms';
import { pop } from '@/services/navigation';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface CheckboxFilterProps {
  params: Partial<FilterParams>;
  chosen: FilterOption[];
  onChange: (chosen: FilterOption[]) => void;
  onReset: () => void;
}

export const allOptions = (groups: FilterGroup[] = []) => groups.flatMap(({ data }) => data ?? []);
export const activeOptions = (groups?: FilterGroup[]) =>
  allOptions(groups).filter(({ active }) => isYes(active));

/** The body of a filter page: groups of checkboxes over "Reset" and "Simpan", which hands the choice back. */
export const CheckboxFilter = ({ params, chosen, onChange, onReset }: CheckboxFilterProps) => {
  const { callback, listData, multipleSelect, useSelectAll: hasSelectAll, flexDirection } = params;
  const styles = useStyles();
  const options = allOptions(listData);
  const isAllChosen = options.length > 0 && chosen.length === options.length;

  const isChosen = (option: FilterOption) => chosen.some(({ value }) => value === option.value);
  const toggle = (option: FilterOption) => {
    if (isChosen(option)) onChange(chosen.filter(({ value }) => value !== option.value));
    else onChange(multipleSelect ? [...chosen, option] : [option]);
  };
  const save = () => {
    callback?.(chosen);
    pop();
  };

  const bar = (
    <ButtonRow>
      <VariantButton noGradient label="Reset" onPress={onReset} />
      <SubmitButton label="Simpan" isReady={!listData || chosen.length > 0} onPress={save} />
    </ButtonRow>
  );
  return (
    <Page bar={bar}>
      {!listData && <NewsFilterLoading />}
      {listData && hasSelectAll && (
        <View style={[styles.group, styles.selectAll]}>
          <Checkbox
            label={isAllChosen ? 'Tidak Pilih Semua' : 'Pilih Semua'}
            value={isAllChosen}
            onCheckChange={() => onChange(isAllChosen ? [] : options)}
            rootStyle={styles.selectAllBox}
          />
          <Label medium color="mainColor">{`${chosen.length} Terpilih`}</Label>
        </View>
      )}
      {listData?.map(({ title, data }) => (
        <View key={title} role="group" aria-label={title} style={styles.group}>
          <Label role="heading" medium size={14} color="textGrey">
            {title}
          </Label>
          <View style={styles.options}>
            {data?.map((option) => (
              <Checkbox
                key={option.value}
                label={option.name}
                value={isChosen(option)}
                onCheckChange={() => toggle(option)}
                rootStyle={[styles.option, flexDirection === 'row' && styles.half]}
              />
            ))}
          </View>
        </View>
      ))}
    </Page>
  );
};

const NewsFilterLoading = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer>
      {[2, 28, 3, 5].map((count) => (
        <View key={count} style={styles.group}>
          <LoadingPlaceholder style={styles.headingBar} />
          <View style={styles.options}>
            <LoadingPlaceholder loopingCounts={count} style={styles.optionBar} />
          </View>
        </View>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  group: { paddingVertical: wp(16), borderBottomWidth: 1, borderBottomColor: theme.progressColor },
  selectAll: { flexDirection: 'row', alignItems: 'center' },
  selectAllBox: { flex: 1 },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: { width: '100%', marginTop: wp(20) },
  half: { width: '48%' },
  headingBar: { width: wp(200) },
  optionBar: { height: wp(14), marginTop: wp(20) },
}));
