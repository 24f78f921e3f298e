/** Whether a failure is the phone's (no room, no access) and not the file's, by SQLite's own texts. */
export const isRefusedWrite = (error: unknown): boolean =>
  /disk is full|disk I\/O|readonly|unable to open|locked|out of memory|denied/i.test(String(error));
