import zh from '@/static/watchface/virell/zh.svg';
import zhTw from '@/static/watchface/virell/zh_tw.svg';
import cs from '@/static/watchface/virell/cs.svg';
import de from '@/static/watchface/virell/de.svg';
import nl from '@/static/watchface/virell/nl.svg';
import en from '@/static/watchface/virell/en.svg';
import es from '@/static/watchface/virell/es.svg';
import fr from '@/static/watchface/virell/fr.svg';
import el from '@/static/watchface/virell/el.svg';
import it from '@/static/watchface/virell/it.svg';
import ja from '@/static/watchface/virell/ja.svg';
import ko from '@/static/watchface/virell/ko.svg';
import pl from '@/static/watchface/virell/pl.svg';
import pt from '@/static/watchface/virell/pt.svg';
import ru from '@/static/watchface/virell/ru.svg';
import th from '@/static/watchface/virell/th.svg';
import plus1 from '@/static/watchface/virellPlus/1.svg';
import plus2 from '@/static/watchface/virellPlus/2.svg';
import plus3 from '@/static/watchface/virellPlus/3.svg';

/** How a Virell's face is chosen on the band, by language. */
export const virellFaces = {
  zh,
  zh_tw: zhTw,
  cs,
  de,
  nl,
  en,
  es,
  fr,
  el,
  it,
  ja,
  ko,
  pl,
  pt,
  ru,
  th,
};

/** Hold the button, hold it again, done. */
export const virellPlusFaces = [plus1, plus2, plus3] as const;
