import en2 from '@/static/EarPhoneImages/UserGuides/EN/Oryne-APP-Interfaces-languages-02.svg';
import en3 from '@/static/EarPhoneImages/UserGuides/EN/Oryne-APP-Interfaces-languages-03.svg';
import en4 from '@/static/EarPhoneImages/UserGuides/EN/Oryne-APP-Interfaces-languages-04.svg';
import en5 from '@/static/EarPhoneImages/UserGuides/EN/Oryne-APP-Interfaces-languages-05.svg';
import en6 from '@/static/EarPhoneImages/UserGuides/EN/Oryne-APP-Interfaces-languages-06.svg';
import en7 from '@/static/EarPhoneImages/UserGuides/EN/Oryne-APP-Interfaces-languages-07.svg';
import fr9 from '@/static/EarPhoneImages/UserGuides/FR/Oryne-APP-Interfaces-languages-09.svg';
import fr10 from '@/static/EarPhoneImages/UserGuides/FR/Oryne-APP-Interfaces-languages-10.svg';
import fr11 from '@/static/EarPhoneImages/UserGuides/FR/Oryne-APP-Interfaces-languages-11.svg';
import fr12 from '@/static/EarPhoneImages/UserGuides/FR/Oryne-APP-Interfaces-languages-12.svg';
import fr13 from '@/static/EarPhoneImages/UserGuides/FR/Oryne-APP-Interfaces-languages-13.svg';
import fr14 from '@/static/EarPhoneImages/UserGuides/FR/Oryne-APP-Interfaces-languages-14.svg';
import es16 from '@/static/EarPhoneImages/UserGuides/ES/Oryne-APP-Interfaces-languages-16.svg';
import es17 from '@/static/EarPhoneImages/UserGuides/ES/Oryne-APP-Interfaces-languages-17.svg';
import es18 from '@/static/EarPhoneImages/UserGuides/ES/Oryne-APP-Interfaces-languages-18.svg';
import es19 from '@/static/EarPhoneImages/UserGuides/ES/Oryne-APP-Interfaces-languages-19.svg';
import es20 from '@/static/EarPhoneImages/UserGuides/ES/Oryne-APP-Interfaces-languages-20.svg';
import es21 from '@/static/EarPhoneImages/UserGuides/ES/Oryne-APP-Interfaces-languages-21.svg';
import pt23 from '@/static/EarPhoneImages/UserGuides/PT/Oryne-APP-Interfaces-languages-23.svg';
import pt24 from '@/static/EarPhoneImages/UserGuides/PT/Oryne-APP-Interfaces-languages-24.svg';
import pt25 from '@/static/EarPhoneImages/UserGuides/PT/Oryne-APP-Interfaces-languages-25.svg';
import pt26 from '@/static/EarPhoneImages/UserGuides/PT/Oryne-APP-Interfaces-languages-26.svg';
import pt27 from '@/static/EarPhoneImages/UserGuides/PT/Oryne-APP-Interfaces-languages-27.svg';
import pt28 from '@/static/EarPhoneImages/UserGuides/PT/Oryne-APP-Interfaces-languages-28.svg';
import it30 from '@/static/EarPhoneImages/UserGuides/IT/Oryne-APP-Interfaces-languages-30.svg';
import it31 from '@/static/EarPhoneImages/UserGuides/IT/Oryne-APP-Interfaces-languages-31.svg';
import it32 from '@/static/EarPhoneImages/UserGuides/IT/Oryne-APP-Interfaces-languages-32.svg';
import it33 from '@/static/EarPhoneImages/UserGuides/IT/Oryne-APP-Interfaces-languages-33.svg';
import it34 from '@/static/EarPhoneImages/UserGuides/IT/Oryne-APP-Interfaces-languages-34.svg';
import it35 from '@/static/EarPhoneImages/UserGuides/IT/Oryne-APP-Interfaces-languages-35.svg';
import de37 from '@/static/EarPhoneImages/UserGuides/DE/Oryne-APP-Interfaces-languages-37.svg';
import de38 from '@/static/EarPhoneImages/UserGuides/DE/Oryne-APP-Interfaces-languages-38.svg';
import de39 from '@/static/EarPhoneImages/UserGuides/DE/Oryne-APP-Interfaces-languages-39.svg';
import de40 from '@/static/EarPhoneImages/UserGuides/DE/Oryne-APP-Interfaces-languages-40.svg';
import de41 from '@/static/EarPhoneImages/UserGuides/DE/Oryne-APP-Interfaces-languages-41.svg';
import de42 from '@/static/EarPhoneImages/UserGuides/DE/Oryne-APP-Interfaces-languages-42.svg';
import dt44 from '@/static/EarPhoneImages/UserGuides/DT/Oryne-APP-Interfaces-languages-44.svg';
import dt45 from '@/static/EarPhoneImages/UserGuides/DT/Oryne-APP-Interfaces-languages-45.svg';
import dt46 from '@/static/EarPhoneImages/UserGuides/DT/Oryne-APP-Interfaces-languages-46.svg';
import dt47 from '@/static/EarPhoneImages/UserGuides/DT/Oryne-APP-Interfaces-languages-47.svg';
import dt48 from '@/static/EarPhoneImages/UserGuides/DT/Oryne-APP-Interfaces-languages-48.svg';
import dt49 from '@/static/EarPhoneImages/UserGuides/DT/Oryne-APP-Interfaces-languages-49.svg';
import pl51 from '@/static/EarPhoneImages/UserGuides/PL/Oryne-APP-Interfaces-languages-51.svg';
import pl52 from '@/static/EarPhoneImages/UserGuides/PL/Oryne-APP-Interfaces-languages-52.svg';
import pl53 from '@/static/EarPhoneImages/UserGuides/PL/Oryne-APP-Interfaces-languages-53.svg';
import pl54 from '@/static/EarPhoneImages/UserGuides/PL/Oryne-APP-Interfaces-languages-54.svg';
import pl55 from '@/static/EarPhoneImages/UserGuides/PL/Oryne-APP-Interfaces-languages-55.svg';
import pl56 from '@/static/EarPhoneImages/UserGuides/PL/Oryne-APP-Interfaces-languages-56.svg';
import ru58 from '@/static/EarPhoneImages/UserGuides/RU/Oryne-APP-Interfaces-languages-58.svg';
import ru59 from '@/static/EarPhoneImages/UserGuides/RU/Oryne-APP-Interfaces-languages-59.svg';
import ru60 from '@/static/EarPhoneImages/UserGuides/RU/Oryne-APP-Interfaces-languages-60.svg';
import ru61 from '@/static/EarPhoneImages/UserGuides/RU/Oryne-APP-Interfaces-languages-61.svg';
import ru62 from '@/static/EarPhoneImages/UserGuides/RU/Oryne-APP-Interfaces-languages-62.svg';
import ru63 from '@/static/EarPhoneImages/UserGuides/RU/Oryne-APP-Interfaces-languages-63.svg';
import gk65 from '@/static/EarPhoneImages/UserGuides/GK/Oryne-APP-Interfaces-languages-65.svg';
import gk66 from '@/static/EarPhoneImages/UserGuides/GK/Oryne-APP-Interfaces-languages-66.svg';
import gk67 from '@/static/EarPhoneImages/UserGuides/GK/Oryne-APP-Interfaces-languages-67.svg';
import gk68 from '@/static/EarPhoneImages/UserGuides/GK/Oryne-APP-Interfaces-languages-68.svg';
import gk69 from '@/static/EarPhoneImages/UserGuides/GK/Oryne-APP-Interfaces-languages-69.svg';
import gk70 from '@/static/EarPhoneImages/UserGuides/GK/Oryne-APP-Interfaces-languages-70.svg';
import cz72 from '@/static/EarPhoneImages/UserGuides/CZ/Oryne-APP-Interfaces-languages-72.svg';
import cz73 from '@/static/EarPhoneImages/UserGuides/CZ/Oryne-APP-Interfaces-languages-73.svg';
import cz74 from '@/static/EarPhoneImages/UserGuides/CZ/Oryne-APP-Interfaces-languages-74.svg';
import cz75 from '@/static/EarPhoneImages/UserGuides/CZ/Oryne-APP-Interfaces-languages-75.svg';
import cz76 from '@/static/EarPhoneImages/UserGuides/CZ/Oryne-APP-Interfaces-languages-76.svg';
import cz77 from '@/static/EarPhoneImages/UserGuides/CZ/Oryne-APP-Interfaces-languages-77.svg';
import chs79 from '@/static/EarPhoneImages/UserGuides/CHS/Oryne-APP-Interfaces-languages-79.svg';
import chs80 from '@/static/EarPhoneImages/UserGuides/CHS/Oryne-APP-Interfaces-languages-80.svg';
import chs81 from '@/static/EarPhoneImages/UserGuides/CHS/Oryne-APP-Interfaces-languages-81.svg';
import chs82 from '@/static/EarPhoneImages/UserGuides/CHS/Oryne-APP-Interfaces-languages-82.svg';
import chs83 from '@/static/EarPhoneImages/UserGuides/CHS/Oryne-APP-Interfaces-languages-83.svg';
import chs84 from '@/static/EarPhoneImages/UserGuides/CHS/Oryne-APP-Interfaces-languages-84.svg';
import cht86 from '@/static/EarPhoneImages/UserGuides/CHT/Oryne-APP-Interfaces-languages-86.svg';
import cht87 from '@/static/EarPhoneImages/UserGuides/CHT/Oryne-APP-Interfaces-languages-87.svg';
import cht88 from '@/static/EarPhoneImages/UserGuides/CHT/Oryne-APP-Interfaces-languages-88.svg';
import cht89 from '@/static/EarPhoneImages/UserGuides/CHT/Oryne-APP-Interfaces-languages-89.svg';
import cht90 from '@/static/EarPhoneImages/UserGuides/CHT/Oryne-APP-Interfaces-languages-90.svg';
import cht91 from '@/static/EarPhoneImages/UserGuides/CHT/Oryne-APP-Interfaces-languages-91.svg';
import jp93 from '@/static/EarPhoneImages/UserGuides/JP/Oryne-APP-Interfaces-languages-93.svg';
import jp94 from '@/static/EarPhoneImages/UserGuides/JP/Oryne-APP-Interfaces-languages-94.svg';
import jp95 from '@/static/EarPhoneImages/UserGuides/JP/Oryne-APP-Interfaces-languages-95.svg';
import jp96 from '@/static/EarPhoneImages/UserGuides/JP/Oryne-APP-Interfaces-languages-96.svg';
import jp97 from '@/static/EarPhoneImages/UserGuides/JP/Oryne-APP-Interfaces-languages-97.svg';
import jp98 from '@/static/EarPhoneImages/UserGuides/JP/Oryne-APP-Interfaces-languages-98.svg';
import kr100 from '@/static/EarPhoneImages/UserGuides/KR/Oryne-APP-Interfaces-languages-100.svg';
import kr101 from '@/static/EarPhoneImages/UserGuides/KR/Oryne-APP-Interfaces-languages-101.svg';
import kr102 from '@/static/EarPhoneImages/UserGuides/KR/Oryne-APP-Interfaces-languages-102.svg';
import kr103 from '@/static/EarPhoneImages/UserGuides/KR/Oryne-APP-Interfaces-languages-103.svg';
import kr104 from '@/static/EarPhoneImages/UserGuides/KR/Oryne-APP-Interfaces-languages-104.svg';
import kr105 from '@/static/EarPhoneImages/UserGuides/KR/Oryne-APP-Interfaces-languages-105.svg';
import th107 from '@/static/EarPhoneImages/UserGuides/TH/Oryne-APP-Interfaces-languages-107.svg';
import th108 from '@/static/EarPhoneImages/UserGuides/TH/Oryne-APP-Interfaces-languages-108.svg';
import th109 from '@/static/EarPhoneImages/UserGuides/TH/Oryne-APP-Interfaces-languages-109.svg';
import th110 from '@/static/EarPhoneImages/UserGuides/TH/Oryne-APP-Interfaces-languages-110.svg';
import th111 from '@/static/EarPhoneImages/UserGuides/TH/Oryne-APP-Interfaces-languages-111.svg';
import th112 from '@/static/EarPhoneImages/UserGuides/TH/Oryne-APP-Interfaces-languages-112.svg';

/** By language: update, charge, connect, gestures, tips and troubleshooting. */
export const guidePictures = {
  EN: [en7, en2, en4, en3, en6, en5],
  FR: [fr14, fr9, fr11, fr10, fr13, fr12],
  ES: [es21, es16, es18, es17, es20, es19],
  PT: [pt28, pt23, pt25, pt24, pt27, pt26],
  IT: [it35, it30, it32, it31, it34, it33],
  DE: [de42, de37, de39, de38, de41, de40],
  DT: [dt49, dt44, dt46, dt45, dt48, dt47],
  PL: [pl56, pl51, pl53, pl52, pl55, pl54],
  RU: [ru63, ru58, ru60, ru59, ru62, ru61],
  GK: [gk70, gk65, gk67, gk66, gk69, gk68],
  CZ: [cz77, cz72, cz74, cz73, cz76, cz75],
  CHS: [chs84, chs79, chs81, chs80, chs83, chs82],
  CHT: [cht91, cht86, cht88, cht87, cht90, cht89],
  JP: [jp98, jp93, jp95, jp94, jp97, jp96],
  KR: [kr105, kr100, kr102, kr101, kr104, kr103],
  TH: [th112, th107, th109, th108, th111, th110],
} as const;
