/*
 * Looks behind payment words such as FPO or VIR and yields the people named there in capitals.
 * findPayees cuts each such stretch of a line into its words of capitals, skips the lead words and
 * tries to read what follows as one name. The words left over are then looked up singly as first
 * names.
 */
import { firstNames } from '../../profiles/names/first-names';
import { possibleFirstNames } from '../../vocabulary/possible-first-names';
import { wordSet } from '../../word-set';
import type { EngineSpan } from '../pii-engine';

/** What banks call a payment to or from somebody. A card pays shops. */
const payment =
  /(?<!\p{L})(?:FP[OI]?|BGC|SO(?= ?\|)|TFR|FASTER PAYMENTS?|STANDING ORDER|TRANSFER|GUTSCHRIFT|DAUERAUFTRAG|(?:ÜBER|UEBER)WEISUNG|VIR|VIREMENT|PRZELEW|ZLECENIE|BONIFICO|GIROCONTO|TRANSFERENCIA|TRASPASO|BIZUM|TRANSFERÊNCIA|TRANSF|PIX|OVERBOEKING|PŘEVOD|PLATBA|ÚHRADA)(?!\p{L})[^\n]{0,150}/gu;

const capitals = /(?<![\p{L}\d])\p{Lu}[\p{Lu}'’-]*(?![\p{L}\d])/gu;

/** What may stand between such a word and the name. */
const leads = wordSet(`
  ORDER PAYMENT PAYMENTS TO FROM OF RECEIVED SENT MR MRS MS MISS SEPA INST AN VON HERR FRAU RECU REÇU EMIS ÉMIS EN FAVEUR DE DU M MME MLLE
  OD DO DLA NA RZECZ STAŁE PRZYCHODZĄCY WYCHODZĄCY KRAJOWY WEWNĘTRZNY EKSPRESOWY PAN PANI A I VOSTRO FAVORE DISPOSTO DA DI
  SIG FAVOR RECIBIDA REALIZADA EMITIDA INMEDIATA PERIÓDICA ENVIADO ENVIADA RECEBIDO RECEBIDA PARA NAAR VAN DHR MEVR OKAMŽITÁ
`);

/**
 * ANNE-MARIE becomes Anne-Marie, the spelling in which the name lists are asked.
 */
const spelt = (word: string) =>
  word[0] +
  word
    .slice(1)
    .toLowerCase()
    .replace(/-\p{L}/gu, (part) => part.toUpperCase());
const mayBeFirstName = (word: string) => word.length > 2 && possibleFirstNames.has(spelt(word));

/** Finds people in the capitals of bank statements: "FPO K DUNMORE REF RENT", "VIR LEROUX THIERRY CADEAU INES". */
export function* findPayees(text: string): Generator<EngineSpan> {
  const spanOf = (start: number, end: number): EngineSpan => {
    return { start, end, text: text.slice(start, end), label: 'private_person', confidence: 0.8 };
  };
  for (const { 0: line, index } of text.matchAll(payment)) {
    const words = Array.from(line.matchAll(capitals), ({ 0: word, index: at }) => ({
      word,
      start: index + at,
      end: index + at + word.length,
    }));
    const first = words.findIndex(({ word }, at) => at > 0 && !leads.has(word));
    if (first < 0) continue;
    // In "FPO K DUNMORE" first is 1 (K) and last is 2 (DUNMORE), so the span runs from the initial
    // to the surname. If only single letters are left, last is -1, name is undefined and both
    // branches are skipped.
    const last = words.findIndex(({ word }, at) => at >= first && word.length > 1);
    const [name, next] = [words[last], words[last + 1]];
    let behind = first;
    if (name && last > first) {
      yield spanOf(words[first]!.start, name.end);
      behind = last + 1;
    } else if (name && next && /^,? $/.test(text.slice(name.end, next.start))) {
      if (next.word.length > 2 && [name, next].some(({ word }) => mayBeFirstName(word))) {
        yield spanOf(name.start, next.end);
        behind = last + 2;
      }
    }
    // behind has moved past a name that was yielded, so none is reported twice. Without one it
    // still equals first, and those words get their single lookup here.
    for (const { word, start, end } of words.slice(behind))
      if (word.length > 2 && firstNames.has(spelt(word))) yield spanOf(start, end);
  }
}
