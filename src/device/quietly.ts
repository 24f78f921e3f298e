/** Work whose failure changes nothing and is told to nobody; the log of device calls has it. Answers whether it was done. */
export const quietly =
  <Args extends unknown[]>(work: (...args: Args) => Promise<unknown>) =>
  async (...args: Args): Promise<boolean> => {
    try {
      await work(...args);
      return true;
    } catch {
      // The pages go on showing what the watch last told or took.
      return false;
    }
  };
