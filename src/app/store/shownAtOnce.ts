import { noop } from '@/app/utils/wrappers/noop';
import { credentials } from './credentials';

type Change<Value> = (value: Value) => Value;

/** The reads and changes between two moments at which none is on its way. */
interface Run<Value> {
  session: number;
  /** As it was last told or accepted. */
  accepted: Value;
  changes: Change<Value>[];
  underWay: number;
  last: Promise<unknown>;
}

const isOver = ({ session }: { session: number }) => session !== credentials.session;

/**
 * What a device or a service holds, and people change with a press. A change shows at once, and is taken back when it is
 * refused. Reads and changes go out one after another: none undoes what came since, and each change builds on what was
 * accepted before it.
 */
export function shownAtOnce<Value>(shown: { get: () => Value; set: (value: Value) => void }) {
  let newest: Run<Value> | undefined;

  function current(): Run<Value> {
    if (!newest?.underWay || isOver(newest)) {
      const { session } = credentials;
      newest = {
        session,
        accepted: shown.get(),
        changes: [],
        underWay: 0,
        last: Promise.resolve(),
      };
    }
    return newest;
  }

  function show(run: Run<Value>): void {
    if (!isOver(run)) shown.set(run.changes.reduce((value, change) => change(value), run.accepted));
  }

  function inTurn<Answer>(run: Run<Value>, work: () => Promise<Answer>): Promise<Answer> {
    run.underWay += 1;
    const answer = run.last.then(work).finally(() => (run.underWay -= 1));
    run.last = answer.catch(noop);
    return answer;
  }

  return {
    /** The holder has told how it is. */
    tell(value: Value): void {
      const run = current();
      run.accepted = value;
      show(run);
    },

    /** An answer that is nothing changes nothing. */
    read(ask: () => Promise<Value | undefined>): Promise<Value | undefined> {
      const run = current();
      return inTurn(run, async () => {
        const told = await ask();
        if (told === undefined) return undefined;
        run.accepted = told;
        show(run);
        return told;
      });
    },

    /** `send` answers whether the holder accepts the value, or fails; so does this. */
    change(change: Change<Value>, send: (value: Value) => Promise<unknown>): Promise<boolean> {
      const run = current();
      run.changes.push(change);
      show(run);
      return inTurn(run, async () => {
        try {
          const next = change(run.accepted);
          const isAccepted = !isOver(run) && Boolean(await send(next));
          if (isAccepted) run.accepted = next;
          return isAccepted;
        } finally {
          run.changes.shift();
          show(run);
        }
      });
    },
  };
}
