import { unfollowMessage } from '@/components/buttons/FollowButton';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';

/** Gives a function that asks before a follow is ended. Two who follow each other are told what else ends. */
export const useConfirmUnfollow = () => {
  const askForAction = useActionSheet();
  return (mutual: boolean, userName: string, onPress: () => void) =>
    askForAction([{ text: Translator.t('share.action.unfollow'), destructive: true, onPress }], {
      title: unfollowMessage(mutual, userName),
    });
};
