import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { request } from '@/core/api/request';
import { upload } from '@/core/api/upload';
import type { CampaignInfo, CampaignTask, TaskProof, TicketIdList } from './records';

/** The calls of one raffle campaign, by the name that its paths begin with. */
export const createCampaignApi = (name: 'newyear2026' | 'anniversary2026') => {
  const base = `/${name}/v1`;
  return {
    fetchInfo: () => request(httpV1.get<CampaignInfo>(`${base}/info`)),

    winnerTicketInfo: (prizeType: string) =>
      request(httpV1.get<TicketIdList>(`${base}/tickets/winning`, { params: { prizeType } })),

    tasks: () => request(httpV1.get<{ tasks: CampaignTask[] }>(`${base}/tasks`)),

    userTickets: () => request(httpV1.get<TicketIdList>(`${base}/tickets/user`)),

    join: (headers?: OrderHeaders) => request(httpV1.post(`${base}/join`, {}, { headers })),

    verify: (proof: TaskProof, headers?: OrderHeaders) =>
      request(httpV1.post(`${base}/task/verify`, proof, { headers })),

    upload: ({ name: fileName, uri }: { name: string; uri: string }) =>
      request(
        upload<{ fileName: string }>(`/${name}-files/v1/task`, {
          name: fileName,
          uri,
          type: 'image/jpeg',
        }),
      ),
  };
};

export type CampaignApi = ReturnType<typeof createCampaignApi>;

export const goldenMayApi = createCampaignApi('anniversary2026');
