import { Fragment, useState } from 'react';
import { MainContent } from '@/app/MainContent';
import { UpdateAlertModal } from '@/app/UpdateAlertModal';
import type { useAppLifeCycleChangeStart } from '@/app/useAppLifeCycleChangeStart';
import { useTexts } from '@/app/useTexts';
import { useTranslation } from '@/app/useTranslation';
import { AppCover } from '@/platform/AppCover';
import { Maintenance } from '@/screens/auth/Maintenance';
import { Offline } from '@/screens/auth/Offline';
import { useAppSelector } from '@/store/hooks';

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

type GateProps = Pick<Props, 'initialized' | 'isOnline' | 'isMaintenance' | 'retryConnection'>;

const Behind = ({ initialized, isOnline, isMaintenance, retryConnection }: GateProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const isUserMissing = useAppSelector(({ appParam, user }) => !!appParam.userStateOwner && !user.initialized);
  if (!initialized) return null;

  const closed = !isOnline ? <Offline retryConnection={retryConnection} /> : isMaintenance && <Maintenance />;
  if (!closed && !isOpen) setIsOpen(true);
  // A signed-in user whose record hasn't arrived has nothing to keep there, and starts anew after the outage.
  if (closed && (!isOpen || isUserMissing)) return closed;
  // Photo pickers and permission dialogs leave the app too: whoever returns from one must find their form again.
  return (
    <>
      <MainContent isCovered={!!closed} />
      {closed && <AppCover>{closed}</AppCover>}
    </>
  );
};
