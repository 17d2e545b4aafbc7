/*
 * Stacks a page's closing logos in one centred column. Partner logos come first, in the order of
 * the array, then the caption with the app's logo, then whatever children the caller adds. Each
 * press handler comes from the caller, so the footer itself knows no addresses.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { PilvoLogo } from '@/components/PilvoLogo';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';

interface PartnerLogo {
  /**
   * Serves as the React key and as the link's spoken label, since the picture is decorative. It
   * must therefore be unique within `logos`.
   */
  name: string;
  /** Drawn in a box of 200 by 48. */
  source: number;
  onPress: () => void;
}

type Props = PropsWithChildren<{
  logos?: PartnerLogo[];
  /** Above the app's logo. */
  caption?: string;
  /**
   * Makes the app's block a link. Without it the same block is drawn plain, with no link role.
   */
  onPressApp?: () => void;
  style?: StyleProp<ViewStyle>;
}>;

/** Who made the page: the partners' logos, each a link, then the app's. The children follow below. */
export const LogoFooter = ({ logos = [], caption, onPressApp, style, children }: Props) => {
  // Built once, because it stands either inside the link or alone. The translated text replaces
  // only a null or undefined caption.
  const app = (
    <View style={styles.app}>
      <Text type="Sys/Caption" color="GREY_900">
        {caption ?? Translator.t('general.text.travelPlanningApp')}
      </Text>
      <PilvoLogo style={styles.logo} />
    </View>
  );
  return (
    <View style={[styles.footer, style]}>
      {logos.map(({ name, source, onPress }) => (
        <Touchable key={name} role="link" label={name} dim={1} onPress={onPress}>
          <Picture decorative source={source} contentFit="contain" style={styles.partner} />
        </Touchable>
      ))}
      {onPressApp ? (
        <Touchable role="link" dim={1} onPress={onPressApp}>
          {app}
        </Touchable>
      ) : (
        app
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 28, paddingHorizontal: 16, paddingVertical: 40, backgroundColor: Color.GREY_50 },
  partner: { width: 200, height: 48 },
  app: { alignItems: 'center', gap: 6 },
  logo: { width: 80, height: 28 },
});
