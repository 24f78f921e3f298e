import { FileLogger } from '@/app/log/FileLogger';
import { maskedBody, maskedUrl } from './masked';
import type { RequestOptions, RequestResult } from './RequestOptions';

type Operation = (url: string, options?: RequestOptions) => Promise<RequestResult>;

let count = 0;

/** The operation with a record of each call and its answer in the request log. Headers are never written. */
export const logFetch =
  (name: string, operation: Operation): Operation =>
  async (url, options) => {
    count += 1;
    const title = `[ ${count} ] [ ${name} ] ${maskedUrl(url)}`;
    if (options) {
      const { params, body } = options;
      FileLogger.log(`${title} [ params ]`, params ? maskedBody(params) : 'no params');
      FileLogger.log(`${title} [ body ]`, body ? maskedBody(body) : 'no body');
    }
    const begun = Date.now();
    const result = await operation(url, options);
    const shown = 'body' in result ? { ...result, body: maskedBody(result.body) } : result;
    FileLogger.log(`${title} [ response cost:${Date.now() - begun}ms ]`, shown);
    return result;
  };
