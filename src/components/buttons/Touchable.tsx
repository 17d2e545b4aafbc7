import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';

/** The ARIA attribute by which each role tells that it is chosen. Browsers accept only that one. */
const states = {
  button: (selected?: boolean) => ({ 'aria-pressed': selected, accessibilityState: { selected } }),
  link: (selected?: boolean) => ({ 'aria-current': selected, accessibilityState: { selected } }),
  menuitem: (selected?: boolean) => ({ 'aria-current': selected, accessibilityState: { selected } }),
  tab: (selected = false) => ({ 'aria-selected': selected }),
  checkbox: (selected = false) => ({ 'aria-checked': selected }),
  radio: (selected = false) => ({ 'aria-checked': selected }),
  switch: (selected = false) => ({ 'aria-checked': selected }),
};

export type TouchableProps = Omit<PressableProps, 'role' | 'style' | 'accessibilityRole' | 'accessibilityLabel'> & {
  ref?: Ref<ViewInstance>;
  /** "none" for a surface that only catches taps, such as a backdrop or a card with buttons of its own. */
  role?: keyof typeof states | 'none';
  /** Its name for screen readers, where no text inside says it. */
  label?: string;
  /** Chosen, checked or switched on. */
  selected?: boolean;
  /** The opacity while it is pressed; 1 for none. */
  dim?: number;
  style?: StyleProp<ViewStyle>;
};

const SURFACE = { accessible: false, tabIndex: -1 } as const;

/** A browser on an iPhone would open its own menu for a picture over what the app does by a long press. */
const NO_CALLOUT: object = { WebkitTouchCallout: 'none' };

/** The app's one pressable, with a role and a name for screen readers. */
export const Touchable = ({ role = 'button', label, selected, dim = 0.7, style, ...props }: TouchableProps) => (
  <Pressable
    {...(role === 'none' ? SURFACE : { role, ...states[role](selected) })}
    accessibilityLabel={label}
    style={({ pressed }) => [
      { userSelect: 'none' } as ViewStyle,
      props.onLongPress && NO_CALLOUT,
      style,
      pressed && dim < 1 && { opacity: dim },
    ]}
    {...props}
  />
);
