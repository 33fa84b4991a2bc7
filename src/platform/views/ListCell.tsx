import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** On a phone, FlashList's own cell will do. */
export const ListCell: ComponentType<ViewProps & { index: number }> | undefined = undefined;
