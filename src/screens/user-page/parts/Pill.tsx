import type { ComponentType } from 'react';
import { Touchable } from '@/components/buttons/Touchable';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = {
  text: string;
  Icon?: ComponentType<IconProps>;
  /** Its look only: it still takes presses. */
  greyed?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** A button of the info card, of the same shape as the follow button. */
export const Pill = ({ text, Icon, greyed, ...props }: Props) => {
  const color = greyed ? 'GREY_600' : 'GREY_800';
  return (
    <Touchable style={[styles.pill, greyed && styles.greyed]} {...props}>
      {Icon && <Icon style={{ width: 14, color: Color[color] }} />}
      <Text type="Sys/Caption-Emphasis" color={color} numberOfLines={1} {...shrinkToFit(text)}>
        {text}
      </Text>
    </Touchable>
  );
};

const styles = createStyle({
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 30,
    paddingHorizontal: 8,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  greyed: { borderColor: Color.GREY_200, backgroundColor: Color.GREY_200 },
});
