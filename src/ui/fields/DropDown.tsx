import { useEffect, useEffectEvent } from 'react';
import type { SelectOption } from '@/model/options';
import { alertError } from '@/store/overlays';
import { IconButton } from '../buttons/IconButton';
import { TopVolumeLoading } from '../states/LoadingPlaceholder';
import { NotLoaded } from '../states/NotLoaded';
import type { FieldProps } from './Field';
import { PressField } from './PressField';
import { clearSelect, openSelectSheet, selectedLabel, type SelectProps } from './selectOptions';

type DropDownProps<Option extends SelectOption> = FieldProps &
  SelectProps<Option> & {
    placeholder?: string;
    /** The alert's text when the list is empty. */
    alertMessage?: string;
    /** Called instead of opening the list, even while the field is disabled. */
    onlyPress?: () => void;
    /** Shows a skeleton instead of the field. */
    loading?: boolean;
    /** Set while the list has failed to load: the field offers a retry. */
    onRetry?: () => void;
    /** Shows only a pencil icon. */
    type?: 'defaultMarkup';
    customTestID?: string;
  };

/** The select field of every form. It has no state: it shows the option that has its `value`. */
export const DropDown = <Option extends SelectOption>({
  placeholder,
  alertMessage = 'Please Select Previous Field.',
  onlyPress,
  loading,
  onRetry,
  type,
  customTestID = 'inp_dropdown',
  ...props
}: DropDownProps<Option>) => {
  const { items, value, disabled } = props;
  const label = selectedLabel(props);

  // A value that isn't in the list can't be shown, and would be sent without the user's knowledge.
  const isUnlisted = label === undefined && (value ?? '') !== '' && !!items?.length && !loading && !disabled;
  const clear = useEffectEvent(() => clearSelect(props));
  useEffect(() => {
    if (isUnlisted) clear();
  }, [isUnlisted]);

  const open = () => {
    if (items?.length) openSelectSheet(props, placeholder);
    else if (onRetry) onRetry();
    else alertError(alertMessage);
  };
  const press = onlyPress ?? (disabled ? undefined : open);

  if (loading) return <TopVolumeLoading />;
  if (type === 'defaultMarkup')
    return (
      <IconButton
        icon="pencil"
        size={16}
        name={props.titleBottomSheet || 'Ubah'}
        testID={customTestID}
        onPress={() => press?.()}
      />
    );
  return (
    <>
      <PressField
        {...props}
        text={label}
        placeholder={placeholder ?? 'Please Select'}
        icon="chevron-down"
        testID={customTestID}
        onPress={press}
      />
      {onRetry && <NotLoaded onRetry={onRetry} />}
    </>
  );
};
