/*
 * Shows one notice in full: its heading and date, a picture if there is one, and its message with
 * pressable links. The notice arrives whole in the route's params, so nothing is looked up in the
 * store here. `useInjection` marks it as read and settles the picture's aspect ratio, while
 * `useNoticeLinks` supplies the link patterns and the flag that keeps the loading overlay up while
 * an address is being opened.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { LinkText } from '@/components/LinkText';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { measureAspectRatio } from '@/platform/measureAspectRatio';
import { useNoticeLinks } from '@/screens/settings/Notifications/useNoticeLinks';
import { useAppDispatch } from '@/store/hooks';
import { NoticeAction } from '@/store/notices/NoticeAction';

export const NotificationDetail = () => {
  const { notice, aspectRatio } = useInjection();
  const [links, opening] = useNoticeLinks();
  return (
    <Page
      scroll
      header={<Header underline title={notice.title} numberOflines={1} />}
      overlay={<LoadingOverlay visible={opening} />}
      style={styles.page}
    >
      <View style={styles.lead}>
        <Text type="Sys/Headline1" color="GREY_900">
          {notice.overview}
        </Text>
        <Text color="GREY_700" style={styles.date}>
          {notice.date}
        </Text>
      </View>
      {!!notice.image_url && aspectRatio > 0 && (
        <Picture decorative source={notice.image_url} contentFit="contain" style={{ width: '100%', aspectRatio }} />
      )}
      <LinkText patterns={links} color="GREY_900" linkColor="CORAL_400" style={styles.message}>
        {notice.message ?? ''}
      </LinkText>
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { notice } = useAppRoute<'app/settings/notifications/detail'>().params;
  const { id, checked, image_url, aspect_ratio } = notice;
  const [measured, setMeasured] = useState(0);

  // `checked` is the value in the route's params, so a notice that was already read when it was
  // opened causes no request.
  useEffect(() => {
    if (!checked) new NoticeAction(dispatch).readNotice(id);
  }, [dispatch, id, checked]);

  // Only a picture that comes without a ratio is measured. Until the promise resolves `measured`
  // stays 0, and the picture is left out of the page.
  useEffect(() => {
    if (image_url && !aspect_ratio) measureAspectRatio(image_url).then(setMeasured);
  }, [image_url, aspect_ratio]);

  // `||` makes a ratio of 0 count as unknown, just like null: 1.5 is used as it is, while 0 gives
  // way to the measured value.
  return { notice, aspectRatio: aspect_ratio || measured };
};

const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: 16, paddingTop: 23, paddingBottom: 50 },
  lead: { gap: 8 },
  date: { fontSize: 12 },
  message: { fontSize: 14, lineHeight: 22 },
});
