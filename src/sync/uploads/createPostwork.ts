import { FileLogger } from '@/app/log/FileLogger';
import type { HardwareInfo } from './createListener';

interface Pass<Rows> {
  /** What is sent; the log's title. */
  name: string;
  /** A live selection: rows that were sent drop out of it. */
  query: (accountId: string) => Rows;
  /** Answers how many rows weren't sent. */
  send: (rows: Rows, accountId: string, info: HardwareInfo) => Promise<number>;
  done: (accountId: string) => void;
}

/**
 * An uploader that runs one pass of an account at a time; a call meanwhile is dropped. A pass ends when only failed rows are
 * left.
 */
export function createPostwork<Rows extends { readonly length: number }>(pass: Pass<Rows>) {
  const { name, query, send, done } = pass;
  const posting = new Set<string>();

  const sendAll = async (rows: Rows, accountId: string, info: HardwareInfo) => {
    let left: number;
    do {
      FileLogger.log(`${name} dbData - 操作 前`, rows.length);
      try {
        left = await send(rows, accountId, info);
      } catch (failure) {
        FileLogger.log(`${name} posting`, `---error ${String(failure)}`);
        left = -1;
      }
      FileLogger.log(`${name} dbData - 操作 后`, rows.length);
    } while (rows.length > 0 && left !== -1 && left !== rows.length);
  };

  return async (accountId: string, info: HardwareInfo): Promise<void> => {
    if (posting.has(accountId)) {
      FileLogger.log(`${name} isPosting`, 'return');
      return;
    }
    posting.add(accountId);
    try {
      const rows = query(accountId);
      FileLogger.log(`${name} dbData`, rows);
      if (rows.length === 0) return;
      await sendAll(rows, accountId, info);
    } finally {
      posting.delete(accountId);
    }
    FileLogger.log(`${name} isPosting`, false);
    done(accountId);
  };
}
