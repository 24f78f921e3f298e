/*
 * Sends a push message to the phone by way of a small form, and lists the topics that the phone
 * hears. The form's topic and text go to send, which checks the topic, shows the message and, on
 * iOS, emits an event to the app.
 */
import { useState } from 'react';
import type { Phone } from '../../../phone/Phone';
import type { PanelControl } from '../../PanelControl';

/**
 * These can be chosen before the phone hears them. The Set below merges them with the phone's
 * topics, so that one in both lists is offered once.
 */
const known = ['api-prod', 'api-preprod', 'en', 'tarvel', 'tarvel-firmware'];

/** A message reaches the phones that hear its topic; an iPhone also tells the app. */
function send(phone: Phone, topic: string, text: string): void {
  // For a topic that the phone doesn't hear, nothing is shown and no event is emitted.
  if (!phone.push.topics.includes(topic)) return;
  phone.push.show(text);
  const event = { type: 1, content: text };
  if (phone.state.os === 'ios') phone.emit('PushMessageModule', 'PushMessageEvent', event);
}

/** Which messages this phone hears, and a way to send one. */
export const control: PanelControl = {
  title: 'Push messages',
  group: 'Phone',
  place: 50,
  Control: ({ phone }) => {
    // Sending leaves the topic and text as they are, so the same message can go out again.
    const [topic, setTopic] = useState('api-prod');
    const [text, setText] = useState('New watch faces are there');
    const { topics } = phone.push;
    return (
      <>
        <p>{topics.length > 0 ? `This phone hears: ${topics.join(', ')}` : 'No topics yet'}</p>
        <label>
          Topic of the message
          <select value={topic} onChange={({ target }) => setTopic(target.value)}>
            {[...new Set([...known, ...topics])].map((name) => (
              <option key={name}>{name}</option>
            ))}
          </select>
        </label>
        <label>
          Its text
          <input value={text} onChange={({ target }) => setText(target.value)} />
        </label>
        <button type="button" onClick={() => send(phone, topic, text)}>
          Send the message
        </button>
      </>
    );
  },
};
