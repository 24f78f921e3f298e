/*
 * Holds a method, an address, an account and a body until `do` passes them to `request`. Instances
 * come only from `init`, and since the fields are readonly, a second `do` sends the same request
 * again.
 */
import { request, type RequestResult } from './request';
import type { Account } from './RequestOptions';

export type ToolMethod = 'get' | 'post' | 'put';

/**
 * Callers with a known method needn't check for undefined; with a plain string they must.
 */
type Result<Method> = Method extends ToolMethod ? RequestResult : RequestResult | undefined;

/** One request that is described first and sent later. */
export class ReqeustTool<Method extends string> {
  static init<Method extends string = 'get'>(
    method: Method | undefined,
    url: string,
    needToken: Account,
    body?: object,
  ) {
    return new ReqeustTool<Method>(method ?? 'get', url, needToken, body);
  }

  private constructor(
    private readonly method: string,
    private readonly url: string,
    private readonly needToken: Account,
    private readonly body?: object,
  ) {}

  /** With any other method nothing is sent, and there is no result. */
  async do(): Promise<Result<Method>> {
    const { method, url, needToken, body } = this;
    let result: RequestResult | undefined;
    if (method === 'get') result = await request.get(url, { needToken });
    if (method === 'post' || method === 'put')
      result = await request[method](url, { needToken, body });
    // The compiler can't link the string tested above with `Method`, hence the cast.
    return result as Result<Method>;
  }
}
