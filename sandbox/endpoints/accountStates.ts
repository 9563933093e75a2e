import { text } from '../wire';
import { personNamed, type Switch } from './admin';

export const accountStateSwitches: Record<string, Switch> = {
  /** Sets a tag on the account, or takes it off again. */
  'toggle-tag': async (call) => {
    const person = await personNamed(call);
    const tag = text(call.body, 'tag');
    const others = person.tags.filter((name) => name !== tag);
    person.tags = person.tags.includes(tag) ? others : [...others, tag];
  },
};
