import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { bringIntoWindow } from '@/platform/display/frame';
import { escapeProps } from '@/platform/input/backButton';
import { saveFocus, takeFocus } from '@/platform/input/focus';
import { capturePage } from '@/services/navigation/capturePage';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { DraggableSheet } from './DraggableSheet';
import { TIGHT_TEXT_SCALE, useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { TapGuard } from '@/ui/TapGuard';
import { useKeyboardShown } from '@/ui/page/useKeyboardShown';
import { usePalette } from '../palette';

const COLLAPSED_SHARE = { new: 0.33, picked: 0.4, signal: 0.32, edit: 0.24 };
export type PanelKind = keyof typeof COLLAPSED_SHARE;

/** The height of a collapsed panel in design units, without the inset for the system's navigation bar. */
export const collapsedHeight = (kind: PanelKind) => 640 * COLLAPSED_SHARE[kind];

export const useBottomInset = () => use(SafeAreaInsetsContext)?.bottom ?? 0;

/** Called when a panel's backdrop covers or uncovers the chart. */
export const CoverContext = createContext((_isCovered: boolean) => {});

interface OrderPanelProps {
  kind: PanelKind;
  name: string;
  isExpanded: boolean;
  onExpandedChange: (isExpanded: boolean) => void;
  /** Adds a backdrop. */
  onBackdropPress?: () => void;
  buttons: ReactNode[];
  children: ReactNode;
}

/** The draggable sheet of an order. Collapsed, it leaves the chart above it usable. */
export const OrderPanel = (props: OrderPanelProps) => {
  const { kind, name, isExpanded, onExpandedChange, onBackdropPress, buttons, children } = props;
  const styles = useStyles();
  const { hp } = useSizes();
  const { isDark, background } = usePalette();
  const inset = useBottomInset();
  const isTyping = useKeyboardShown();
  const scroll = useRef<ScrollView>(null);
  const body = useRef<View>(null);
  const hasBackdrop = !!onBackdropPress;
  const cover = use(CoverContext);
  useLayoutEffect(() => {
    if (!hasBackdrop) return undefined;
    const restoreFocus = saveFocus(capturePage());
    cover(true);
    return () => {
      cover(false);
      restoreFocus();
    };
  }, [hasBackdrop, cover]);
  useEffect(() => {
    if (hasBackdrop) takeFocus(body.current);
    else bringIntoWindow(body.current);
  }, [hasBackdrop]);
  const [collapsed, expanded] = [hp(collapsedHeight(kind)) + inset, hp(640 * 0.78)];
  useEffect(() => {
    if (!isExpanded) scroll.current?.scrollTo({ y: 0, animated: false });
  }, [isExpanded]);

  return (
    <DraggableSheet
      visible
      withRelaseDrag
      theme={isDark ? 0 : 1}
      withBackdrop={hasBackdrop}
      faintBackdrop
      onBackdropPress={onBackdropPress}
      minDrag={collapsed}
      maxDrag={expanded}
      intialDrag={isExpanded ? expanded : collapsed}
      intialHeightShowKeyboard={expanded}
      dragLimit={[5, 0]}
      openHeigtBottomSheet={Number(isExpanded)}
      callBackProps={({ currentHeight }) => onExpandedChange(currentHeight === expanded)}
      styleViewRoot={[styles.panel, { backgroundColor: background, paddingBottom: isTyping ? 0 : inset }]}
    >
      <View
        ref={body}
        collapsable={false}
        role="dialog"
        aria-label={name}
        tabIndex={-1}
        {...escapeProps}
        style={styles.body}
      >
        <FormScrollView
          ref={scroll}
          scrollEnabled={isExpanded || isTyping}
          contentContainerStyle={styles.content}
        >
          {children}
        </FormScrollView>
        <View style={styles.buttons}>
          <ButtonRow>{buttons}</ButtonRow>
          {/* When editing, the button that expands the panel then sends: a double tap must not do both. */}
          <TapGuard key={String(isExpanded)} />
        </View>
      </View>
    </DraggableSheet>
  );
};

/** A flat button filled with `color`, or outlined without one. */
export const PanelButton = ({ color, ...button }: ButtonProps & { color?: string }) => {
  const styles = useStyles();
  const { muted, label } = usePalette();
  return (
    <Button
      noGradient
      maxFontSizeMultiplier={TIGHT_TEXT_SCALE}
      {...button}
      rootStyle={[styles.button, button.disabled && styles.faded]}
      style={color ? { backgroundColor: color } : [styles.outline, { borderColor: muted }]}
      labelStyle={[styles.label, !color && { color: label }]}
    />
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  panel: { maxHeight: '100%' },
  body: { flex: 1 },
  content: { gap: wp(6), paddingHorizontal: wp(16), paddingBottom: wp(8) },
  buttons: { paddingHorizontal: wp(16), paddingTop: wp(6), paddingBottom: wp(10) },
  button: { height: nz(47) },
  faded: { opacity: 0.45 },
  outline: { borderWidth: 1, backgroundColor: 'transparent' },
  /** Scaled by the width, which the longest labels fill. */
  label: { fontSize: wp(12), lineHeight: wp(15) },
}));
