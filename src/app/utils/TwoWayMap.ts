/** A map that is read both ways. Of keys with the same value, the last one is found. */
export class TwoWayMap<Key extends string, Value extends string | number> {
  private readonly reversed: Map<string, Key>;

  constructor(private readonly map: Readonly<Record<Key, Value>>) {
    const keys = Object.keys(map) as Key[];
    this.reversed = new Map(keys.map((key) => [String(map[key]), key]));
  }

  get(key: string): Value | undefined {
    return Object.hasOwn(this.map, key) ? this.map[key as Key] : undefined;
  }

  revGet(value: string | number): Key | undefined {
    return this.reversed.get(String(value));
  }
}
