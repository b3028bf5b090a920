import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const spanish = createEchoStrategy({
  language: 'es',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es'),
  commonWords: wordSet(`
    los las del gracia gracias bueno dos gran grande cuenta niño ciudad guerra luz armas vera paz caballero segura real
    blanco blanca anda peña línea vine dale llamas mesa alma luna carrera mar rojo san santa santo rico puente reina
    mata esperanza banda flores central araña ángeles casas castillo ángel canal rosa mercado cadena gloria frontera
    alemán bravo hermanas guerrero julio paredes jurado madera cruz puerto partida muro reyes valle vela campos vaca
    corona tirado caridad villa dolores griego fuentes león calle avenida plaza paseo camino carretera piso puerta
    portal bajo izquierda derecha edificio bloque barrio pueblo provincia norte sur este oeste alto alta nuevo nueva
    viejo vieja mayor menor iglesia escuela estación constitución libertad independencia enero febrero marzo abril mayo
    junio agosto septiembre octubre noviembre diciembre lunes martes miércoles jueves viernes sábado domingo rey conde
    marqués abad delgado moreno rubio cabello bello madrid barcelona valencia sevilla zaragoza málaga bilbao alicante
    granada méxico bogotá lima santiago buenos aires españa
  `),
});
