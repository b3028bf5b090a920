import { codeWord, isCode } from './secret-checks';

/** Whoever is meant, it is nobody in particular. */
const nobody =
  /^(?:noël|lachaise|par|the|my|your|our|unknown|none|yes|no|male|female|team|customer|support|service|dear|whom|der|die|das|ihr|ihre|votre|le service|la direction|dział|zespół|biuro|klient|see|not|please|all|any|this|new|open|source|human|accounts?|alle|\p{L}*abteilung|technischer?|personální|personeelszaken|afdeling|oddělení|ressources|direction|recursos|dirección|direc?ção|risorse|direzione|ufficio|equip[aeo]s?|docentes|familias|famílias|padres|pais|todos|todas|tod[oa]s|municipal|nacional|civil|militar|general|geral|superior|social|judicial|federal|estadual|отдел|відділ)(?!\p{L})/iu;

/** "Install Team", "Kundenservice Nord": many people, or none. */
const group =
  /(?<!\p{L})(?:team|group|list|project|developers?|maintainers?|contributors|authors|community|foundation|support|service|office|department|committee|archive|bot|user)$/iu;

export const isPerson = (value: string): boolean =>
  /\p{L}{2}|\p{Lo}/u.test(value) && !nobody.test(value) && !group.test(value) && !isCode(value);

/** In a field for names a word in capitals is no constant: "Nom : ROCHE". */
export const isNameInField = (value: string): boolean =>
  isPerson(value) || (/^[A-Z]{3,}$/.test(value) && ![codeWord, nobody, group].some((words) => words.test(value)));

/** A name of two words at least, or one in a script that sets no blanks. */
export const isFullName = (value: string): boolean => /\p{L}[ ,."“”‘’]+\p{L}|^\p{Lo}/u.test(value) && isPerson(value);
