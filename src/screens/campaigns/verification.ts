import type { PickedDocument } from '@/components/documents/ChooseUploadTypeSheet';
import { apiErrors, type HttpError, isResponseError } from '@/core/api/apiErrors';
import { showErrorToast } from '@/core/api/refuse';
import type { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import type { CampaignStore } from './CampaignStore';
import type { CampaignTask } from './records';

/** A link to a post or a review, or a screenshot. */
export type Proof = string | PickedDocument;

function refuse(refusal: HttpError): false {
  const { value } = apiErrors(refusal);
  if (!value) return httpError(refusal);
  showErrorToast(value);
  return false;
}

/** Sends the proof of one task. The tasks and the campaign then tell what has become of it. */
export function createVerification(
  { api, fetch }: CampaignStore,
  tasks: Load<{ tasks: CampaignTask[] }>,
  taskType: string,
) {
  const refresh = () => Promise.all([tasks.load(), fetch()]);
  return new Operation<unknown, [proof: Proof]>({
    async send(headers, proof) {
      if (typeof proof === 'string') return api.verify({ taskType, value: proof }, headers);
      const stored = await whileSignedIn(api.upload({ name: proof.name, uri: proof.id }));
      if (!stored || isResponseError(stored)) return stored;
      return api.verify({ taskType, value: stored.data.fileName }, headers);
    },
    refresh,
    isDone() {
      const task = tasks.data?.tasks.find((each) => each.taskType === taskType);
      return task?.status === 'STATUS_CHECK' || task?.status === 'STATUS_ACCEPTED';
    },
    refuse,
  });
}
