/*
 * Collects the Portuguese endings, verbs and name-like words and makes one strategy of them when
 * the module loads. Unlike the Polish and Slovak profiles it needs no vowel, consonant or gender
 * rules, just the two plural endings s and es.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * A plural can belong to a different list than its singular: rio and santo are in neverNames, rios
 * and santos in alsoNames, although s is one of the endings. So do not drop a form because it
 * seems to follow from another. The verbs in peopleDo are written out form by form, as with disse
 * and diz, since none carries a star.
 */
export const portuguese = createEchoStrategy({
  language: 'pt',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es'),
  peopleDo: wordSet(`
    tem tinha é era foi será deve pode poderá quer disse diz declarou declara afirmou afirma respondeu escreveu
    explicou confirmou negou aceitou assinou pagou pediu solicita ligou recebeu acha indica
  `),
  neverNames: wordSet(`
    ilha
    são novo nova novas novos grande maior tomar iria hospital guarda rio praia peso central franca dão santo santa
    canal bairro câmara sal ponta feira vendas rua avenida travessa praça largo estrada andar bloco edifício
    apartamento lote cidade distrito concelho freguesia norte sul este oeste alto baixo velho velha escola estação
    mercado liberdade república independência janeiro fevereiro março abril maio junho julho agosto setembro outubro
    novembro dezembro segunda terça quarta quinta sexta sábado domingo bom boa primeiro segundo terceiro lisboa funchal
    setúbal brasília curitiba fortaleza brasil portugal
    deus mundo ásia europa áfrica américa
  `),
  alsoNames: wordSet(`
    faria real vale tomé alma costa branco branca rainha flor chaves leite ponte vera vitória rosa madeira castelo
    marinha vila paredes cruz amado porto campos nobre nascimento guerreiro conde marco anjos rocha neto pinto reis
    igreja filho braga coimbra paulo salvador santos jesus moreno pequeno preto ruivo silva matos prado campo serra
    montes rios bravo valente salgado
  `),
});
