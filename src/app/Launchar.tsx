import { MainContent } from '@/app/MainContent';
import { UpdateAlertModal } from '@/app/UpdateAlertModal';
import type { useAppLifeCycleChangeStart } from '@/app/useAppLifeCycleChangeStart';
import { useHasTexts } from '@/app/useHasTexts';
import { useTranslation } from '@/app/useTranslation';
import { Maintenance } from '@/screens/auth/Maintenance';
import { Offline } from '@/screens/auth/Offline';

type Props = ReturnType<typeof useAppLifeCycleChangeStart>;

/** The gate between the splash screen and the app. */
export const Launchar = ({ isShowNewVersion, isForceUpdate, onPressCloseNewVersion, ...gate }: Props) => {
  useTranslation();
  if (!useHasTexts()) return null;
  return (
    <>
      <Behind {...gate} />
      <UpdateAlertModal visible={isShowNewVersion} force={isForceUpdate} onClose={onPressCloseNewVersion} />
    </>
  );
};

type GateProps = Pick<Props, 'initialized' | 'isOnline' | 'isMaintenance' | 'retryConnection'>;

const Behind = ({ initialized, isOnline, isMaintenance, retryConnection }: GateProps) => {
  if (!initialized) return null;
  // Without a network the service can't be asked either and counts as under maintenance.
  if (!isOnline) return <Offline retryConnection={retryConnection} />;
  return isMaintenance ? <Maintenance /> : <MainContent />;
};
