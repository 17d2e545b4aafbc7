import { useEffect, useState } from 'react';
import { Header } from '@/components/headers/Header';
import { usePaging } from '@/components/lists/usePaging';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { UserCard, type Answer } from '@/screens/share/FollowRequestList/UserCard';
import { UserCards } from '@/screens/share/parts/UserCards';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FollowRequest } from '@/store/share/records';
import { requests } from '@/store/share/slice';
import { approveRequest, denyRequest, fetchRequests } from '@/store/share/thunks';
import { createStyle, useTheme } from '@/theme/theme';

export const FollowRequestList = () => {
  const styles = useStyles();
  const { ids, paging, answers, onAnswer } = useInjection();
  return (
    <Page header={<Header title={Translator.t('share.followRequest.allowOthersFollowed')} />} style={styles.list}>
      <UserCards
        table="followRequests"
        ids={ids}
        paging={paging}
        placeholder={null}
        renderCard={(item) => <UserCard item={item} answer={answers[item.requestId]} onAnswer={onAnswer} />}
      />
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ share }) => share.requests);
  // By request. Not in the cards: the list drops those that are scrolled away.
  const [answers, setAnswers] = useState<Record<number, Answer | undefined>>({});

  const paging = usePaging({
    list,
    async load(page) {
      const loaded = await dispatch(fetchRequests(page));
      if (loaded && page === 1) setAnswers({});
      return loaded;
    },
  });

  // The answers go with the screen, so the next opening must not offer the answered requests again.
  useEffect(() => () => void dispatch(requests.actions.clearRecords()), [dispatch]);

  async function onAnswer({ requestId, isFollowing }: FollowRequest, status: Answer['status']) {
    const show = (answer?: Answer) => setAnswers((others) => ({ ...others, [requestId]: answer }));
    const answer = { status, wasFollowing: isFollowing };
    logEvent(status === 'allow' ? 'approve_follow' : 'deny_follow', { tab: 'request' });
    show(answer);
    const worked = await dispatch((status === 'allow' ? approveRequest : denyRequest)(requestId));
    // Once more if it worked: a refresh in between has listed the request as open.
    show(worked ? answer : undefined);
  }

  return { ids: list.recordIds, paging, answers, onAnswer };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({ list: { backgroundColor: color.GREY_100 } });
};
