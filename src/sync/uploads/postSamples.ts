import { request, type RequestResult } from '@/app/net/request';
import { latestDateIn } from './latestDates';
import { PostCode, type PostResult } from './PostResult';

interface Upload {
  owner: string;
  /** Null without an account or a type. */
  path: string | null;
  latestPath: string | null;
  body: { unit?: string; data: readonly { datetime: string; value: unknown }[] };
  /** Told how far the service has the samples now. */
  latestIs: (date: Date) => void;
  /** Told that the service will never take these. */
  refused: () => void;
  answered?: (answer: RequestResult) => void;
}

const failure = (mess: unknown): PostResult => ({ code: PostCode.FAILURE, mess });

/** Sends samples and does what the answer asks for. It never fails. */
export async function postSamples(upload: Upload): Promise<PostResult> {
  const { owner, path, latestPath, body, latestIs, refused, answered } = upload;
  if (!path || !latestPath || body.data.length === 0)
    return failure('appId or act_key or data could not be nil.');
  try {
    const answer = await request.post(path, { body, needToken: owner });
    answered?.(answer);
    if (answer.code === 422) {
      refused();
      return failure('422 error.');
    }
    const isConflict = answer.code === 409;
    const known = isConflict ? await request.get(latestPath, { needToken: owner }) : answer;
    const latest = known.code === 200 ? latestDateIn(known.body) : undefined;
    if (!latest) return failure(isConflict ? 'Unknow error.' : answer);
    latestIs(latest);
    return isConflict
      ? { code: PostCode.CONFLICT, mess: 'Conflict error.' }
      : { code: PostCode.SUCCESS, mess: 'success' };
  } catch (error) {
    return failure(error);
  }
}
