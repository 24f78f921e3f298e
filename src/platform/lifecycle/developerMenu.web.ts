/*
 * The entry's title serves as the event's name, so the page must send exactly that title.
 */
import { listen } from '../page';

export const onDeveloperMenu = (title: string, listener: () => void): (() => void) =>
  listen('DeveloperMenu', title, listener);
