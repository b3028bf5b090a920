/*
 * Builds the Spanish strategy when the module loads, from the endings s and es, verbs said of
 * people, and two lists of ordinary words. Verbs are listed as whole forms, because present and
 * past can have different stems, as in propone and propuso.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * Entries keep their accents, while the name Fernández must also be found when written Fernandez.
 * Abril, mayo, julio and agosto are in alsoNames, the other months in neverNames; likewise domingo
 * is apart from the other weekdays, and Valencia and Sevilla from Madrid and Barcelona.
 */
export const spanish = createEchoStrategy({
  language: 'es',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es'),
  peopleDo: wordSet(`
    ha había es era fue será debe puede podrá quiere dijo dice declaró declara afirmó afirma respondió contestó escribió
    explicó confirmó negó niega aceptó firmó pagó pidió solicita llamó recibió cree indica recomienda recomendó propone
    propuso dio vio ve sabe supo entregó entrega envió envía recuerda recordó reconoció reconoce insiste insistió
    sostiene sostuvo manifestó manifiesta alega alegó vive vivía trabaja compró vendió prestó paga quería acepta guarda
    conoce compareció solicitó
  `),
  neverNames: wordSet(`
    isla ilha
    los las del gracias dos gran cuenta ciudad anda línea vine dale san santa central ángeles canal frontera hermanas
    calle avenida plaza paseo camino carretera piso puerta portal bajo izquierda derecha edificio bloque barrio pueblo
    provincia norte sur este oeste alto alta nuevo nueva viejo vieja mayor menor escuela estación constitución libertad
    independencia enero febrero marzo junio septiembre octubre noviembre diciembre lunes martes miércoles jueves
    viernes sábado marqués madrid barcelona málaga bilbao alicante méxico bogotá buenos aires españa
    dios mundo asia europa áfrica américa
  `),
  alsoNames: wordSet(`
    gracia bueno grande niño guerra luz armas vera paz caballero segura real blanco blanca peña llamas mesa alma luna
    carrera mar rojo santo rico puente reina mata esperanza banda flores araña casas castillo ángel rosa mercado cadena
    gloria alemán bravo guerrero julio paredes jurado madera cruz puerto partida muro reyes valle vela campos vaca
    corona tirado caridad villa dolores griego fuentes león iglesia abril mayo agosto domingo rey conde abad delgado
    moreno rubio cabello bello valencia sevilla zaragoza granada lima santiago alegre valiente plata sol montes prados
    ríos salinas santos serrano gallego
  `),
});
