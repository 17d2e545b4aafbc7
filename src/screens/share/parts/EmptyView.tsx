import type { ComponentType } from 'react';
import { BorderButton } from '@/components/buttons/BorderButton';
import type { IconProps } from '@/components/icons';
import { EmptyWithIcon } from '@/components/lists/emptyViews';
import type { MessageKey } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

type Props = {
  Icon: ComponentType<IconProps>;
  title: MessageKey;
  text?: MessageKey;
  button?: { text: string; onClick: () => void };
};

/** What a list of people says when it holds nobody. */
export const EmptyView = ({ button, ...words }: Props) => (
  <EmptyWithIcon {...words} style={styles.view}>
    {button && <BorderButton type="info" bold containerStyle={styles.button} {...button} />}
  </EmptyWithIcon>
);

const styles = createStyle({
  // With the space above a list's first card, 100 below the top.
  view: { paddingTop: 84 },
  button: { marginTop: 16, paddingHorizontal: 24, borderRadius: 20 },
});
