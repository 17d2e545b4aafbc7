/*
 * Draws the row that stands for a place: a tile on the left, lines of text in the middle and a
 * small icon at the end. A known place and the invitation to look for one share the same frame,
 * which makes the whole row one button. Nothing here reads the store or navigates; the parent
 * passes the place and decides what a press does.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import {
  ArrowRightIcon,
  LikeLineIcon,
  LocationAndMapIcon,
  MapLineIcon,
  SearchLineIcon,
  TrainIcon,
  type IconProps,
} from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import type { ManualPlace, ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** A spot, an Instagram spot or a station. */
export type KnownPlace = Exclude<ScheduleFormPlace, ManualPlace>;

export const PlaceCard = ({ place, onPress }: { place: KnownPlace; onPress: () => void }) => {
  // Narrows the type once: `closed` and `address` are read through `spot`, so for the other two
  // kinds both come out undefined and their parts aren't drawn.
  const spot = place.type === 'spot' ? place : undefined;
  const isStation = place.type === 'station';
  // The filter drops a missing or empty name, and the `false` that stands in for a station's own
  // `stationName`. With region "A" and station "B" a spot shows "A / B", with no region just "B",
  // and a station shows "A". When nothing is left the text is empty and its line is omitted.
  const region = [place.regionName, !isStation && place.stationName].filter(Boolean).join(' / ');
  // A spot without a picture falls back to the dummy image. An Instagram spot without one gets no
  // source, since `spot` is undefined for it, and keeps the grey background of the tile style.
  const tile = isStation ? (
    <IconTile Icon={TrainIcon} />
  ) : (
    <Picture decorative source={resizeImagePath(place.imageUrl, 100) || (spot && DUMMY_IMAGE)} style={styles.tile} />
  );
  return (
    <Card tile={tile} EndIcon={isStation ? MapLineIcon : ArrowRightIcon} onPress={onPress}>
      <Text type="Sys/Headline3" color="GREY_900" numberOfLines={1}>
        {spot?.closed && (
          <Text type="Sys/Headline3" color="RED">
            {Translator.t('general.term.closedBadge')}
          </Text>
        )}
        {place.name}
      </Text>
      {!!spot?.address && <Detail text={spot.address} />}
      {!!region && <Detail text={region} />}
    </Card>
  );
};

/** Invites to look for a place. */
export const EmptyPlace = ({ onPress }: { onPress: () => void }) => (
  <Card tile={<IconTile Icon={LocationAndMapIcon} />} EndIcon={ArrowRightIcon} onPress={onPress}>
    <Source Icon={LikeLineIcon} text="plan.addSched.addSched.yourWant" />
    <Source Icon={SearchLineIcon} text="plan.addSched.addSched.spotOfGlobal" />
  </Card>
);

type Icon = ComponentType<IconProps>;
type CardProps = { tile: ReactNode; EndIcon: Icon; onPress: () => void; children: ReactNode };

/**
 * The lines take all the width between the tile and the end icon, so a long name is cut there and
 * doesn't push the icon out. `minHeight` keeps a card with a single line as tall as one with a
 * few.
 */
const Card = ({ tile, EndIcon, onPress, children }: CardProps) => (
  <Touchable style={styles.card} onPress={onPress}>
    {tile}
    <View style={styles.lines}>{children}</View>
    <EndIcon style={styles.smallIcon} />
  </Touchable>
);

const IconTile = ({ Icon }: { Icon: Icon }) => (
  <View style={styles.tile}>
    <Icon style={styles.tileIcon} />
  </View>
);

const Detail = ({ text }: { text: string }) => (
  <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
    {text}
  </Text>
);

/**
 * Takes a message key and translates it itself, unlike `Detail`, which gets text ready to show. It
 * has no press of its own: both lines belong to the one button of `EmptyPlace`.
 */
const Source = ({ Icon, text }: { Icon: Icon; text: MessageKey }) => (
  <RowColumn style={styles.source}>
    <Icon style={styles.smallIcon} />
    <Text type="Sys/Body3" color="GREY_800" style={styles.sourceText}>
      {Translator.t(text)}
    </Text>
  </RowColumn>
);

const styles = createStyle({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 96,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 66,
    borderRadius: 8,
    backgroundColor: Color.GREY_100,
  },
  tileIcon: { width: 30, height: 30, color: Color.GREY_600 },
  lines: { flex: 1, gap: 4 },
  smallIcon: { width: 16, height: 16, color: Color.GREY_700 },
  source: { gap: 6 },
  sourceText: { flexShrink: 1 },
});
