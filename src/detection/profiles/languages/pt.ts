import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const portuguese = createEchoStrategy({
  language: 'pt',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es'),
  commonWords: wordSet(`
    são novo nova novas novos grande maior tomar iria faria hospital real vale tomé alma costa branco branca guarda rio
    rainha flor praia chaves leite ponte peso central vera franca vitória dão santo santa rosa madeira castelo canal
    marinha vila bairro câmara paredes sal cruz amado porto campos ponta nobre nascimento guerreiro conde marco anjos
    rocha feira neto pinto vendas reis rua avenida travessa praça largo estrada andar bloco edifício apartamento lote
    cidade distrito concelho freguesia norte sul este oeste alto baixo velho velha igreja escola estação mercado
    liberdade república independência janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro
    dezembro segunda terça quarta quinta sexta sábado domingo bom boa primeiro segundo terceiro filho lisboa braga
    coimbra funchal setúbal paulo brasília salvador curitiba fortaleza brasil portugal
  `),
});
