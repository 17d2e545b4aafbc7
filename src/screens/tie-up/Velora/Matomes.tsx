/*
 * Shows the island's playlists from the velora.main record, first as two picture strips by theme
 * and then as one card per district. Two tables drive the drawing: each entry's field finds the
 * data and its name builds the translation keys. All presses end in the local show function, which
 * opens the playlist and reports its id with a name.
 */
import { StyleSheet } from 'react-native';

import { Translator } from '@/i18n/Translator';
import { MatomeCard } from '@/screens/tie-up/shared/MatomeCard';
import { Ornament } from '@/screens/tie-up/shared/Ornament';
import { PictureStrip } from '@/screens/tie-up/shared/PictureStrip';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { colors } from '@/screens/tie-up/shared/islandColors';
import { useAppSelector } from '@/store/hooks';
import { resizeImagePath } from '@/utils/resizeImagePath';

const rows = [
  { name: 'gourmet', field: 'matomeGourmet', emoji: '\u{1F373}' },
  { name: 'activity', field: 'matomeActivity', emoji: '\u{1F3D6}\uFE0F' },
] as const;

/**
 * The name gives three keys, for olvane olvaneKana, olvaneName and olvaneOverview under
 * campaign.velora. The field is a separate literal that has to match the key in the record letter
 * by letter, so it can't be derived from the name.
 */
const districts = [
  {
    name: 'olvane',
    field: 'matomeAreaOlvane',
    color: colors.mist,
    map: require('@/assets/images/tie-up/velora/olvane.svg'),
  },
  {
    name: 'trissel',
    field: 'maotmeAreaTrissel',
    color: colors.sand,
    map: require('@/assets/images/tie-up/velora/trissel.svg'),
  },
  {
    name: 'pembry',
    field: 'maotmeAreaPembry',
    color: '#E7F3E2',
    map: require('@/assets/images/tie-up/velora/pembry.svg'),
  },
] as const;

/** The island's playlists: two rows by theme, then one card for each district. */
export const Matomes = () => {
  const data = useAppSelector(({ velora }) => velora.main);
  const open = useLogThenOpen();
  // The id is passed twice, once to open the playlist and once in the details of the event. The
  // strips send their theme as name, but all districts send 'area', so only playlist_id tells
  // those apart.
  const show = (id: number, name: string) => open.playlist(id, 'velora_matome', { playlist_id: id, name });
  return (
    <>
      {rows.map(({ name, field, emoji }) => (
        <Section key={name} title={`${emoji} ${Translator.t(`campaign.velora.${name}Title`)}`} style={styles.row}>
          <PictureStrip items={data[field]} onPress={(id) => show(id, name)} />
        </Section>
      ))}
      <Section title={`\u{1F4CD}\uFE0F ${Translator.t('campaign.velora.areaTitle')}`} style={styles.row}>
        {districts.map(({ name, field, color, map }) => {
          // A district without a playlist gets no card, while the section's heading stays. The
          // card's texts come from Translator; the record gives just the image and the id.
          const playlist = data[field];
          return (
            playlist && (
              <MatomeCard
                key={name}
                thumbnail={resizeImagePath(playlist.hero_image, 400)}
                lead={Translator.t(`campaign.velora.${name}Kana`)}
                title={Translator.t(`campaign.velora.${name}Name`)}
                description={Translator.t(`campaign.velora.${name}Overview`)}
                backdrop={<Ornament of={{ source: map }} size={124} height={126} />}
                color={color}
                onPress={() => show(playlist.id, 'area')}
              />
            )
          );
        })}
      </Section>
    </>
  );
};

const styles = StyleSheet.create({ row: { paddingVertical: 16 } });
