import { logScreenView } from '@/platform/analytics';
import { addBreadcrumb } from '@/platform/crashReports';

/** Records that a screen came into view, so that a crash report shows the way to it. */
export function screenViewEvent(screen: string, message: string) {
  addBreadcrumb({ type: 'navigation', category: 'Navigation', level: 'info', message });
  logScreenView(screen);
}
