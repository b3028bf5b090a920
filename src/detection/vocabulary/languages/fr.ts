/*
 * Gathers French vocabulary into a single object whose fields separate courtesy and professional
 * titles, litigants and contract parties, jobs and relatives, general words, kinds of organisation
 * and typical surname endings. Every list is written as whitespace-separated text and converted by
 * `wordSet` while the module loads, so there is no setup call to make before reading it. The
 * `Vocabulary` annotation lets the compiler check the object's shape, but it cannot tell whether a
 * word sits in the right list. That choice rests on the text alone, and the same spelling may sit
 * in several fields.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * Gendered forms that do not share a beginning need separate entries: `demanderesse` does not
 * start with `demandeur`, so both are listed. Spelling variants are also separate strings, as with
 * `consœur*` and `consoeur*`, or `clé` and `clef`. Apostrophes appear inside whole entries such as
 * `prud'hommes` and `c'est`, while `aujourd` and `lorsqu` are the pieces left before one. The
 * entry `sa` is both a possessive and a company form, so it is in `common` and in `org`. Endings
 * overlap too: a name in `ain` also ends in `in`, and the common word `janvier` ends in `ier`.
 */
export const french: Vocabulary = {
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
    gérante* chef* responsable* comptable* assistant* collègue* confrère* consœur* consoeur* stagiaire* ouvrier* plombier* électricien* maçon*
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
    nom prénom
    chapitre* tableau tableaux figure figures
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
    impossible erreur afficher nom échec cela affiche taille nombre pas valeur liste options utiliser utilisation mode
    attention largeur couleur fichier note activer espacement informations element version enveloppe espace registre
    usage définir mémoire anglais longueur décalage délai position créer alignement vérification format élément
    sélectionner fin trop mise texte déplacer suppression supprimer mauvais formes identique emplacement opérande
    option configuration index caractère style colonne recherche identifiant étiquette basculer incapable signal
    hauteur ajouter mot allemand russe désactiver section temps pin avertissement argument composant données indiquer
    mauvaise pixels package symbole ajout chaîne connexion sélection répertoire ignorer création durée mises abandon
    instruction entrée plus icône actuellement plusieurs lecture montrer description modes niveau licence séquence
    opérandes bordure faire quantité lire opération message déplacement champ imprimer fichiers appliquer remplissage
    action ligne téléchargement série hongrois voici types autoriser affichage limite image générer tentative touche
    certains marquer seuls mettre débordement préparation arabe consulter permettre vrai problème définition letton
    deux autrement trace configurer changer commandes paquets condition fenêtre flottant application pages source
    construction extension succès rechercher fixe drapeaux résolution propriété accès réadressage paramètre virgule
    avertir contrôle ajustement polonais portugais equipe obtenir sinon equivalent obtention lancer echec âge bouton
    tchèque espagnol kurde copier heure modification moteur signature arrêté système début attribut rapporter syntaxe
    paramètres analyseur bac saisir architecture forcer copyright inclure definir zone passe modifier installation
    allusions écriture gérer zéro imprimante installer somme initialisation convertir analyse arguments ordre
    génération exécution identificateur curseur serveur politique exclure méthode distance facteur menu turc cache
    enregistrer ressource programme lit information choisir masque compression filtre vitesse taux traiter nouveau
    paquet exécuter contenu symboles détails retour positionnement thème indentation ouverture reconnaissance italien
    serbe packages these indication écraser normalement valeurs verifier attente change suivant extraire execution
    unique jeu images récupération fusion domaine clé fonction inconnu fanions initialiser refus visible contexte
    échelle renommage fonctionnalités orientation volume attache écran grec préfixe bengali mongol logiciel japonais
    lituanien suédois ukrainien exemples interface point exemple alias valide tuer émettre recharge enregistrement
    trier spécifier lancement validation annulation rôle combinaison conflit classe port sélecteur pointeur adressage
    attributs escamotage liaison périphérique conversion rebut envoi monter certificat signaler possède balisage
    paysage portrait arménien tamoul berbère finnois monténégrin norvégien ourdou antiliant multiple fragments retirer
    habituellement essayer faux cree valider crée génère entrées modifications passer extraction nettoyage extrait
    unité noms compresser quitter redémarrage empreinte parent choix exception aide tampon incrément essai renommer
    comportement casse vérifier identité abandonner restaurer shell actions ouvrir applications arrêter clef droits
    lier correspondance optimisation luminosité opacité épaisseur actif blocs bourrage variante complétion vietnamien
    rejet belge cherry danois roumain maximum contrairement archive remplacer connexions sockets destination produire
    restreindre fixer calculer astuce enlever nécessite changement module démarrage sauvegarde suffixe paramétrage
    représentations balise placement télécharger spécification continue compatibilité horodatage paire forme avancer
    comparer remplacement branchement échange double branche trouver réinitialiser suivre fraction profil combien
    palette proportions sourdine interruption apparence relief sensibilité alpha chiffres remplir inversé langue bord
    marges impression ligatures braille géorgien hébreu processus politiques slovaque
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
