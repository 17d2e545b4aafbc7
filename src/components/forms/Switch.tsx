import { Switch as SystemSwitch } from 'react-native';
import { isAndroid } from '@/platform/device';
import { Color } from '@/theme/colors';

type Props = { label: string; value: boolean; onChange: (value: boolean) => void };

/** react-native-web's knob is green unless its own two props say otherwise. */
const BROWSER_COLORS = { activeThumbColor: Color.WHITE, activeTrackColor: Color.CORAL_400 };

export const Switch = ({ label, value, onChange }: Props) => (
  <SystemSwitch
    {...BROWSER_COLORS}
    // React Native sticks an iPhone's switch to the top of its row.
    style={{ alignSelf: 'center' }}
    accessibilityLabel={label}
    value={value}
    trackColor={{ false: '#E5E5EA', true: Color.CORAL_400 }}
    thumbColor={isAndroid ? (value ? Color.CORAL_400 : Color.GREY_400) : undefined}
    onValueChange={onChange}
  />
);
