/** Every flow begins then, whenever it is run: on a quiet afternoon, far from the end of its hour, week and month. */
export const FLOWS_BEGIN = Date.parse('2026-12-16T14:10:00Z');
