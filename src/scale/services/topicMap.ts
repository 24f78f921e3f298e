/** The push topic of each notification switch. Only the reminder's is ever subscribed: the service sends the others. */
export const topicMap = {
  measurement: 'measurement',
  progress: 'progress',
  goal: 'goal',
  reminder: 'tarvel-firmware',
} as const;
