/*
 * Holds the Italian word lists as one constant: titles, parties to proceedings and contracts,
 * roles with family terms, general vocabulary, organisation words and surname endings. The general
 * list is by far the longest and mixes function words, legal and medical terms, places, software
 * interface wording and verb forms. Text flows one way, from the literals through `wordSet` into
 * the fields, at module load. Nothing here looks a word up or ranks one list above another, so how
 * an entry present in two lists is treated depends on the code that reads the object.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * Words may sit in two lists on purpose of lookup: `ingegnere` is in `titles` and `roles`, and
 * `srl` is in `common` and `org`, so an edit to one list does not carry over. `traduzion*` and
 * `assicurazion*` stop before the final vowel because singular and plural differ there,
 * `traduzione` against `traduzioni`; without the star they are not Italian words. Accents and
 * apostrophes are part of the entry, as in `papà` and `dov'è`. Surname endings are weak evidence
 * alone: `oggetto` ends in `etto` and `fratelli` in `elli`, yet both are ordinary words listed
 * above.
 */
export const italian: Vocabulary = {
  titles: wordSet(`
    ssa sig sigg sigra signor signore signora signorina signori dott dottor dottore dottoressa dr prof professor professore
    professoressa avv avvocato avvocata avvocatessa ing ingegner ingegnere arch geom geometra rag ragionier ragioniere don
    coniugi famiglia
  `),
  parties: wordSet(`
    attore attrice convenuto* convenuta* ricorrente* resistente* imputato* imputata* indagato* testimone* locatore*
    locatrice* conduttore* conduttrice* inquilino* inquilina* proprietario* proprietaria* venditore* venditrice*
    acquirente* compratore* creditore* debitore* garante* datore lavoratore* lavoratrice* dipendente* cliente*
    paziente* appellante* appellato* appellata* committente* appaltatore* appaltatrice* fornitore* fornitrice*
    mutuante* mutuatario* mandante* mandatario* fideiussore* licenziante* licenziatario* comodante* comodatario*
    promittente* promissario* assicurato* assicurata* assicuratore* contraente* beneficiario* beneficiaria* opponente*
    opposto* opposta* donante* donatario* cedente* cessionario*
  `),
  roles: wordSet(`
    agenti carabinieri militari operatori coniugi eredi testimoni
    chef parte teste perito* consulente* ctu giudice* magistrato* notaio* cancelliere* pubblico presidente* vicepresidente*
    segretario* segretaria* tesoriere* tesoriera* amministratore* amministratrice* tutore* impiegato* impiegata*
    direttore* direttrice* responsabile* capo collega* colleghi socio* socia* idraulico* elettricista* muratore*
    fabbro* meccanico* autista* corriere* custode* portinaio* portinaia* architetto* ingegnere maestro* maestra*
    insegnante* alunno* alunna* studente* studentessa* vicino* vicina* amico* amica* medico* chirurgo* infermiere*
    infermiera* ostetrica* fisioterapista* psicologo* psicologa* farmacista* dentista* badante* assistente* agente*
    carabiniere* sindaco* sindaca* marito moglie vedovo vedova figlio figlia figli figlie fratello sorella fratelli
    sorelle madre padre mamma papà nonno nonna nipote zio zia cugino cugina cognato cognata suocero suocera genero
    nuora compagno compagna fidanzato fidanzata bambino bambina caro cara cari care ciao nominato chiamato detto
    babbo nonnina nonnino
    presenti assenti partecipanti nipoti cugini cugine zii zie nonni genitori
  `),
  common: wordSet(`
    invio
    capitolo capitoli appendice tabella tabelle figura figure
    il lo la i gli le l un uno una di del dello della dei degli delle a al allo alla ai agli alle da dal dalla in nel nella
    nello con su sul sulla per tra fra e ed o ma se quando mentre perché poiché che chi cui dove come questo questa questi
    queste quello quella egli lui lei loro noi voi io tu suo sua suoi sue mio nostro nostra vostro si non anche ancora
    poi dopo prima ieri oggi domani ora allora inoltre tuttavia pertanto quindi secondo contro senza sotto sopra presso
    ogni tutti tutte altro altra nessuno è sono era erano ha hanno aveva fu grazie primo seconda terza
    ultimo ultima
    tribunale* corte cassazione appello giudice tutelare sezione* civile* penale* ufficio* procura* repubblica italiana
    italiano italia popolo nome sentenza* decreto* ordinanza* ricorso* causa motivi decisione fatto diritto pqm rg art artt
    articolo* codice* legge* contratto* scrittura* locazione* allegato* verbale* assemblea* oggetto riferimento pagina data
    ministero* regione* provincia* comune* prefettura* questura* agenzia* entrate inps inail asl azienda* ospedaliera
    ospedaliero ospedale* policlinico* poliambulatorio* ambulatorio* unità operativa reparto* cardiologia dermatologia
    pediatria chirurgia medicina lettera* dimissione* referto* terapia* diagnosi anamnesi esame* obiettivo conclusioni visita
    controllo paziente
    banca* società* spa srl snc sas impresa* ditta* associazione* fondazione* gruppo* circolo* assicurazion* studio*
    università* scuola* istituto* chiesa* stazione* piazza via largo vicolo porto monte san santa sant
    nord sud est ovest nuovo nuova vecchio vecchia alto alta bassa
    lunedì martedì mercoledì giovedì venerdì gennaio febbraio marzo giugno luglio agosto
    settembre ottobre novembre dicembre 
    egregio egregi spettabile spett cordiali saluti distinti cordialmente letto confermato sottoscritto
    traduzion* utente* destinatario* prestatore*
    ufficiale ufficiali giudiziario giudiziaria cancelleria funzionario funzionaria procuratore cancelliera custodia pignoramento
    notifica istanza denuncia preventivo fattura ricevuta scheda modulo domanda risposta nota note elenco totale importo
    pagamento scadenza consegna ordine prodotto servizio garanzia polizza sinistro assicurazione animale ricetta farmaco
    posizione esperienza formazione lingue titolo intervento sopralluogo cantiere lavori impianto appartamento piano locale
    c'è c'era c'erano dov'è cos'è com'è
    natale pasqua pasquetta ferragosto capodanno epifania carnevale quaresima befana
    impossibile indica errore imposta mostra file nessun tipo immagine dimensione autenticazione stampa nessuna
    larghezza abilita opzioni voce informazioni colore spaziatura busta valore inglese audio modalità carattere usare
    modello notare lunghezza riempimento stile versione allineamento forme attenzione disabilita impostare testo solo
    creazione esecuzione memoria tedesca ciò specifica tempo stato altezza genera lista bordo cambia rimozione russa
    impostazione selezione video insieme prova espressione dati connessione pixel cio icona formato apertura colonna
    release attiva pacchetto direzione opzione etichetta risoluzione percorso spostamento operazione intestazione
    messaggio ungherese cerca scaricamento fermato lettura fine passa posizionamento foglio valori pacchetti elemento
    password livello chiave configurazione seleziona descrizione accesso immettere azione aggiunta indice directory
    aggiornamento atteso uscita troppi traduzione utilizzare caricamento inserimento tabella segnalare margine
    potrebbe applicazione portoghese modo araba lettone analisi generazione limite preparazione server tasto forza
    provare quantità sequenza impostazioni curda spagnola area finestra tentativo vuoi devi analizzatore alternative
    polacca produce display database usando durata installazione inserire attesa rilevato applicare marca regolazione
    vassoio portatile ceca rendere eseguire contesto successo riferimenti ottiene ignorato cursore politica altrimenti
    copyright modifiche usato scegliere insuccesso chiusura libreria orario definizione eliminazione espansione
    proprietà schema timeout suggerimento fattore velocità pagine presentazione regole filippina giapponese rumena
    serba punto entrambi cambio identificatore interruzione elaborazione ordinamento terminato contenuto buffer
    risorsa specificare allocazione potresti metodo disposizione grigio volume temporizzazione margini orizzontale
    verticale prefisso software belga svedese alcuni traccia creare annulla avvio interfaccia disco intervallo
    attributi byte scartare avvia monta estensione tavolozza rilievo adatta visibile bigliettino puoi bengalese
    finlandese lituana mongola montenegrina norvegese turca ucraina righe cache some fare impronta aggiornamenti
    caratteri ruolo collegamento fallimento dominio classe puntatore indicatore simboli forse termina rimuovere altre
    attributo mappatura applicazioni età acceleratore riconoscimenti funzione vietnamita foto gestione armena danese
    greca normalmente più equivalente quanti superato credenziali disabilitato comportamento sito interrotto premere
    registrazione istruzione pipe digitare indirizzamento hard intestazioni impacchettato output azioni monitora
    chiavi selezionare statistiche frazione proporzioni ottenuto animazione acceleratori sensibilità completamento
    invertito minimo ottieni input legature braille segnalazione anzianità berbera generica islandese slovacca
    scambiare urdu
    osteria trattoria pizzeria ristorante bar pasticceria panificio gelateria enoteca albergo supermercato mercato palestra piscina
    manca mancano arriva arrivano arrivato arrivata chiama chiamare chiamato chiamata chiamami sentire sentito sentita sentiti avvisare avvisato
    avvisata avvisi contattare contattato contattata vedi vedere visto vista chiedere chiedi chieda ricordare interviene
    intervengono prende prendono presiede verbalizza firma firmato richiamare richiamato richiamata esce escono entra
    entrano telefonare telefonato scrivere scritto mandare mandato inviare inviato copia ringrazio ringraziamo saluta salutami
    presenta presentano dichiara dichiarano riferisce riferiscono risponde rispondono propone chiede confermo confermiamo
  `),
  org: wordSet(`
    spa srl snc sas banca società ditta impresa studio associazione gruppo hotel clinica istituto comprensivo alberghiero tecnico professionale superiore statale scuola liceo
    ospedale policlinico residenza fondazione teatro palestra stadio biblioteca asilo
  `),
  surnameEndings: wordSet(
    'ini etti elli ucci one oni ari aro oli ati ano ella ello etto otto otti azzi ozzi uzzi izzi accio iccio occhi iglio ardi aldi esi isi osi asso usso assi ossi ussi olli illo illi allo in an on en un el ol ul ut as is us az ez ich',
  ),
};
