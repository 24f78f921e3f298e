import { request, type RequestResult } from './request';

export type ToolMethod = 'get' | 'post' | 'put';

/** One request that is described first and sent later. */
export class ReqeustTool {
  static init(method: ToolMethod = 'get', url: string, needToken: boolean, body?: object) {
    return new ReqeustTool(method, url, needToken, body);
  }

  private constructor(
    private readonly method: ToolMethod,
    private readonly url: string,
    private readonly needToken: boolean,
    private readonly body?: object,
  ) {}

  async do(): Promise<RequestResult> {
    const { method, url, needToken, body } = this;
    return request[method](url, method === 'get' ? { needToken } : { needToken, body });
  }
}
