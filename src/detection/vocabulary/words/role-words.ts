/*
 * Looks up, for a language and a mode, the words that name a role or a paper in a case. Control
 * enters at roleWordsFor, which reads one table keyed by language code and then by "common" or a
 * mode, and joins the two groups where both exist. The table is built once, when the module loads,
 * and is not changed afterwards. A text must be brought to the same folded form before it is
 * compared, or its words will not be found.
 */
import type { RedactionMode } from '../../../shared/pii';
import { wordSet } from '../../word-set';

/*
 * Words that name a role or a paper in a case, not a person. Write them in small letters and without diacritics;
 * Cyrillic ones keep their й and ї. "common" holds in every mode, "legal" in that mode alone.
 */

type RoleWords = Readonly<Partial<Record<'common' | RedactionMode, ReadonlySet<string>>>>;

/**
 * Each inflected form is listed by itself, since a set finds whole words and knows no endings:
 * "adwokatem" is found only because it stands here beside "adwokat". Polish entries are folded, so
 * "sędzia" has to be looked up as "sedzia". A language may have one group or both: Arabic has only
 * common words, Ukrainian and Russian only legal ones.
 */
const roleWordTable: Readonly<Record<string, RoleWords>> = {
  pl: {
    common: wordSet('przy'),
    legal: wordSet(`
      adwokat adwokata adwokatem adwokatowi adwokatka adwokatki adwokacka adwokackiej adwokacki adwokackie
      mecenas mecenasa mecenasem mecenasie radca radcy radce
      notariusz notariusza notariuszem notariuszowi notariusze
      sedzia sedziego sedziemu sedzi sedziowie sedziow
      biegly bieglego bieglemu bieglym biegla bieglej biegli
      prokurator prokuratora prokuratorem prokuratorowi prokuratorzy prokuratura prokuratury prokuraturze prokurature
      swiadek swiadka swiadkowi swiadkiem swiadku swiadkowie swiadkow
      pelnomocnik pelnomocnika pelnomocnikowi pelnomocnikiem pelnomocnicy
      powod powoda powodowi powodem powodowie powodka powodki powodke
      pozwany pozwanego pozwanemu pozwanym pozwana pozwanej pozwani pozwanych
      wnioskodawca wnioskodawcy wnioskodawce wnioskodawczyni uczestnik uczestnika uczestnicy uczestniczka
      oskarzony oskarzonego oskarzonemu oskarzona oskarzonej oskarzyciel oskarzyciela obronca obroncy obronce obroncow
      pozew pozwu wniosek wniosku odpowiedz odpowiedzi pismo pisma pismem replika repliki replike akta aktach
    `),
  },
  ar: {
    common: wordSet('المحكمه محكمه القضيه قضيه الدعوي دعوي المدعي القاضي المحامي الشاهد'),
  },
  uk: {
    legal: wordSet(`
      суд суду судом суді суди судів судам
      прокуратура прокуратури прокуратурі прокуратуру прокуратурою
      прокурор прокурора прокурору прокуророві прокурором прокурори прокурорів
      позов позову позовом справа справи справі справу справою справ
      клопотання клопотанню клопотанням клопотанні клопотань заява заяви заяві заяву заявою заяв
      відповідач відповідача відповідачу відповідачеві відповідачем відповідачі відповідачів
      позивач позивача позивачу позивачеві позивачем позивачі позивачів
      свідок свідка свідку свідкові свідком свідки свідків
      суддя судді суддю суддею суддів суддям
      адвокат адвоката адвокату адвокатові адвокатом адвокати адвокатів
      нотаріус нотаріуса нотаріусу нотаріусові нотаріусом нотаріуси нотаріусів
      представник представника представнику представником потерпілий потерпілого обвинувачений обвинуваченого
    `),
  },
  ru: {
    legal: wordSet(`
      суд суда суду судом суде суды судов судам
      прокуратура прокуратуры прокуратуре прокуратуру прокуратурой
      прокурор прокурора прокурору прокурором прокуроре прокуроры прокуроров
      иск иска иску иском иске иски исков дело дела делу делом деле дел делам делах
      ходатайство ходатайства ходатайству ходатайством ходатайстве
      заявление заявления заявлению заявлением заявлении
      ответчик ответчика ответчику ответчиком ответчике ответчики ответчиков
      истец истца истцу истцом истце истцы истцов
      свидетель свидетеля свидетелю свидетелем свидетели свидетелей
      судья судьи судье судью судьей судей судьям судьях
      адвокат адвоката адвокату адвокатом адвокате адвокаты адвокатов
      нотариус нотариуса нотариусу нотариусом нотариусе нотариусы нотариусов
      представитель представителя представителю представителем потерпевший потерпевшего обвиняемый обвиняемого
    `),
  },
};

/** The role words of a language that count in a mode, or undefined when there are none. */
export function roleWordsFor(language: string, mode?: RedactionMode): ReadonlySet<string> | undefined {
  // A language without an entry gives undefined here and below instead of an error.
  const common = roleWordTable[language]?.common;
  // Without a mode this stays undefined, so that only the common words count.
  const ofMode = mode && roleWordTable[language]?.[mode];
  // For "pl" and "legal" both groups exist and a new set joins them, which leaves the table as it
  // is. For "pl" in another mode only "przy" comes back, for "ar" its common words in whatever
  // mode, and for "uk" outside "legal" undefined. Where one group stands alone the table's own set
  // is handed out, hence the read-only type.
  return common && ofMode ? new Set([...common, ...ofMode]) : (common ?? ofMode);
}
