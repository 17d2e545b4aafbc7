// The partner provides this page in Japanese and English only.
export { wobe } from '@/i18n/en/wobe';
