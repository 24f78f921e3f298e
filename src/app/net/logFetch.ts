import { FileLogger } from '@/app/log/FileLogger';
import { maskedBody, maskedUrl } from './masked';
import type { RequestOptions, RequestResult } from './RequestOptions';

type Operation = (url: string, options?: RequestOptions) => Promise<RequestResult>;

let count = 0;

/** A value is only made ready while the log is on: answers can be large. */
async function write(title: string, value: () => unknown): Promise<void> {
  if (await FileLogger.getEnable()) FileLogger.log(title, value());
}

/** The operation with a record of each call and its answer in the request log. Headers are never written. */
export const logFetch =
  (name: string, operation: Operation): Operation =>
  async (url, options) => {
    count += 1;
    const title = `[ ${count} ] [ ${name} ] ${maskedUrl(url)}`;
    if (options) {
      const { params, body } = options;
      void write(`${title} [ params ]`, () => (params ? maskedBody(params) : 'no params'));
      void write(`${title} [ body ]`, () => (body ? maskedBody(body) : 'no body'));
    }
    const begun = Date.now();
    const result = await operation(url, options);
    void write(`${title} [ response cost:${Date.now() - begun}ms ]`, () =>
      'body' in result ? { ...result, body: maskedBody(result.body) } : result,
    );
    return result;
  };
