import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/components/page/Page';
import { Color } from '@/theme/colors';

type Props = Pick<ComponentProps<typeof Page>, 'header' | 'overlay' | 'style' | 'safe' | 'children'>;

/** A white header over a grey body that scrolls. */
export const SettingsPage = ({ style, ...page }: Props) => (
  <Page {...page} scroll={{ style: styles.ground, showsVerticalScrollIndicator: false }} style={[styles.body, style]} />
);

const styles = StyleSheet.create({
  ground: { backgroundColor: Color.GREY_100 },
  body: { gap: 24, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 40 },
});
