/*
 * Gives the French word lists by which a capitalised word is judged: a title, a side in a contract
 * or lawsuit, another role, an ordinary word, an organisation, or something that ends like a
 * surname. It is data alone, built once when the module loads. In a test such as listTest in
 * describe-word.ts, an entry without a star has to match the whole folded word, while a star lets
 * up to four more letters follow. So juge* takes juges and jugement, but jugements, five letters
 * longer, needs the entry jugement*. A word may stand in several lists, since each is asked
 * separately.
 */
import { wordSet } from '../../word-set';
import type { ResidualVocabulary } from '../residual-lexicon';

/**
 * Keep stars off short words that begin names: mari* would also take Marie and Marion, and ami*
 * would take Amiot. Under describe-word.ts, a word found in titles, parties, roles, org or common
 * can't pass mayBeName. That also holds surnameEndings in check: Bureau ends in eau just as Moreau
 * does, but bureau* makes it ordinary, so it doesn't look like a surname. Banque stands in both
 * common and org because common alone would not make isOrg true. Hyphenated words such as
 * grand-mère need their own entry, as the tokenizer keeps them in one piece. Words that lead up to
 * a name, such as née and bonjour, count as roles.
 */
export const french: ResidualVocabulary = {
  titles: wordSet(`
    m mm mr mme mmes mlle monsieur madame mademoiselle messieurs mesdames me maître dr dre drs docteur docteure pre pr prof professeur sieur dame
    père sœur abbé famille
  `),
  parties: wordSet(`
    demandeur* demanderesse* défendeur* défenderesse* appelant* intimé* requérant* prévenu* accusé* victime* témoin*
    locataire* bailleur* bailleresse* propriétaire* vendeur* vendeuse* acheteur* acheteuse* acquéreur* emprunteur*
    prêteur* créancier* débiteur* débitrice* caution* salarié* employeur* client* cliente* assuré* patient* patiente*
    preneur* preneuse* cédant* cessionnaire* prestataire* mandant* mandataire* entrepreneur* bénéficiaire* concédant*
    plaignant* souscripteur* copropriétaire* assureur* donateur* donataire* franchisé* franchiseur* fournisseur*
    licencié* usufruitier* légataire*
  `),
  roles: wordSet(`
    associé associée agents gendarmes consorts héritiers témoins
    expert* avocat* notaire* huissier* greffier* greffière* juge* procureur* président* présidente* vice-président*
    secrétaire* trésorier* trésorière* syndic* gardien* gardienne* concierge* employé* directeur* directrice* gérant*
    gérante* chef* responsable* comptable* assistant* collègue* stagiaire* ouvrier* plombier* électricien* maçon*
    mécanicien* chauffeur* livreur* gestionnaire* agent* conseiller* conseillère* architecte* ingénieur* enseignant*
    enseignante* instituteur* institutrice* professeure* élève* étudiant* étudiante* voisin* voisine* ami amie amis
    copain copine médecin* chirurgien* infirmier* infirmière* interne* sage-femme aide-soignante kinésithérapeute*
    psychologue* pharmacien* dentiste* policier* gendarme* maire époux épouse mari femme veuf veuve fils fille filles
    frère sœur frères sœurs mère père maman papa grand-mère grand-père mamie mémé mémère papi papy pépé tata tonton parrain marraine petit-fils petite-fille oncle tante neveu nièce
    cousin cousine beau-frère belle-sœur beau-père belle-mère gendre belle-fille compagnon compagne conjoint*
    conjointe* fiancé fiancée enfant enfants bébé cher chère chers chères bonjour salut coucou nommé nommée née
    présents présentes excusé excusée excusés absents participants
    neveux nièces cousins cousines tantes oncles parents grands-parents petits-enfants
  `),
  common: wordSet(`
    le la les l un une des du de d au aux et ou mais donc or ni car si quand lorsque lorsqu puis puisque comme parce que qui
    quoi où dont ce cet cette ces il elle ils elles on nous vous je tu son sa ses leur leurs mon ma mes notre nos votre vos
    ton ta tes en dans par pour sur sous sans avec chez entre vers depuis pendant avant après selon contre malgré hors
    ainsi alors aussi encore enfin ensuite cependant toutefois néanmoins hier aujourd demain ici là déjà toujours jamais
    tout tous toute toutes chaque aucun aucune autre autres même est sont était étaient a ont avait sera fait merci
    premier première deuxième troisième dernier dernière
    tribunal* judiciaire* cour cassation appel chambre* sociale civile correctionnel* prud'hommes conseil* état parquet
    jugement* arrêt* ordonnance* motifs dispositif faits exposé litige demande* requête* article* alinéa code* loi lois décret*
    contrat* bail location* avenant* annexe* objet référence* dossier* rg numéro date page facture* devis compte* rendu
    république française français européenne union ministère* préfecture* mairie* commune* département* région*
    direction* service* bureau* agence* caisse* sécurité assurance* banque* société* sarl sas sa sci eurl association*
    entreprise* compagnie* groupe* fondation* syndicat*
    hôpital* hospitalier* clinique* centre* chu chr cabinet* médical* médicale* chirurgie cardiologie pneumologie urgences
    lettre* sortie traitement* ordonnance diagnostic* antécédents examen* conclusion* motif
    école* collège* lycée* université* institut* église* gare* place* rue avenue* boulevard* chemin* allée* impasse* quai*
    saint sainte notre-dame nord sud est ouest grand grande petite neuf neuve vieux vieille mont ville
    lundi mardi mercredi jeudi vendredi samedi dimanche janvier février mars mai juin juillet août septembre octobre
    novembre décembre pâques noël
    veuillez agréer salutations distinguées cordialement sincères respectueuses confraternellement sentiments expression
    demeure paiement* présents présent excusés excusée objet
    prévenir prévenu appeler appelé appelée rappeler rappelé voir vu vue revu revue revoir contacter contacté demander signé signée
    relancer relancé transmettre transmis interviennent intervient arrive arrivée arrivé manque manquent reste restent appelle
    déclaration succession testament greffe préfet sous-préfecture plateforme entretien avis favorable pièce adresse bilan séance
    objectif total montant règlement échéance livraison commande produit garantie police sinistre animal médicament poste
    expérience formation langues titre intervention chantier travaux appartement étage local virement chèque prélèvement
    c'est c'était qu'est s'est s'il
    boulangerie pharmacie restaurant brasserie crêperie carrosserie supermarché marché piscine
    radio scanner irm merci copie remercier demande demandé écrire écrit envoyer envoyé réponse question remarque
    ressources humaines donneur* partie parties utilisateur* destinataire* sous-traitant*
  `),
  org: wordSet(`
    société sas sarl sa sci banque cabinet groupe compagnie association clinique hôtel restaurant salle gymnase stade école
    collège lycée institut hôpital ehpad foyer résidence maternelle crèche médiathèque bibliothèque théâtre fondation
  `),
  surnameEndings: wordSet(
    'eau eaux ier ière ot et ault aud ard on in oux ois ais ec ez el ert ain aix ac ic oz az ey ay oud uy ens ers yck ouille elle ette audt ich ovic',
  ),
};
