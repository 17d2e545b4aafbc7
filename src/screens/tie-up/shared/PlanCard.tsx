/*
 * Shows a plan as a card with its picture at the left and its title, tag and buttons at the right.
 * Pressing the card or the view button runs the same `onPressShow`; the save button exists only
 * when a save handler is given. Saving itself lies with the caller, which reports progress back
 * through `isSaving`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BusyIcon } from '@/components/BusyIcon';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon, DownloadIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { ButtonIcon } from '@/screens/tie-up/shared/ButtonIcon';
import { CARD_SHADOW, PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { Color } from '@/theme/colors';

type Props = {
  title?: string | null;
  /** A line of hashtags. Without it the title has a third line. */
  tag?: string | null;
  thumbnail?: string | number | null;
  /** Of the buttons and the tag. */
  accent: string;
  /** For small text on white, where the accent is too light for it. */
  ink?: string;
  /**
   * Replaces the translated default on the filled button.
   */
  viewLabel?: string;
  /** Stands at the right of the buttons. */
  ornament?: ReactNode;
  dim?: number;
  onPressShow: () => void;
  /**
   * Besides adding the save button, it holds the title to two lines, even where there is no tag.
   */
  onPressSave?: () => void;
  /**
   * Only swaps the download icon for `BusyIcon`. The button still takes presses, so the caller
   * decides what a second one does; `SavablePlans` runs one copy at a time.
   */
  isSaving?: boolean;
};

/**
 * `ink` falls back to `accent` only when it is undefined. It colours the tag and the outlined save
 * button, while the filled view button keeps `accent` as its background.
 */
export const PlanCard = ({ title, tag, thumbnail, accent, ink = accent, viewLabel, ornament, dim, ...on }: Props) => (
  <Touchable testID="plan-card" role="none" dim={dim} style={styles.card} onPress={on.onPressShow}>
    <Picture decorative source={thumbnail} style={styles.thumbnail} />
    {ornament && <View style={styles.ornament}>{ornament}</View>}
    <View style={styles.body}>
      <Text type="Sys/Headline1" color="GREY_900" numberOfLines={tag || on.onPressSave ? 2 : 3}>
        {title}
      </Text>
      {!!tag && (
        <Text type="Sys/Caption" style={{ color: ink }}>
          {tag}
        </Text>
      )}
      <RowColumn style={styles.buttons}>
        {on.onPressSave && (
          <ButtonIcon
            outlined
            label={Translator.t('general.btn.save')}
            Icon={on.isSaving ? BusyIcon : DownloadIcon}
            color={ink}
            onPress={on.onPressSave}
          />
        )}
        <ButtonIcon
          label={viewLabel ?? Translator.t('campaign.velora.viewPlan')}
          Icon={ArrowRightIcon}
          color={accent}
          onPress={on.onPressShow}
        />
      </RowColumn>
    </View>
  </Touchable>
);

/**
 * The thumbnail has no height of its own: the row stretches it to the card, at least 141. It
 * rounds its left corners itself because the card doesn't clip its children. The ornament is out
 * of the flow, so the buttons wrap without regard to it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 141, borderRadius: 12, backgroundColor: Color.GREY_50, ...CARD_SHADOW },
  thumbnail: { width: 100, borderTopLeftRadius: 12, borderBottomLeftRadius: 12, ...PLACEHOLDER },
  body: { flex: 1, justifyContent: 'center', gap: 6, padding: 12 },
  buttons: { flexWrap: 'wrap', gap: 8, marginTop: 4 },
  ornament: { position: 'absolute', right: 12, bottom: 8 },
});
