/*
 * Draws the pressable cards that the sections fill with spots and playlists. PlaylistPanel and
 * PickupPanel choose the picture, texts, pill and press handler, and leave the drawing to Panel;
 * SpotCard has a layout of its own but shares the useStyles hook. A press passes the record's id
 * and an event to useLogThenOpen, for spots by way of useOpenSpot, which other modules can call
 * for their own links.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import type { TieUpPlaylistRef, TieUpSpotRef } from '@/api/operations/partnerPages';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import type { EventParams } from '@/platform/analytics';
import { Serif } from '@/screens/campaign/VantrelJorve/typography';
import { PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** What the page's document fills in. While a record is missing its card is blank, and a press on it does nothing. */

type Logged = { event: string; params?: EventParams };

/**
 * Adds just a default for params to open.spot; the id may be undefined, so callers can pass a
 * record's id without checking it first.
 */
export function useOpenSpot() {
  const open = useLogThenOpen();
  return (id: number | undefined, event: string, params: EventParams = {}) => open.spot(id, event, params);
}

type PlaylistProps = Logged & { playlist?: TieUpPlaylistRef; title?: string; side: number; resolution?: number };

/**
 * A given title is shown even while the playlist is missing. Without one the playlist's name is
 * used, and a missing or empty name becomes a space, which keeps the line's height.
 */
export const PlaylistPanel = ({ playlist, title, side, resolution = 400, event, params = {} }: PlaylistProps) => {
  const open = useLogThenOpen();
  return (
    <Panel
      image={resizeImagePath(playlist?.image, resolution)}
      size={[side, side]}
      pill="まとめマップを見る"
      onPress={() => open.playlist(playlist?.id, event, params)}
    >
      <Serif type="Headline1">{title ?? (playlist?.name || ' ')}</Serif>
    </Panel>
  );
};

type PickupProps = Logged & Pick<PanelProps, 'image' | 'size'> & { spot?: TieUpSpotRef; text: string };

/**
 * `...picture` carries image and size on to Panel unchanged, so the caller resizes the image
 * itself, unlike with PlaylistPanel.
 */
export const PickupPanel = ({ spot, text, event, ...picture }: PickupProps) => {
  const openSpot = useOpenSpot();
  return (
    <Panel {...picture} pill="スポット詳細" onPress={() => openSpot(spot?.id, event)}>
      <Serif type="Caption-Emphasis" color="GOLD_50">
        Pickup
      </Serif>
      <Serif type="Headline1">{spot?.name || ' '}</Serif>
      <Serif>{text}</Serif>
    </Panel>
  );
};

type PanelProps = PropsWithChildren<{
  image?: string | null;
  /** Of the picture, which grows with a longer text. */
  size: [width: number, height: number];
  pill: string;
  onPress: () => void;
}>;

/**
 * The second size is a minimum: a row stretches its children by default, so a text column taller
 * than that pulls the picture up to its height. With a size of [158, 190] and texts 220 high, the
 * picture becomes 158 by 220.
 */
const Panel = ({ image, size: [width, minHeight], pill, onPress, children }: PanelProps) => {
  const styles = useStyles();
  return (
    <Touchable testID="district-card" style={styles.panel} onPress={onPress}>
      <Picture decorative source={image} style={{ width, minHeight, ...PLACEHOLDER }} />
      <View style={styles.texts}>
        {children}
        <View style={styles.pill}>
          <Serif color="GOLD_100">{pill}</Serif>
        </View>
      </View>
    </Touchable>
  );
};

type SpotCardProps = PropsWithChildren<Logged & { spot?: TieUpSpotRef; resolution: number; footHeight: number }>;

/** Half a row wide: a spot's picture above a white foot. */
export const SpotCard = ({ spot, resolution, footHeight, event, params, children }: SpotCardProps) => {
  const styles = useStyles();
  const openSpot = useOpenSpot();
  return (
    <Touchable testID="district-card" style={styles.card} onPress={() => openSpot(spot?.id, event, params)}>
      <Picture decorative source={resizeImagePath(spot?.image, resolution)} style={styles.cardPicture} />
      <View style={[styles.foot, { minHeight: footHeight }]}>
        <View style={styles.footTexts}>{children}</View>
        <ArrowRightIcon style={styles.arrow} />
      </View>
    </Touchable>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  // Two cards fill a row exactly: the 48 below is the band's padding of 16 on either side plus
  // CardRow's default gap of 16, so at 390 each card is 171 wide. With another gap, padding or
  // number of cards the row no longer comes out even.
  const { width } = useAppSize();
  const paper = { borderWidth: 1, borderColor: color.GREY_300, backgroundColor: color.GREY_50 };
  // The pill's radius of 14 is half its least height of 28, which gives it round ends.
  return createStyle({
    panel: { flexDirection: 'row', ...paper },
    texts: { flex: 1, justifyContent: 'center', gap: 6, padding: 12 },
    pill: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 28,
      marginTop: 6,
      borderWidth: 1,
      borderRadius: 14,
      borderColor: color.GOLD_100,
    },
    card: { width: (width - 48) / 2, ...paper },
    cardPicture: { width: '100%', height: 110, ...PLACEHOLDER },
    foot: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, paddingLeft: 8, paddingRight: 2 },
    footTexts: { flex: 1, gap: 3 },
    arrow: { width: 16, color: color.GREY_700 },
  });
};
