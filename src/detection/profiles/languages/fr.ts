/*
 * Builds the French strategy when the module loads, from a single name ending and lists of
 * sentence openers, verbs and ordinary words. Openers matter because the first word of a sentence
 * has a capital whether or not it is a name. The registry returns the result for the code fr.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * Openers such as d'abord and peut-être are single entries that include their apostrophe or
 * hyphen. The word est is listed twice for two meanings: is in peopleDo, east in neverNames.
 * Janvier, avril and mai are in alsoNames and the other months in neverNames; Paris is likewise
 * apart from Lyon and Marseille.
 */
export const french = createEchoStrategy({
  language: 'fr',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s'),
  openers: wordSet(`
    quand lorsque si bien comme parce puisque car mais et ou donc or ni alors ensuite puis enfin d'abord hier
    aujourd'hui demain maintenant ici là où pourquoi comment que qui dont selon d'après pour par avec sans sous sur
    dans chez contre vers depuis pendant avant après malgré sauf entre parmi cependant pourtant toutefois néanmoins
    ainsi aussi même seul seule seulement peut-être cher chère bonjour salut merci non oui ne ce cet cette ces de
    du des à au aux en lors dès tandis
  `),
  peopleDo: wordSet(`
    a avait est était sera doit peut pourra veut dit disait déclare affirme soutient répond répondit écrit explique
    confirme conteste refuse accepte demande signe paie verse souhaite estime pense reconnaît indique recommande propose
    donna donne voit sait remit remet envoie envoya rappelle admet insiste déclarait déclara expliqua ajoute ajouta
    précise habite travaille vit connaît vend vendit achète reçoit devait voulait prend appelle conclut sollicite
  `),
  neverNames: wordSet(`
    les des sur sous place grande petite second commerce main commercial division the mer conception central union
    tours avenue station canal front boulevard rue chemin allée impasse quai cours route bis ter appartement bâtiment
    étage résidence cedex ville village église école gare mairie phare pont jardin parc liberté république général maréchal
    président docteur saint sainte nord sud est ouest haut bas vieille neuf neuve noire vert verte rouge bleu roi
    boulanger garde maître février mars juin juillet août septembre octobre novembre décembre lundi mardi mercredi
    jeudi vendredi samedi dimanche franc marseille lyon toulouse nice nantes strasbourg montpellier bordeaux lille
    rennes bruxelles genève montréal québec
  `),
  alsoNames: wordSet(`
    bon grand france long petit fort court pierre blanc blanche bois juste fleur barre aimé roman prudence fortuné rose
    victoire désiré parfait douce amour carre reine marché moulin château fontaine vieux noir jeune gros prince
    marchand berger meunier chevalier janvier avril mai claire marin noël paris brun gris gras joli gentil vaillant
    sage bel constant hiver breton normand poisson cousin
  `),
});
