/*
 * Reads the status of an invitation campaign and registers a code for it, which is never resent by
 * itself after a network error.
 */
import { get, post, unrepeatable } from '@/api/operation';

export const invitationOperations = {
  fetchInvitationCampaignStatus: get<(id: number) => unknown>('/api/private/invitation_campaigns/{id}/status', 'id'),
  registerInvitationCampaignCode: unrepeatable(
    post<(id: number, registerInvitationCampaignCodeRequest: object) => unknown>(
      '/api/private/invitation_campaigns/{id}/register_code',
      'id',
      'body:registerInvitationCampaignCodeRequest',
    ),
  ),
};
