/**
 * Runs the operation up to three times, until it answers something. It never fails: the third failure is itself the
 * answer, and an operation that has nothing to say answers null.
 */
export async function tripleFunction<Answer>(
  operation: () => Promise<Answer>,
): Promise<Answer | Error | null> {
  for (let attempt = 1; ; attempt++) {
    try {
      const answer = await operation();
      if (answer) return answer;
      if (attempt === 3) return null;
    } catch (error) {
      if (attempt === 3) return error instanceof Error ? error : new Error(String(error));
    }
  }
}
