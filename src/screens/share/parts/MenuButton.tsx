import { Touchable } from '@/components/buttons/Touchable';
import { DotsVerticalIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import type { ListedUser } from '@/store/share/records';
import { createStyle, useTheme } from '@/theme/theme';

/** The three dots of a card. */
export const MenuButton = ({ user, onPress }: { user: ListedUser; onPress: () => void }) => {
  const styles = useStyles();
  const label = Translator.t('share.label.menuFor', { display_name: user.displayName || user.externalId });
  return (
    <Touchable label={label} style={styles.button} onPress={onPress}>
      <DotsVerticalIcon style={styles.dots} />
    </Touchable>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    // Reaches into the card's padding: a near miss would open the user's page.
    button: { paddingVertical: 12, paddingLeft: 8, paddingRight: 16, marginRight: -16 },
    dots: { color: color.GREY_700 },
  });
};
