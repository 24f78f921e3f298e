import { expect, test, vi } from 'vitest';
import { thePhone } from '../../../sim/testing/phone';
import { FileLogger } from './FileLogger';
import { Logger } from './Logger';
import { logText } from './logText';

const written = (file: string) =>
  new TextDecoder().decode(thePhone().disk.files.get(file)).replace(/\d{4}-[\d-]+T[\d:.]+Z/g, 'T');

test('the titled log is written only while its switch is on', async () => {
  await FileLogger.logToFile('too early');
  await FileLogger.setEnable(true);
  FileLogger.log('x');
  new FileLogger('ble[connect]').log('why', { b: 1 });
  await vi.waitFor(() =>
    expect(written(FileLogger.defaultPath)).toBe(
      '[Log] - [T] -[ no title ] >>> "x"\n[Log] - [T] -[ ble[connect] - why ] >>> {"b":1}\n',
    ),
  );
});

test('the tagged log needs both its tag and the file switched on', async () => {
  const logger = new Logger('Tag');
  Logger.enableLog('Tag', true);
  logger.log('without the file');
  Logger.enableFileLog(true);
  new Logger('Other').log('without the tag');
  logger.log('a', { b: 1 });
  await vi.waitFor(() => expect(written(Logger.logFilePath)).toBe('T Tag  a {"b":1}\n'));
});

const circle: Record<string, unknown> = {};
circle.self = [circle];
const limits = { max: 220 };

test.each([
  ['nothing', undefined, 'undefined'],
  ['a failure', new TypeError('No network'), '"TypeError: No network"'],
  ['a circle', circle, '{"self":["(again)"]}'],
  ['one record in two places', [limits, limits], '[{"max":220},{"max":220}]'],
])('%s can be logged', (_, value, text) => {
  expect(logText(value)).toBe(text);
});
