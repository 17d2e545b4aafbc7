/*
 * Draws a column of link buttons for a spot: an Instagram search, Google Maps, and two guides that
 * appear only for spots they concern. The hook at the bottom reads the spot from the store,
 * derives from it which buttons apply and supplies their handlers. Each handler logs its event
 * first and then opens an address or navigates inside the app. All buttons share one layout, with
 * room at the right for pictures or a rating.
 */
import { useRoute } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FilmIcon, GoogleMapIcon, InstagramIcon, RouteIcon, StarIcon, type IconProps } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { useAppSelector } from '@/store/hooks';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle, useTheme } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';
import { googleMapsUrl } from '@/utils/urls';

/** The island whose bus pass has a guide of its own. */
const VELORA_AREA_ID = 470;

/**
 * The order matters: a spot's price level, counted from 1, picks its label by position.
 */
const priceLevels = ['spot.main.priceLv1', 'spot.main.priceLv2', 'spot.main.priceLv3', 'spot.main.priceLv4'] as const;

/** Where else to look: pictures, the way, and the guides of partners for their own spots. */
export const NavButtons = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { color } = useTheme();
  // What isn't named here stays together as the press handlers.
  const { spot, isInstagramEnabled, isVeloraEnabled, isFrulan, ...on } = useInjection();
  // Must stay below the hooks above, which React has to meet in the same order on each render.
  if (!spot) return null;
  // Level 1 reads index 0 and level 4 reads index 3. Any other number, such as 0 or 5, falls
  // outside the list and gives undefined, and the label is then left out.
  const priceLevel = priceLevels[spot.priceLv - 1];
  // The Google Maps button is the one without a condition, so the column isn't empty once there is
  // a spot. Its rating is written with one decimal, 4 as "4.0", while a missing one shows as "--";
  // a rating of 0 isn't missing and shows as "0.0".
  return (
    <View style={[styles.container, style]}>
      {isInstagramEnabled && (
        <NavButton
          Icon={InstagramIcon}
          iconColor={color.CORAL_500}
          title={spot.name}
          text={Translator.t('spot.main.showSearchResultsOnInstagram')}
          onPress={on.onPressInstagram}
        >
          <Picture
            decorative
            source={require('@/assets/images/ig_dummy_image/hot_coffee.png')}
            style={styles.dummyImage}
          />
          <Picture
            decorative
            source={require('@/assets/images/ig_dummy_image/ice_coffee.png')}
            style={styles.dummyImage}
          />
        </NavButton>
      )}
      <NavButton
        Icon={GoogleMapIcon}
        iconColor={color.BLUE_100}
        title={Translator.t('spot.main.routeAndReview')}
        titleLines={2}
        text={Translator.t('spot.main.openGoogleMaps')}
        onPress={on.onPressGoogleMap}
      >
        <View style={styles.rating}>
          <View style={styles.stars}>
            <Text type="Sys/Caption" color="GREY_700">
              {Translator.t('spot.main.rating')}
            </Text>
            <StarIcon style={styles.star} />
            <Text type="Sys/Caption-Emphasis" color="NAPLES_YELLOW_500">
              {spot.rating?.toFixed(1) ?? '--'}
            </Text>
          </View>
          {priceLevel && (
            <Text type="Sys/Caption" color="GREY_700">
              {Translator.t(priceLevel)}
            </Text>
          )}
        </View>
      </NavButton>
      {isVeloraEnabled && (
        <NavButton
          Icon={RouteIcon}
          iconColor={color.ORIENTAL_BLUE_500}
          title={Translator.t('spot.main.yoqMaasBtnTitle')}
          text={Translator.t('spot.main.yoqMaasBtnText')}
          onPress={on.onPressVelora}
        />
      )}
      {isFrulan && (
        <NavButton
          Icon={FilmIcon}
          iconColor="#EB7A9A"
          title="TVアニメ『Frulan』はこちらから！"
          titleLines={2}
          text="アニメの雰囲気が楽しめるスポット"
          onPress={on.onPressFrulan}
        >
          <Picture decorative source={require('@/assets/images/frulan/spot_detail.png')} style={styles.frulanImage} />
        </NavButton>
      )}
    </View>
  );
};

type NavButtonProps = {
  Icon: ComponentType<IconProps>;
  iconColor: string;
  title: string;
  /**
   * One line if left out, as for a spot's name on the Instagram button; longer text is cut off.
   * Titles that are whole phrases ask for two.
   */
  titleLines?: number;
  text: string;
  onPress: () => void;
  /** Stands on the right. */
  children?: ReactNode;
};

/**
 * The texts take all the width that is left, which pushes the children to the right edge. The
 * icon's colour is set here and not in the shared style, since each button brings its own.
 */
const NavButton = ({ Icon, iconColor, title, titleLines = 1, text, onPress, children }: NavButtonProps) => {
  const styles = useStyles();
  return (
    <Touchable role="link" style={styles.button} onPress={onPress}>
      <Icon style={[styles.icon, { color: iconColor }]} />
      <View style={styles.texts}>
        <Text type="Sys/Headline3" color="GREY_900" numberOfLines={titleLines}>
          {title}
        </Text>
        <Text type="Sys/Caption" color="GREY_700" numberOfLines={2}>
          {text}
        </Text>
      </View>
      {children}
    </Touchable>
  );
};

const useInjection = () => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const { spotId } = useSpotDetail();
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  // The flags are plain booleans, so the view can use them directly as conditions. A spot that is
  // absent or has no area compares undefined with the id and gives false.
  return {
    spot,
    isInstagramEnabled: !!spot?.igHashTag,
    isVeloraEnabled: spot?.area?.id === VELORA_AREA_ID,
    isFrulan: !!spot?.isFrulan,
    // The tag is opened as an address just as the record holds it. The button shows only when
    // there is one, so the optional access matters only to a call made without a spot.
    onPressInstagram() {
      logEvent('click_ig_hash_tag', { screen, spotId });
      openUrl(spot?.igHashTag);
    },
    // Checks for the spot before logging, so that no event is recorded for a map that doesn't
    // open.
    onPressGoogleMap() {
      if (!spot) return;
      logEvent('open_with_googlemap', { spot_id: spotId, screen });
      openUrl(googleMapsUrl(spot));
    },
    // The guide is opened without params, so it isn't told which spot the reader came from; only
    // the log keeps the id.
    onPressVelora() {
      logEvent('click_yoqmaasguide', { screen, spot_id: spotId });
      navigation.navigate('common', { screen: 'yoq-maas-guide' });
    },
    onPressFrulan() {
      logEvent('click_frulan_bddvd', { screen, spot_id: spotId });
      navigation.navigate('common', { screen: 'frulan/bddvd' });
    },
  };
};

/**
 * The minimum height lets a button grow when its title or text takes two lines. The icon's margin
 * of 8 adds to the general gap of 4, which puts the texts 12 away from it.
 */
const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    container: { gap: 16 },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 64,
      paddingHorizontal: 16,
      borderRadius: radius.medium,
      backgroundColor: color.GREY_100,
    },
    icon: { width: 20, height: 20, marginRight: 8 },
    texts: { flex: 1 },
    dummyImage: { width: 32, height: 32, borderRadius: radius.tiny },
    rating: { alignItems: 'flex-end' },
    stars: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    star: { width: 12, height: 12, color: color.NAPLES_YELLOW_500 },
    frulanImage: { width: 58, height: 52 },
  });
};
