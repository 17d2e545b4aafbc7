import { useRef, type PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, type RefreshControlProps, type ViewStyle } from 'react-native';

const PULL = 80;

/** Whether everything that scrolls between the touched element and the list's frame stands at its top. */
const isAtTop = (touched: EventTarget, frame: Element) => {
  for (let element = touched as Element | null; element && element !== frame; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
};

/** Lists hand over their scroll view as children. The gesture that phones have built in is added around it. */
export const Refresh = ({ refreshing, onRefresh, style, children }: PropsWithChildren<RefreshControlProps>) => {
  const from = useRef<number>(undefined);
  const { flex = 1 } = (StyleSheet.flatten(style) ?? {}) as ViewStyle;
  return (
    <div
      style={{ display: 'flex', flexDirection: 'column', position: 'relative', minHeight: 0, flex: flex as number }}
      onTouchStart={(event) => {
        from.current = isAtTop(event.target, event.currentTarget) ? event.touches[0]?.clientY : undefined;
      }}
      onTouchEnd={(event) => {
        const pulled = (event.changedTouches[0]?.clientY ?? 0) - (from.current ?? Infinity);
        if (pulled > PULL && !refreshing) onRefresh?.();
      }}
    >
      {refreshing && <ActivityIndicator style={{ position: 'absolute', top: 10, left: 0, right: 0, zIndex: 1 }} />}
      {children}
    </div>
  );
};
