import { type ComponentType, createContext, type RefObject, use, useLayoutEffect, useRef } from 'react';
import { StyleSheet, type TextInputProps, type TextProps, type TextStyle } from 'react-native';

type Props = TextProps & TextInputProps & { ref?: unknown };

const { textScale = 1 } = globalThis as { textScale?: number };
const DEFAULT_SIZE = 14;
const OuterLimit = createContext<number | undefined>(undefined);

/**
 * Makes a text follow a phone's text size, which browsers don't know. As on a phone, fonts and lines grow by
 * the scale or up to the text's own limit, and a text inside another inherits that text's limit.
 */
export const growing = (Component: ComponentType<Props>, layout?: TextStyle) =>
  function Growing({ allowFontScaling, maxFontSizeMultiplier, adjustsFontSizeToFit, ...props }: Props) {
    const outer = use(OuterLimit);
    const limit = allowFontScaling === false ? 1 : maxFontSizeMultiplier || outer || Infinity;
    const scale = Math.min(textScale, limit);
    const style: TextStyle = StyleSheet.flatten(props.style) ?? {};
    const { fontSize = outer ? undefined : DEFAULT_SIZE, lineHeight } = style;
    const phoneStyle = {
      ...(!outer && layout),
      ...(style.flex !== undefined && { flexShrink: undefined }),
      ...style,
      ...(fontSize && { fontSize: fontSize * scale }),
      ...(lineHeight && { lineHeight: lineHeight * scale }),
    };
    const shrinking = useShrinking(phoneStyle.fontSize);
    return (
      <OuterLimit value={limit}>
        <Component {...props} {...(adjustsFontSizeToFit && { ref: shrinking })} style={phoneStyle} />
      </OuterLimit>
    );
  };

/** Makes a text's font smaller until its line fits. */
const useShrinking = (fontSize = DEFAULT_SIZE): RefObject<HTMLElement | null> => {
  const ref = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const text = ref.current;
    if (!text) return;
    text.style.fontSize = `${fontSize}px`;
    const share = text.clientWidth / text.scrollWidth;
    if (share < 1) text.style.fontSize = `${Math.floor(fontSize * share * 10) / 10}px`;
  });
  return ref;
};
