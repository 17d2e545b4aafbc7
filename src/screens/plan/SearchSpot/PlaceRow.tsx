import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BusyIcon } from '@/components/BusyIcon';
import { Touchable } from '@/components/buttons/Touchable';
import { PlusIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Pill } from '@/screens/plan/Pill';
import { createStyle } from '@/theme/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = {
  badge: ReactNode;
  name: string;
  nameLines: 1 | 2;
  detail: string;
  /** The pill leads to the spots around the place, in place of adding it. */
  searchesAround?: boolean;
  /** Only for a place that has a page. */
  onPress?: () => void;
  onPressPill: () => Promise<unknown>;
};

/** A suggestion, or an entry of the user's own lists. */
export const PlaceRow = ({ badge, name, nameLines, detail, searchesAround, onPress, onPressPill }: Props) => {
  const action = Translator.t(searchesAround ? 'plan.addSched.selectMySpot.searchSurroundingArea' : 'general.btn.add');
  const [oneAtATime, busy] = useOneAtATime();
  const Place = onPress ? Touchable : View;
  return (
    <View testID="place-row" style={styles.row}>
      <Place style={styles.place} {...(onPress && { onPress })}>
        {badge}
        <View style={styles.lines}>
          <Text type="Sys/Body3" color="GREY_900" numberOfLines={nameLines}>
            {name}
          </Text>
          {!!detail && (
            <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
              {detail}
            </Text>
          )}
        </View>
      </Place>
      <Pill
        Icon={busy ? BusyIcon : searchesAround ? undefined : PlusIcon}
        text={action}
        label={`${name}: ${action}`}
        style={styles.pill}
        onPress={() => oneAtATime(onPressPill)}
      />
    </View>
  );
};

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  lines: { flex: 1, paddingVertical: 6 },
  pill: { justifyContent: 'center', minWidth: 71 },
});
