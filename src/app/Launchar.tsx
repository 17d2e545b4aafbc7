import { Fragment, useState } from 'react';
import { MainContent } from '@/app/MainContent';
import { UpdateAlertModal } from '@/app/UpdateAlertModal';
import type { useAppLifeCycleChangeStart } from '@/app/useAppLifeCycleChangeStart';
import { useTexts } from '@/app/useTexts';
import { useTranslation } from '@/app/useTranslation';
import { AppCover } from '@/platform/AppCover';
import { Maintenance } from '@/screens/auth/Maintenance';
import { Offline } from '@/screens/auth/Offline';

type Props = ReturnType<typeof useAppLifeCycleChangeStart>;

/** The gate between the splash screen and the app. */
export const Launchar = ({ isShowNewVersion, isForceUpdate, onPressCloseNewVersion, ...gate }: Props) => {
  useTranslation();
  const texts = useTexts();
  if (!texts) return null;
  return (
    // Mounted anew when the user's own come late: the compiler keeps the texts that have been drawn.
    <Fragment key={texts}>
      <Behind {...gate} />
      <UpdateAlertModal visible={isShowNewVersion} force={isForceUpdate} onClose={onPressCloseNewVersion} />
    </Fragment>
  );
};

type GateProps = Pick<Props, 'initialized' | 'isOnline' | 'isMaintenance' | 'isWell' | 'retryConnection'>;

const Behind = ({ initialized, isOnline, isMaintenance, isWell, retryConnection }: GateProps) => {
  const [isOpen, setIsOpen] = useState(false);
  if (!initialized) return null;

  const closed = !isOnline ? <Offline retryConnection={retryConnection} /> : isMaintenance && <Maintenance />;
  // Until the service has answered nothing is there to be kept, and what has failed meanwhile is to be loaded anew.
  if (!closed && isWell && !isOpen) setIsOpen(true);
  if (closed && !isOpen) return closed;
  // Photo pickers and permission dialogs leave the app too: whoever returns from one must find their form again.
  return (
    <>
      <MainContent isCovered={!!closed} />
      {closed && <AppCover>{closed}</AppCover>}
    </>
  );
};
