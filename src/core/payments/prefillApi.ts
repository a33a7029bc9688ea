import { mayRepeat } from '../api/httpClient';
import { httpV1 } from '../api/httpV1';
import { request } from '../api/request';

/** Forgets a saved data set. */
export const deletePrefilledData = (instanceID: string) =>
  request(httpV1.delete(`/ps-forms/v1/prefill/${encodeURIComponent(instanceID)}`, mayRepeat));
