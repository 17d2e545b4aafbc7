/*
 * Explains, in English, the conflicts that arise when several members edit one itinerary. The
 * cases are a changed date format, a schedule deleted meanwhile, a recent edit by someone else,
 * and an update made during editing. Each text says what happened and, where there is a choice,
 * labels the ways to go on.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Under confirmChangeDateManageType, the key names the new format, while the placeholder carries
 * the value in the old one: toDays quotes %{date} and toDate quotes %{day_count}. A day_count of 2
 * therefore reads "Day2", with no space. In confirmEdittingAlert, %{time} and %{name} identify the
 * previous editor. That alert comes before editing, whereas confirmHasUpdate and
 * confirmDeleteAlert speak of changes made while the user was already editing.
 */
export const schedule: Messages['schedule'] = {
  confirmChangeDateManageType: {
    toDays: {
      description:
        'The date setting of this itinerary has been changed by other members.\n\nBefore the change: "What month, what day" calendar format\nAfter the change: "Day X" day count format\n\nTherefore, we have reverted the "%{date}" part of this schedule to its previous state.\n\nPlease double-check the "date" section and save this schedule again.',
    },
    toDate: {
      description:
        'The date setting of this itinerary has been changed by other members.\n\nBefore the change: "Day X" day count format\nAfter the change: "What month, what day" calendar format\n\nTherefore, we have reverted the "Day%{day_count}" part of this schedule to its previous state.\n\nPlease double-check the "date" section and save this schedule again.',
    },
  },
  confirmDeleteAlert: {
    title: 'This schedule has been deleted by another member',
    description:
      'While you were editing, this schedule was deleted by another member.\n\nWill you discard the content you were editing, or add it as a new schedule?',
    addAsAnewSchedule: 'Add as a new schedule',
  },
  confirmEdittingAlert: {
    title: 'Other members may be editing',
    description:
      'Another member edited this schedule just before. There may be conflicting updates depending on the timing. \n\n[Previous Editor] %{time} %{name}',
    nextStep: 'Proceed with editing',
    cancel: 'Cancel for now',
  },
  confirmHasUpdate: {
    discard: 'Discard your edits',
    title: 'There have been updates by other members',
    description:
      'While you were editing, this schedule was updated by other members.\nDo you want to overwrite it with the content you edited?',
    overwrite: 'Overwrite with your content',
  },
};
