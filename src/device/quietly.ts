/** Work whose failure changes nothing and is told to nobody; the log of device calls has it. */
export const quietly =
  <Args extends unknown[]>(work: (...args: Args) => Promise<unknown>) =>
  async (...args: Args): Promise<void> => {
    try {
      await work(...args);
    } catch {
      // The pages go on showing what the watch last told or took.
    }
  };
