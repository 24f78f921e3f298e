/** Loses any race after five seconds. */
export const timeOutPromise = (): Promise<never> =>
  new Promise((_, reject) => {
    setTimeout(() => reject(new Error('The original function is timeout')), 5000);
  });
