import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';

/** Names the owner of the photo that it lies on. It brings its own dark ground, as the photo may be light. */
export const PhotoCredit = ({ name, style, ...props }: TouchableProps & { name: string }) => (
  <Touchable dim={1} role="link" hitSlop={8} style={[styles.credit, style]} {...props}>
    <Text type="Sys/Caption" color="GREY_50" numberOfLines={1}>
      @{name}
    </Text>
  </Touchable>
);

const styles = createStyle({
  credit: {
    maxWidth: '70%',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
});
