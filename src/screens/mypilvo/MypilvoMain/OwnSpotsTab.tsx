/*
 * Fits the shared `SavedTab` out for the user's own spots, with a folder strip, an empty view and
 * a floating add button. The `tab` name picks the empty view, goes on to `SavedTab` and tells the
 * parent on which tab the menu was asked for. The menu's state lives with the parent; the code
 * here reports the press and hides the button on request.
 */
import { Touchable } from '@/components/buttons/Touchable';
import { PlusIcon } from '@/components/icons';
import { EmptyWithPicture } from '@/components/lists/emptyViews';
import { Translator } from '@/i18n/Translator';
import { HorizontalFolderList } from '@/screens/mypilvo/MypilvoMain/HorizontalFolderList';
import type { TabProps } from '@/screens/mypilvo/parts/tabs';
import { SavedTab } from '@/screens/mypilvo/SavedTab/SavedTab';
import { useIsEditing } from '@/screens/mypilvo/shared/useSelectionMode';
import type { ListName } from '@/store/ui/mypilvo/ownLists';
import { topScope } from '@/store/ui/mypilvo/selectors';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = TabProps & {
  tab: ListName;
  /**
   * Goes on to `SavedTab` unchanged, with the other props that are not taken out below.
   */
  reloadOn: number;
  /** The menu's close button stands in the add button's place. */
  isVisibleFanModal: boolean;
  onPressOpenFanModal: (tab: ListName) => void;
};

const emptyViews = {
  pilvo: {
    title: 'mypilvo.likeTab.emptyTitle',
    text: 'mypilvo.likeTab.emptyText',
    picture: { source: require('@/assets/images/empty_pilvo.svg'), width: 298, height: 155 },
  },
  visited: {
    title: 'mypilvo.visitedTab.emptyTitle',
    text: 'mypilvo.visitedTab.emptyText',
    picture: { source: require('@/assets/images/empty_visit.svg'), width: 298, height: 151 },
  },
} as const;

/** The top screen's want-to-go or visited tab. */
export const OwnSpotsTab = ({ isVisibleFanModal, onPressOpenFanModal, ...props }: Props) => {
  // While spots are being selected, the add button is not rendered at all, unlike under the open
  // menu, where it is merely see-through.
  const isEditing = useIsEditing(topScope.selection);
  return (
    <SavedTab
      {...props}
      strip={<HorizontalFolderList />}
      empty={<EmptyWithPicture style={{ marginTop: 56 }} {...emptyViews[props.tab]} />}
    >
      {!isEditing && <MypilvoAddButton hidden={isVisibleFanModal} onPress={() => onPressOpenFanModal(props.tab)} />}
    </SavedTab>
  );
};

/**
 * `hidden` touches the opacity alone: the button stays mounted in its place and reappears when the
 * menu closes.
 */
const MypilvoAddButton = ({ hidden, onPress }: { hidden: boolean; onPress: () => void }) => (
  <Touchable label={Translator.t('general.btn.add')} style={[styles.add, hidden && styles.hidden]} onPress={onPress}>
    <PlusIcon style={styles.plus} />
  </Touchable>
);

/**
 * The size of 56 and the distance of 20 from the right match the menu's close button, so a change
 * here needs the same change there.
 */
const styles = createStyle({
  add: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: Color.WHITE,
    boxShadow: '0 2px 8px rgba(0,0,0,.25)',
  },
  hidden: { opacity: 0 },
  plus: { width: 32, color: Color.CORAL_400 },
});
