import { wordSet } from '../word-set';

/** Makes, programs, medicines and fonts that people write about in every language. */
export const products = wordSet(`
  Opel Skoda Toyota Audi Ford Volkswagen Fiat Renault Peugeot Mercedes Passat Golf Octavia Fabia Superb Transit Astra
  Corsa Vectra Corolla Yaris Focus Fiesta Mondeo Citroen Honda Hyundai Kia Mazda Nissan Suzuki Volvo Seat Lada Dacia
  Tesla Internet Google Facebook Messenger WhatsApp Instagram Teams Zoom Excel Word Outlook Windows Linux Debian
  Ubuntu Unix Allegro Netflix Gmail Skype Slack Jira Docker Kubernetes Android Samsung Apple Microsoft Adobe Acrobat
  Amazon Viber Telegram Signal Posix POSIX Unicode Java Python Perl Emacs Vim Apache Oracle Ghostscript Texinfo Latin
  Usenet Makefile Bluetooth Intel Lenovo Dell Ketonal Paralen Ibalgin Ibuprom Apap Nurofen Euthyrox Letrox Xarelto
  Eliquis Polocard Bisocard Concor Warfarin Augmentin Metformin Siofor Glucophage Insulin Pyralgina Novalgin
  Diclofenac Tramal Controloc Helicid Nolpaza Xanax Neurol Lexaurin Madopar Sinemet Rivotril Depakine Tegretol Keppra
  Lyrica Neurontin Zaldiar Doreta Poltram Solpadeine Panadol Aspirin Acard Brufen Voltaren Dexak Ketoprofen Furosemid
  Verospiron Tritace Prestarium Betaloc Nebilet Amlozek Norvasc Atoris Torvacard Sortis Crestor Zocor Plavix Pradaxa
  Clexane Fraxiparine Sintrom Digoxin Cordarone Isoket Nitromint Lantus Humalog Novorapid Jardiance Forxiga Ozempic
  Duomox Klacid Sumamed Zinnat Cipronex Biseptol Prednison Medrol Dexamethason Encorton Ventolin Berodual Symbicort
  Seretide Spiriva Zyrtec Aerius Claritine Stilnox Hypnogen Zolpidem Sertralin Cipralex Zoloft Prozac Trittico
  Seroquel Zyprexa Risperdal Haloperidol Diazepam Relanium Chrome Firefox Safari Edge Photoshop SharePoint OneDrive
  Dropbox Confluence Trello Notion Figma Postgres Redis Nginx Grafana Jenkins Terraform Elastic Salesforce
  Booking Airbnb Uber Bolt Wolt Glovo Spotify YouTube TikTok LinkedIn Twitter Discord Steam Mapfre Revolut PayPal Visa Lidl
  Kaufland Tesco Biedronka Żabka Ikea Decathlon Rossmann Orlen Shell Bosch Siemens Whirlpool Electrolux Beko Gorenje
  Miele Philips Sony Xiaomi Huawei Nokia Motorola Canon Epson Brother Makita Stihl Husqvarna Karcher Protherm Vaillant
  API AES HD PAM LDAP SASL SMB CIFS Samba Arial Helvetica Verdana Tahoma Garamond Bookman Courier Lucida Palatino Serif Sans Bold Italic Oblique Demibold Condensed
  Junkers Viessmann Buderus Ariston Baxi Candy Indesit Zanussi Amica Zelmer Tefal Dyson Logitech Garmin
`);
