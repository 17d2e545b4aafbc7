/*
 * Shows a failure message and a retry button in the middle of a page. Nothing is reloaded here:
 * the button calls `onRetry`, and the caller decides what is tried again.
 */
import type { ReactNode } from 'react';
import { Button } from '@/components/buttons/Button';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { header?: ReactNode; onRetry: () => void };

/** In place of a screen, or of the whole app, that couldn't be loaded or has crashed. */
export const LoadFailedPage = ({ header, onRetry }: Props) => {
  const styles = useStyles();
  return (
    <Page header={header} style={styles.content}>
      <Text type="Sys/Body3" color="GREY_900" textAlign="center">
        {Translator.t('reload.loadFailed')}
      </Text>
      <Button type="primary" text={Translator.t('reload.retry')} onClick={onRetry} />
    </Page>
  );
};

/**
 * A hook and not a constant, because the gap comes from the theme, which is read while rendering.
 */
const useStyles = () => {
  const { spaceSize } = useTheme();
  return createStyle({
    content: { alignItems: 'center', justifyContent: 'center', gap: spaceSize.regular },
  });
};
