import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';

export const askToRemoveHistory = (onRemove: () => void) =>
  alert('検索履歴を削除しますか？', undefined, [
    { text: Translator.t('general.btn.cancel'), style: 'cancel' },
    { text: '削除', style: 'destructive', onPress: onRemove },
  ]);
