import { ReqeustTool, type ToolMethod } from './ReqeustTool';
import type { Account, RequestResult } from './RequestOptions';

/** The answer when nothing was sent. */
export interface Refusal {
  code: 10000 | 11000;
  data: string;
}

/** Has at most one request under way for each key: a second refresh of the same view sends nothing. */
export class HttpNoRepeatRequest {
  private static shared: HttpNoRepeatRequest | undefined;
  private readonly busy = new Set<string>();

  static share(): HttpNoRepeatRequest {
    return (HttpNoRepeatRequest.shared ??= new HttpNoRepeatRequest());
  }

  static REQUEST = (
    key: string,
    method: ToolMethod | undefined,
    url: string,
    needToken: Account,
  ): Promise<RequestResult | Refusal> =>
    HttpNoRepeatRequest.share().request(key, method, url, needToken);

  async request(
    key: string,
    method: ToolMethod = 'get',
    url: string,
    needToken: Account,
  ): Promise<RequestResult | Refusal> {
    if (!key) return { code: 11000, data: 'Need key' };
    if (this.busy.has(key)) return { code: 10000, data: 'Repeated.' };
    this.busy.add(key);
    try {
      return await ReqeustTool.init(method, url, needToken).do();
    } finally {
      this.busy.delete(key);
    }
  }
}
