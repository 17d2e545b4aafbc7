import { View } from 'react-native';
import { BusyIcon } from '@/components/BusyIcon';
import { AddUserIcon, DuplicateIcon, MapLineIcon, PencilIcon, ShareAppIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { Pill } from '@/screens/plan/Pill';
import type { PlanRecord } from '@/store/plan/records';
import { createStyle } from '@/theme/theme';

type Props = { plan: PlanRecord; isCopying: boolean; isJoining: boolean } & Record<
  'onPressShare' | 'onPressMap' | 'onPressEdit' | 'onPressSave' | 'onPressJoin',
  () => void
>;

/** The filled button is the visitor's way to a plan that they can edit: joining where that is open, else a copy. */
export const PlanButtons = ({ plan: { isMember, accessLv }, isCopying, isJoining, ...on }: Props) => {
  const mayJoin = !isMember && accessLv === 'everyone';
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <Pill Icon={ShareAppIcon} text={Translator.t('general.btn.share')} onPress={on.onPressShare} />
      <Pill Icon={MapLineIcon} text={Translator.t('general.term.map')} onPress={on.onPressMap} />
      {!mayJoin && (
        <Pill
          Icon={PencilIcon}
          text={Translator.t('general.btn.edit')}
          look={isMember ? 'outlined' : 'greyed'}
          onPress={on.onPressEdit}
        />
      )}
      {!isMember && (
        <Pill
          Icon={isCopying ? BusyIcon : DuplicateIcon}
          text={Translator.t('general.btn.duplicate')}
          look={mayJoin ? 'outlined' : 'filled'}
          onPress={on.onPressSave}
        />
      )}
      {mayJoin && (
        <Pill
          Icon={isJoining ? BusyIcon : AddUserIcon}
          text={Translator.t('general.btn.join')}
          look="filled"
          onPress={on.onPressJoin}
        />
      )}
    </View>
  );
};

const styles = createStyle({ row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 } });
