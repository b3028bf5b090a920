import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const french = createEchoStrategy({
  language: 'fr',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s'),
  commonWords: wordSet(`
    les des sur sous bon place grand grande france long petit petite fort court second commerce main pierre blanc
    blanche bois juste commercial division the mer fleur conception central barre aimé union roman prudence fortuné rose
    tours avenue victoire désiré parfait station canal douce front amour carre reine boulevard rue chemin allée impasse
    quai cours route bis ter appartement bâtiment étage résidence cedex ville village église école gare mairie marché
    moulin château pont fontaine jardin parc liberté république général maréchal président docteur saint sainte nord sud
    est ouest haut bas vieux vieille neuf neuve noir noire vert verte rouge bleu jeune gros roi prince marchand
    boulanger berger meunier chevalier garde maître janvier février mars avril mai juin juillet août septembre octobre
    novembre décembre lundi mardi mercredi jeudi vendredi samedi dimanche claire franc marin noël paris marseille lyon
    toulouse nice nantes strasbourg montpellier bordeaux lille rennes bruxelles genève montréal québec
  `),
});
