import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { DuplicateIcon } from '@/components/icons';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { Pill } from '@/screens/plan/Pill';
import type { FontType } from '@/theme/fonts';
import { createStyle } from '@/theme/theme';

type Props = { visible: boolean; onClose: () => void };

/** For whoever presses "edit" on a plan that isn't theirs. */
export const HowToEditPlanModal = (props: Props) => (
  <Notice {...props}>
    <Line text="plan.common.savePlan.howDoIEdit" type="Sys/Headline1" />
    <Line text="plan.common.savePlan.tapSave" type="Sys/Headline3" />
    <View aria-hidden style={pictures.button}>
      <Pill look="filled" Icon={DuplicateIcon} text={Translator.t('general.btn.duplicate')} />
      <Picture decorative source={require('@/assets/images/pointing-finger.svg')} style={pictures.finger} />
    </View>
    <Picture decorative source={require('@/assets/images/how-to-edit-plan_2.svg')} style={pictures.arrow} />
    <Line text="plan.common.savePlan.saveCopyPlan" type="Sys/Headline3" />
    <Picture decorative source={require('@/assets/images/how-to-edit-plan_3.svg')} style={pictures.copy} />
    <Line text="plan.common.savePlan.letsSave" type="Sys/Body3" />
  </Notice>
);

export const PlanMemberJoinedModal = (props: Props) => (
  <Notice {...props}>
    <Line text="plan.common.joinedMemberTitle" type="Sys/Headline1" />
    <Line text="plan.common.joinedMemberMessage" type="Sys/Body3" />
    <Picture decorative source={require('@/assets/images/plan-add-member.svg')} style={pictures.members} />
  </Notice>
);

const Line = ({ text, type }: { text: MessageKey; type: FontType }) => (
  <Text type={type} color="GREY_900" textAlign="center">
    {Translator.t(text)}
  </Text>
);

const Notice = ({ visible, onClose, children }: Props & { children: ReactNode }) => (
  <Dialog visible={visible} backdropOpacity={0.1} onClose={onClose} share={0.75} style={styles.card}>
    {children}
    <BorderButton type="info" bold text="OK" containerStyle={styles.ok} onClick={onClose} />
  </Dialog>
);

const pictures = createStyle({
  button: { marginBottom: 8, pointerEvents: 'none' },
  finger: { position: 'absolute', right: -16, bottom: -18, width: 30, height: 30 },
  arrow: { width: 19, height: 30 },
  copy: { width: 176, height: 64 },
  members: { width: 176, height: 106 },
});

const styles = createStyle({
  card: { alignItems: 'center', gap: 12, padding: 20, boxShadow: '0 4px 24px rgba(0,0,0,0.2)' },
  ok: { alignSelf: 'stretch', marginTop: 4 },
});
