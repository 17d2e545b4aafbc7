/*
 * Draws a one-line strip of folder chips from the store, with an arrow chip at the end that opens
 * the full folder list. It does not fetch when it appears: it shows what the store holds, and
 * hands a folder's screen a callback that fetches again. While spots are being selected, the strip
 * stays in place but is dimmed and takes no presses.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import type { Folder } from '@/api/operations/myPilvo';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useIsEditing } from '@/screens/mypilvo/shared/useSelectionMode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { topScope } from '@/store/ui/mypilvo/selectors';
import { fetchFolders } from '@/store/ui/mypilvo/thunks';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/** The first three folders, and the way to all. */
export const HorizontalFolderList = () => {
  const { folders, isEditing, onPressFolder, onPressShowMore } = useInjection();
  const styles = useStyles();
  // Without folders the strip takes no room at all, and the arrow goes with it.
  if (folders.length === 0) return null;
  return (
    <View style={[styles.strip, isEditing && styles.disabled]}>
      {folders.map((folder) => (
        <Touchable
          key={folder.id}
          disabled={isEditing}
          style={[styles.chip, styles.folder]}
          onPress={() => onPressFolder(folder)}
        >
          <Text color="GREY_800" numberOfLines={1} style={styles.name}>
            {folder.name}
          </Text>
        </Touchable>
      ))}
      <Touchable
        label={Translator.t('mypilvo.tabsFolder.folderList')}
        disabled={isEditing}
        style={styles.chip}
        onPress={onPressShowMore}
      >
        <ArrowRightIcon style={styles.arrow} />
      </Touchable>
    </View>
  );
};

function useInjection() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const folders = useAppSelector(({ ui }) => ui.mypilvo.basic.folders);
  // `slice` copies, so the stored array stays untouched; with one or two folders it gives just
  // those.
  return {
    folders: folders.slice(0, 3),
    isEditing: useIsEditing(topScope.selection),
    // The folder's screen receives the whole folder, not its ID alone, and a callback by which it
    // can bring these chips up to date.
    onPressFolder(folder: Folder) {
      logEvent('click_folder', { folder_id: folder.id, screen });
      navigation.navigate('app/mypilvo/folders/show', { folder, callback: () => dispatch(fetchFolders()) });
    },
    onPressShowMore() {
      logEvent('click_folder_show_more', { screen });
      navigation.navigate('app/mypilvo/folders', { isEdit: false });
    },
  };
}

/**
 * The folder chips share what the fixed parts leave. Those take 88: 32 of side padding, 32 for the
 * arrow chip and three gaps of 8. At an app width of 390 a folder chip is (390 - 88) / 3, about
 * 100.7 wide. With fewer folders the width stays the same and the row ends early. Whoever changes
 * a gap, the padding or the arrow chip must change 88 too.
 */
const useStyles = () => {
  const { color, radius } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    strip: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 44, paddingHorizontal: 16 },
    disabled: { opacity: 0.4 },
    chip: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: radius.xsmall,
      backgroundColor: color.GREY_100,
    },
    folder: { width: (width - 88) / 3, paddingHorizontal: 6 },
    name: { maxWidth: '100%', fontSize: 12, fontWeight: 'bold' },
    arrow: { width: 16, color: color.GREY_700 },
  });
};
