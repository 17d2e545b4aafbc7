import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { OpenLinkIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { PlanRecord } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';

/** Where the trip's hotels and flights can be booked. */
export const PlanLinks = ({ plan: { id, links } }: { plan: PlanRecord }) => {
  if (links.length === 0) return null;
  const onPressLink = (url: string) => {
    logEvent('click_plan_link', { plan_id: id, url });
    openUrl(url);
  };
  return (
    <View style={styles.section}>
      <Text role="heading" type="Sys/Headline3" color="GREY_900">
        {Translator.t('plan.top.affiliateLinks.bookHotelAndAirlineTicket')}
      </Text>
      <View style={styles.links}>
        {links.map(({ name, url }, index) => (
          <Touchable key={index} role="link" style={styles.link} onPress={() => onPressLink(url)}>
            <Text type="Sys/Caption-Emphasis" color="GREY_800" numberOfLines={1} style={styles.name}>
              {name || ' '}
            </Text>
            <OpenLinkIcon style={styles.icon} />
          </Touchable>
        ))}
      </View>
    </View>
  );
};

const styles = createStyle({
  section: { gap: 12 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  name: { flexShrink: 1 },
  icon: { width: 14, height: 14, color: Color.GREY_700 },
});
