import { useImperativeHandle, useState, type Ref } from 'react';
import type { SelectOption } from '@/model/options';
import { useDidUpdateEffect } from '@/services/hooks';
import { openAlert } from '@/store/overlays';
import { IconButton } from '../buttons/IconButton';
import { TopVolumeLoading } from '../states/LoadingPlaceholder';
import { openList, tellChoice, type Choices, type Selection } from './choices';
import type { FieldProps } from './Field';
import { PressField } from './PressField';

/** For a screen that fills or empties the field. */
export interface DropDownHandle {
  selectItem: (selection: Selection | undefined) => void;
}

type DropDownProps<Option extends SelectOption> = FieldProps &
  Choices<Option> & {
    ref?: Ref<DropDownHandle>;
    /** Shown until the first change, and never told. */
    defaultValue?: { label: string };
    placeholder?: string;
    /** Said when there is nothing to choose from. */
    alertMessage?: string;
    /** Called in place of opening the list, even while the field is disabled. */
    onlyPress?: () => void;
    /** A skeleton stands in the field's place. */
    loading?: boolean;
    /** An icon alone. */
    type?: 'defaultMarkup';
    customTestID?: string;
  };

/** The select field of every form. It keeps what was chosen, and tells the screen after each change. */
export const DropDown = <Option extends SelectOption>({
  ref,
  defaultValue,
  placeholder,
  alertMessage = 'Please Select Previous Field.',
  onlyPress,
  loading,
  type,
  customTestID = 'inp_dropdown',
  ...props
}: DropDownProps<Option>) => {
  const [selection, setSelection] = useState<Selection>(null);
  const [shown, setShown] = useState<{ label: string } | undefined>(defaultValue);
  useImperativeHandle(ref, () => ({ selectItem: (next) => setSelection(next ?? null) }), []);
  useDidUpdateEffect(() => setShown(tellChoice(props, selection)), [selection]);

  const open = () => {
    if (props.items?.length) openList(props, selection, setSelection, placeholder);
    else openAlert({ type: 'ERROR_ALERT', description: alertMessage });
  };
  const press = onlyPress ?? (props.disabled ? undefined : open);

  if (loading) return <TopVolumeLoading />;
  if (type === 'defaultMarkup')
    return (
      <IconButton
        icon="pencil"
        name={props.titleBottomSheet || 'Ubah'}
        testID={customTestID}
        onPress={() => press?.()}
      />
    );
  return (
    <PressField
      {...props}
      text={shown?.label}
      placeholder={placeholder ?? 'Please Select'}
      icon="chevron-down"
      testID={customTestID}
      onPress={press}
    />
  );
};
