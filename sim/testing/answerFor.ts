import type { Operations } from '../phone/Phone';
import { thePhone } from './phone';

/** Lets a test answer operations of a native module itself: late, with a failure, or never. */
export function answerFor(module: string, operations: Operations): void {
  const { port } = thePhone();
  const others = port.call;
  port.call = async (name, operation, args) => {
    const run = name === module ? operations[operation] : undefined;
    if (!run) return others(name, operation, args);
    return JSON.stringify(await run(...(JSON.parse(args) as never[]))) ?? 'null';
  };
}
