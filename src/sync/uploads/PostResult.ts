/** How an upload ended. */
export interface PostResult {
  code: PostCode;
  /** In words; the service's answer when it is another than expected; or what interrupted the upload. */
  mess: unknown;
}

export enum PostCode {
  FAILURE = 0,
  SUCCESS = 1,
  /** The service held later samples. Their date is known now, and what comes after it can go out. */
  CONFLICT = 2,
}
