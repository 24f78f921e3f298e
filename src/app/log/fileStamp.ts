/** The local minute in the names of log files, such as 2022-3-3-9-5. */
export function fileStamp(date: Date): string {
  const fields = [
    date.getFullYear(),
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
  ];
  return fields.join('-');
}
