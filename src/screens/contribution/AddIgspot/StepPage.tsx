import type { ReactNode } from 'react';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import type { useStep } from '@/screens/contribution/AddIgspot/useStep';
import { StepTitle } from '@/screens/contribution/StepTitle';
import { createStyle } from '@/theme/theme';

type Props = {
  step: ReturnType<typeof useStep>;
  /** Offered while a spot is being made. */
  onPressSkip?: () => void;
  children: ReactNode;
};

export const StepPage = ({ step, onPressSkip, children }: Props) => (
  <Page
    scroll
    header={<BasicHeader title={step.headerTitle} />}
    overlay={<LoadingOverlay visible={step.loading} />}
    style={styles.body}
  >
    <StepTitle title={step.title} onPressSkip={step.isNew ? onPressSkip : undefined} />
    {children}
  </Page>
);

const styles = createStyle({ body: { gap: 20, padding: 16, paddingBottom: 32 } });
