import { StyleSheet } from 'react-native';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/Spinner';
import { DirectMessageHeader } from '@/screens/message/Room/DirectMessageHeader';
import { DirectMessageRoom } from '@/screens/message/Room/DirectMessageRoom';
import { useRoom, type Partner } from '@/screens/message/Room/useRoom';
import { useSendPhotos } from '@/screens/message/Room/useSendPhotos';
import { useAppSelector } from '@/store/hooks';

/** The conversation of the signed-in user with one partner. */
export const DirectMessageScreen = () => {
  const { members } = useAppRoute<'direct-message/room'>().params;
  const ownId = useAppSelector(({ user }) => String(user.user.id));
  const [id = 0, member] = Object.entries(members).find(([key]) => key !== ownId) ?? [];
  // An open chat is returned to with other members: nothing of it may stay then.
  return <Conversation key={id} id={Number(id)} authId={member?.authId ?? ''} />;
};

const Conversation = (partner: Partner) => {
  const roomId = useRoom(partner);
  const { uploading, sendPhotos } = useSendPhotos(partner.id);
  return (
    <Page
      avoidKeyboard
      header={<DirectMessageHeader partnerId={partner.id} />}
      overlay={<LoadingOverlay visible={uploading} />}
    >
      {roomId === undefined && <Spinner style={StyleSheet.absoluteFill} />}
      {!!roomId && <DirectMessageRoom roomId={roomId} partner={partner} onChoosePhotos={() => sendPhotos(roomId)} />}
    </Page>
  );
};
