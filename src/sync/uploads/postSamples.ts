import { request, type RequestResult } from '@/app/net/request';
import { latestDateIn } from './latestDates';
import { PostCode, type PostResult } from './PostResult';

interface Upload<Part> {
  owner: string;
  /** Null without an account or a type. */
  path: string | null;
  latestPath: string | null;
  /** What is taken or refused as a whole, oldest first. */
  parts: readonly Part[];
  bodyOf: (parts: readonly Part[]) => { unit?: string; data: readonly object[] };
  /** Told how far the service has the samples now. */
  latestIs: (date: Date) => void;
  /** Told which part the service will never take. */
  refused: (part: Part) => void;
  answered?: (answer: RequestResult, parts: readonly Part[]) => void;
}

const failure = (mess: unknown): PostResult => ({ code: PostCode.FAILURE, mess });
const REFUSED = failure('422 error.');

/** So many requests may go into finding what the service refuses. The next upload goes on. */
const MOST_REQUESTS = 60;

async function post<Part>(upload: Upload<Part>, parts: readonly Part[]): Promise<PostResult> {
  const { owner, path, latestPath, bodyOf, latestIs, answered } = upload;
  if (!path || !latestPath || parts.length === 0)
    return failure('appId or act_key or data could not be nil.');
  const answer = await request.post(path, { body: bodyOf(parts), needToken: owner });
  answered?.(answer, parts);
  if (answer.code === 422) return REFUSED;
  const isConflict = answer.code === 409;
  const known = isConflict ? await request.get(latestPath, { needToken: owner }) : answer;
  const latest = known.code === 200 ? latestDateIn(known.body) : undefined;
  if (!latest) return failure(isConflict ? 'Unknow error.' : answer);
  latestIs(latest);
  return isConflict
    ? { code: PostCode.CONFLICT, mess: 'Conflict error.' }
    : { code: PostCode.SUCCESS, mess: 'success' };
}

/**
 * Sends samples and does what the answer asks for. The service refuses many for one: they are sent in halves until that
 * one is alone. It never fails.
 */
export async function postSamples<Part>(upload: Upload<Part>): Promise<PostResult> {
  let requests = 0;
  async function send(parts: readonly Part[]): Promise<PostResult> {
    requests += 1;
    const result = await post(upload, parts);
    if (result !== REFUSED) return result;
    const [first, ...others] = parts;
    if (first && others.length === 0) upload.refused(first);
    else {
      const middle = Math.ceil(parts.length / 2);
      for (const half of [parts.slice(0, middle), parts.slice(middle)]) {
        if (requests >= MOST_REQUESTS) return failure('The service refuses too much.');
        const ended = await send(half);
        if (ended !== REFUSED && ended.code !== PostCode.SUCCESS) return ended;
      }
    }
    return REFUSED;
  }
  return send(upload.parts).catch(failure);
}
