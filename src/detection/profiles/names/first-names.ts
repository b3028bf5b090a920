/*
 * Builds sets of first names: one shared by all languages, and small extra ones for languages in
 * which a name that is an ordinary word, place or brand elsewhere can still be taken as a name.
 * The shared set is made once, when the module loads, from one long text into which the Slavic and
 * Iberian lists are interpolated; a name that stands in several blocks, such as Maria, counts once
 * because the result is a set. The function at the end joins the shared set with the extras of the
 * language asked for. It does so on the first request for that language and keeps the result in a
 * module-wide map, so later requests get the same set object.
 */
import { wordSet } from '../../word-set';
import { frenchFirstNames, italianFirstNames } from './first-names-french-italian';
import { iberianDiminutives, iberianFirstNames } from './first-names-iberian';
import { slavicFirstNames } from './first-names-slavic';

/**
 * The first names that are met most, as they are spelt. They tell "Anna Kowalska" from "Wczoraj Kowalska", and
 * "Reed, Daniel" from "Reed, London". Names that are ordinary words too are left out.
 */
export const firstNames = wordSet(`
  James John Robert Michael William David Richard Joseph Thomas Charles Christopher Daniel Matthew Anthony Donald
  Steven Stephen Paul Andrew Joshua Kenneth Kevin Brian George Timothy Ronald Edward Jason Jeffrey Ryan Jacob Gary
  Nicholas Eric Jonathan Larry Justin Scott Brandon Benjamin Samuel Gregory Alexander Patrick Jack Dennis Jerry Tyler
  Aaron Henry Douglas Peter Adam Nathan Zachary Walter Kyle Harold Carl Jeremy Gerald Keith Roger Arthur Terry Lawrence
  Sean Albert Joe Ethan Austin Jesse Willie Billy Bruce Ralph Dylan Alan Roy Ben Sam Tom Tim Jim Mike Steve Dave Bob
  Harry Oliver Oscar Leo Archie Alfie Noah Liam Mason Logan Lucas Owen Luke Callum Craig Graham Ian Neil Nigel Simon
  Stuart Trevor Derek Colin Malcolm Duncan Hamish Angus Gareth Rhys Declan Connor Niall Eoin Martin Philip Phillip
  Mary Patricia Jennifer Linda Elizabeth Barbara Susan Jessica Sarah Karen Lisa Nancy Betty Margaret Sandra Ashley
  Kimberly Emily Donna Michelle Carol Amanda Dorothy Melissa Deborah Stephanie Rebecca Sharon Laura Cynthia Kathleen Amy
  Angela Shirley Anna Brenda Pamela Emma Nicole Helen Samantha Katherine Christine Debra Rachel Carolyn Janet Catherine
  Maria Heather Diane Ruth Julie Olivia Joyce Virginia Victoria Kelly Lauren Christina Joan Evelyn Judith Megan Andrea
  Cheryl Hannah Jacqueline Martha Gloria Teresa Ann Anne Sara Madison Frances Kathryn Janice Jean Abigail Alice Julia
  Judy Sophia Denise Amber Doris Marilyn Danielle Beverly Isabella Theresa Diana Natalie Brittany Charlotte Marie Kayla
  Alexis Lori Jane Kate Katie Lucy Sophie Chloe Ella Amelia Isla Freya Eleanor Fiona Gillian Hilary Moira Sian Siobhan
  Aisha Fatima Mohammed Muhammad Ahmed Ali Omar Hassan Ibrahim Yusuf Priya Raj Sanjay Anil Wei Ming

  Araceli Baptiste Calliope Clementine Cressida Cosima Delphi Dougie Efua Eula Hester Iggy Imelda Jocasta Kyrone LaTonya LaToya
  LaShonda Marisa Nils-Erik Odalys Percy Persephone Philippa Quentin Rosalba Sefa Tadeo Tallulah Terrance Thandi Wilfred Ximena
  Bukola Hansa Hyacinth Jolanta Liesl Loveday Morné Perpetua Senara Wilhelmina Yevheniia
  Aneesa Daph Earline Jonty Padmavathi Shondra Sowjanya Srinivas Tamar
  Anjelica Beatrix Celeste Corinne Elitsa Emile Fenella Fliss Inga Kaylin Kelsie Koa Kostas Latrice Luthando Magnie Mags Margit
  Marian Meryn Mirela Nomvula Odile Ottilie Pippa Rukhsar Saskia Shanaya Simone Tahlia Thandiwe Tobiah Vaishali Winifred Yolande
  Aamir Aarav Abayomi Abbie Abdi Abdirahman Abdul Abdulla Abdullahi Abdulrahman Abhijit Abhishek Abigael Abimbola
  Abiodun Abiola Abner Abubakar Achieng Adaeze Adair Adaku Adaobi Addie Ade Adeel Adeline Adenike Adeola Aderonke
  Adetokunbo Adewale Aditya Adnan Adrienne Adunni Afia Afua Afzal Agatha Aggie Ahsan Aileen Ailsa Aine Ainsley Ainslie
  Aisling Ajay Akash Akeem Akhil Akiko Akinwale Akinyi Akira Akosua Akshay Akua Akwasi Alanna Alannah Alastair Alby
  Aldous Alec Aled Aleisha Aleksandar Aleksy Alesha Aletha Alexei Alf Alfreda Algernon Alison Alister Allan Allie
  Allison Alok Althea Alvin Alvina Alwyn Alyson Amarachi Ambrose Amit Amita Amitabh Amos Amrita Anahera Analyn Ananya
  Andi Andie Andile Andreea Andrei Andrius Aneurin Anika Aniket Anirudh Anjali Anjana Anju Ankit Ankita Annabella
  Annalise Anneka Ansel Anson Anthea Antony Antwan Anupam Anuradha Anusha Anushka Aparna Aqsa Arabella Archana Aretha
  Ariadne Arif Arlene Arlo Arnel Arnie Aroha Arshad Artie Arun Aruna Arvind Arwel Asad Asher Ashish Ashlee Ashleigh
  Ashlyn Ashok Ashton Ashwin Ashwini Asif Asma Assumpta Atieno Atif Atticus Attracta Atul Aubrey Audra Augusta Avinash
  Ayaan Ayanda Ayesha Ayodeji Ayodele Ayumi Ayush Azhar Aziz Azubuike Áine Babajide Babatunde Babita Babs Balaji
  Balakrishnan Baraka Barnaby Bartholomew Bashir Bazza Beatrix Becca Becky Benedict Benji Benjy Bennett Bernie Bertha
  Bertie Bertram Bessie Beth Bethan Bethany Betsy Bette Beulah Bev Beverley Bharat Bharti Bhaskar Bhavana Bhavesh
  Bhavna Bheki Bhekisisa Bhupinder Bilquis Bisi Bjorn Blaine Bleddyn Blythe Bobbi Bolanle Bongani Bonnie Braden Brady
  Branwen Brayden Braydon Breanna Brendan Brendon Brenna Brett Brianna Bridget Bridgette Bridie Brigette Briony
  Britney Brittney Bríd Brock Brodie Brody Bronagh Bronson Bronte Brooke Bryant Bryce Bryony Bryson Buhle Bukola Bunmi
  Burt Bushra Busisiwe Busola Byron Cai Cailean Callie Calum Caoimhe Carey Cari Carissa Carlene Carlie Carly Carmel
  Carrie Carson Carwyn Casey Cassidy Cath Cathal Cathie Cathy Catrin Cayden Ceri Ceridwen Chad Chandan Chandrika
  Chantel Chantelle Charis Charley Charli Chas Chauncey Chaz Chelsey Cherie Chetan Cheyenne Chiamaka Chibuzor Chidera
  Chidiebere Chidinma Chiedu Chika Chimamanda Chinelo Chinwe Chioma Chipo Chisom Chitra Chizoba Chrissie Chrissy
  Christabel Christal Christie Christy Chuka Chukwudi Chukwuemeka Chuy Ciaran Ciarán Cilla Cillian Ciprian Cissie
  Clare Clarence Clarissa Claud Clayton Clint Clodagh Clyde Cody Colby Cole Colm Conal Concepta Connie Conor Constance
  Cora Coralie Corbin Cordelia Coretta Corey Corinna Cormac Cornelius Cory Costel Courtney Cressida Crispin Curtis
  Daisuke Daljit Damilola Damon Dapo Darcey Darcy Darlene Darnell Darragh Darrell Darryl Darshan Daryl Daud Davina
  Davo Davy Dayo Daz Dazza Deandre DeAndre Deano Dee Deepa Deepika Deeqa Deion Delilah Delores Delroy Delyth Demetrius
  Denny Denzel Dermot Deshawn DeShawn Desiree Devante Devonte Dewi Dexter Dhananjay Dharmendra Dhruv Diarmuid Dilip
  Dillon Dilwyn Dinah Dinesh Dipak Dipti Divyesh Dixie Dominick Donal Donnacha Donncha Donnie Donny Dora Dorinda
  Dottie Dragan Dragoș Dulcie Dumisani Dumitru Dunc Dwain Dwayne Dwight Dympna Eamon Eamonn Ebele Ebere Ebrahim Ebuka
  Eden Edie Edwina Efe Effie Efrain Efraín Efren Efua Egle Eifion Eimear Eirlys Eirwen Eithne Ejike Ekene Eldon Elen
  Eleri Elin Elisha Ellis Elma Elmer Elsie Elton Eluned Elwyn Emer Emiko Emmanuella Emmett Emrys Enda Enitan Enola
  Erin Ernie Errol Esme Esmé Etsuko Evangeline Ezinne Ezra Éamonn Faduma Faisal Faiza Farai Faraz Farhan Farida Farooq
  Fartun Fatema Fawad Fay Faye Feargal Fela Femi Fergal Ffion Ffred Fiadh Fikile Finbarr Fintan Fionn Fiza Flo Florrie
  Floyd Folasade Folu Forrest Fowsiya Fran Franklyn Fraser Freddie Freddy Funke Funmi Funmilayo Gabe Gail Ganesh
  Gaurav Gauri Gautam Gav Gaynor Gaz Gazza Gbenga Gearoid Gearóid Geeta Geetha Genevieve Gerry Gheorghe Ghulam Ginny
  Gintaras Girish Gladys Glyn Gobnait Goldie Gopal Govind Grayson Gráinne Greer Greg Griff Griselda Gugu Guled Gurdeep
  Gurmeet Gurpreet Gus Gwenllian Gwilym Gwyn Gwynfor Gwynne Habib Habiba Hafsa Haider Hallie Hamid Haris Harish Harjit
  Harlan Harley Haroon Harpreet Harsha Harshad Haruki Hattie Hector Hema Hemant Hemi Henrietta Heriberto Hermione
  Hetal Hettie Heulwen Hibaq Hien Hillary Himanshu Hina Hinemoa Hiroko Hiroshi Hitesh Hodan Holden Horace Howie Huan
  Hughie Humaira Hussein Huy Hyun Hywel Iain Idris Iestyn Ifan Ifeanyi Ifeoma Ifrah Iftikhar Ifunanya Ijaz Ijeoma Ike
  Ikechukwu Ikenna Ilinca Imad Imelda Imtiaz Ina Indira Ioana Iolo Ionel Ionela Ionut Ionuț Irfan Irvin Isadora Isaiah
  Ishaan Ishaq Isidore Issac Itzel Iulia Iulian Ivor Iyabo Izzy Jacko Jaclyn Jada Jagdish Jaiden Jamar Jameel Jamel
  Jamila Janelle Janette Janey Janie Jarlath Jarod Jarrah Jarrod Jarvis Jase Jaspreet Jasvinder Jatin Javaid Javed
  Jaya Jayant Jayanthi Jayesh Jayne Jaz Jazmin Jazmín Jeannie Jeff Jelena Jemma Jenni Jennie Jeremiah Jess Jessa
  Jethro Jevon Jez Jhun Jiahui Jide Jignesh Jihye Jillian Jing Jitendra Joannie Joaquin Jocelyn Jodi Jody Johnno Jomar
  Jomo Joni Jonno Jono Jools Jordana Josiah Josie Joss Jovan Judd Jude Judi Judie Julianne Juliet Juma Junaid Jurek
  Jurgita Jyoti Kabir Kahu Kaiden Kailash Kajal Kalani Kaleo Kalpana Kalyani Kamal Kamala Kamlesh Kamran Kanchan Karan
  Kareem Kari Karim Karthik Kartik Kashif Katelyn Kathie Kathy Katy Katya Kavitha Kay Kayden Kaye Kaylee Kayleigh
  Kayode Keeley Keely Kehinde Keiko Keira Keiran Keisha Kelechi Kellie Kelsey Kemi Kendall Kendra Kenechukwu Kenji
  Kenta Kenton Kenyatta Keri Kerri Keshia Ketan Kev Kezia Keziah Khadija Khadijah Khalil Khanh Khanyisile Khaya
  Khurram Khushi Kiera Kieran Kieron Kiesha Killian Kingsley Kipchoge Kiran Kirstie Kirstin Kirti Kishore Koby Kody
  Kojo Komal Kory Kris Krishna Kristen Kristi Kristian Kristopher Kristy Kudzai Kuldeep Kunal Kunle Kurtis Kusum
  Kwabena Kwaku Kwasi Kwesi Kyla Kylee Kylie Kyran Lacey Lachie Lachlan Ladan Lainey Lakeisha Lakisha Lalit Lalita
  Lalitha Lamar Lanre Laoise Laquisha Laszlo Latasha Latha Latisha Latoya Laureen Lauri Laurie Lavar Laverne Laxmi
  Layton Lazaro László Leann Leanne Leeann Leela Leesa Leigh Leighton Leilani Lekan Leland Lennie Lerato Lesedi Lester
  Letitia Lettie Levi Lexi Lexie Leyton Liadh Liane Liang Liban Libby Liesl Lijuan Lillie Lindiwe Lindsey Linh Liv
  Liviu Lizzie Lleyton Llinos Lois Lonnie Lorcan Lorelei Loretta Lottie Lou Louella Louie Lowri Luanne Lucinda Lucius
  Lucretia Luella Lungile Lupe Luther Lwazi Lyla Lyle Lyndon Lyndsay Lyndsey Lyubomir Mable Macca Macey Macy Maddie
  Maddison Madge Madhav Madhavi Madhu Madhuri Mae Maeve Maggie Maha Mahad Mahendra Mahesh Mair Mairead Mairi Maisie
  Majid Malachy Malati Malini Mallory Malvina Manaia Mandla Manish Manisha Manjeet Manjit Manju Manjula Manny Manoj
  Marcia Marcie Marcy Mared Marg Margery Margie Margo Margy Mariah Maricel Maricela Mariel Marietta Mariko Marisela
  Marites Marla Marnie Marsha Marty Marv Marwan Maryann Maryanne Mattie Maude Mayank Mayur Màiri Máire Máiréad Meena
  Meenakshi Megha Mehreen Mei Meiling Meirion Melville Melvyn Menna Meredith Merlin Merv Miah Micah Michiko Micky
  Migdalia Mihaela Mihai Mihir Mikaela Mikayla Mikey Mildred Milind Millie Milly Mindy Minerva Minh Minnie Minseo
  Mitch Mitzi Mícheál Mobolaji Modupe Mohamud Mohan Mohini Mohit Mohsin Mollie Monisola Mort Mortimer Morton Morwenna
  Moses Moshe Mossie Mpho Mubarak Mudassar Muireann Mujahid Mukesh Munashe Munir Murali Murdo Murdoch Muthoni Mya
  Myfanwy Myla Myles Myra Myrna Myron Nabeel Nabila Nadeem Naeem Nagesh Naila Naina Najma Namrata Nandi Nandini
  Nanette Naoko Narelle Narendra Naresh Nargis Narinder Nasir Nate Nath Nathaniel Naveed Naveen Nayeli Nazia Neal Ned
  Neelam Neema Neeraj Neeta Nell Nellie Nerys Nessa Nettie Nev Nevaeh Ngaio Ngaire Ngoc Nguyet Nhung Nicki Nicky
  Nicolette Nida Nigella Nikau Nikki Nikolai Nikolay Nilesh Nimco Nirmala Nisha Nishant Nitin Njeri Nkechi Nkem Nkiru
  Nkosinathi Nnamdi Nneka Nnenna Noelle Nokuthula Nola Nolan Nomfundo Nompumelelo Nomsa Nomvula Nonhlanhla Nonso Noor
  Norah Noriko Ntombi Ntombizodwa Nuala Nusrat Nyambura Nyasha Oana Obinna Odhran Oghenekaro Oisín Olabisi Oladipo
  Olamide Olanrewaju Olayinka Olena Ollie Olly Olufemi Olufunke Olumide Oluwadamilola Oluwaseyi Oluwatobi Olwen Omkar
  Omolara Omotola Onyekachi Onyinye Oonagh Ophelia Oralia Orlaith Orville Osagie Osama Osbert Oswald Otis Ottoline
  Owain Ozioma Órla Packie Padma Padraic Padraig Paige Palesa Pallavi Pam Pamella Pandora Pankaj Parminder Parul
  Parvati Parveen Patti Paudie Payton Pádraig Peadar Peggy Percival Percy Perry Petula Peyton Philippa Phillipa
  Philomena Phumzile Phuong Pippa Polly Poonam Poppy Portia Prabhat Prabhu Pradeep Prakash Pramod Pranav Prashant
  Pratap Pratibha Pratik Praveen Preethi Preeti Prem Priti Priyanka Proinsias Prue Purnima Pushpa Qasim Qiang Quincy
  Quinton Quynh Rabia Rachna Radha Radhika Rae Raelene Rafiq Raghav Raghu Raheem Rahim Rajan Rajat Rajeev Rajendra
  Rajinder Rajiv Rajkumar Rajni Rakesh Raluca Ramakrishnan Raman Ramesh Ramsay Ramya Randal Randall Randolph Rangi
  Rania Ranjan Ranjit Rashad Rasheed Rashida Rashmi Rauf Ravinder Ravindra Ravindran Razia Razvan Răzvan Reece Reena
  Reese Refilwe Reggie Rehana Rekha Remi Renee Renée Renu Renuka Reshma Reuben Rex Reynaldo Rhian Rhianna Rhoda Rhodri
  Rhuaridh Ric Richie Ricky Rimantas Ritesh Ritu Rizwan Robbie Robbo Rochelle Roddy Rodel Rodney Rohit Rolland Rollo
  Romilly Roni Ronnie Rosalinda Rosamund Rosanne Roseanne Roshan Rosina Ross Rotimi Rowan Rowena Roxana Roxy Royce
  Róisín Rónán Ruadhán Ruairi Ruairí Ruaridh Rubin Rubina Rudo Rudyard Rukhsana Rukmini Rupa Rupal Rupali Rutendo
  Ruthie Ruvimbo Ryder Rylan Saad Sabah Sabiha Sacha Sachin Sadhana Sadia Sadie Saeed Safa Safiya Sagal Sahar Sahil
  Saif Saima Sajid Saleem Salim Sallie Salman Sameer Samina Sammie Samson Sandeep Sandhya Sandie Sandile Sangeeta
  Sangita Sanjana Sanjeev Santosh Sapna Sarfraz Sarika Saroj Sasha Satish Satoshi Saurabh Savita Savitri Seamus Seema
  Senthil Seonaid Seth Seun Seyi Seymour Séamus Shabana Shabnam Shafiq Shahid Shahida Shahnaz Shahzad Shaista Shakeel
  Shalini Shamim Shana Shanelle Shani Shania Shanice Shaniqua Shankar Shannon Shantelle Shanti Sharad Shari Sharlene
  Sharmila Sharna Sharron Sharyn Shauna Shawna Shay Shayla Shayne Shaz Shazia Shazza Shea Sheena Sheetal Shehzad
  Shelby Sheldon Shelly Sheree Sheri Sherman Sherri Sherrie Sheryl Shilpa Shireen Shirlee Shiv Shivani Shobha Shola
  Shreya Shruti Shubham Shweta Siân Sibongile Sibusiso Sid Siddharth Sidra Sifiso Silvester Simisola Simphiwe Sinéad
  Siobhán Sione Sioned Sipho Siphokazi Siyabonga Skye Skylar Skyler Smita Smriti Sneha Sohail Sohan Soji Sola Solomon
  Somnath Somto Sonal Sonali Sonya Sophy Sorcha Sorin Spencer Sridhar Srikanth Srinivas Srinivasan Stacey Staci Stacie
  Stacy Stanimir Stef Stella Steph Stevie Stevo Stoyan Stu Subhash Subramaniam Sudha Sudhir Sugandha Sujata Sujatha
  Sukhdev Sukhwinder Suleiman Sumaira Suman Sumaya Sumit Sumitra Surendra Suresh Surinder Surjit Sushil Sushila Sushma
  Suzi Suzie Suzy Swapnil Swati Sybil Syeda Sylvester Szilvia Tabitha Tadhg Tafadzwa Tahir Tahira Taiwo Takashi
  Takeshi Talha Tallulah Tamati Tameka Tamika Tammy Tanveer Tanvi Tapiwa Tarun Taryn Tasneem Tatenda Tavita Tayla
  Tayyab Teagan Tebogo Tecwyn Tegan Tegwen Tejas Temi Temitope Tendai Teri Terrence Terri Tevita Thabiso Thabo
  Thaddeus Thandeka Thandi Thandiwe Thanh Themba Thembeka Thembi Theodora Theodore Thommo Thulani Thuy Tiana Tiarne
  Tilda Tilly Timmy Tinashe Titi Titilayo Tobenna Todd Todor Tokunbo Tolu Tolulope Tommo Tomos Tonderai Tonia Tonya
  Tori Torquil Toyin Tracie Trang Travis Trefor Tremaine Trent Trev Trevon Tricia Trina Trinh Trish Trisha Trixie
  Trudi Trudie Trudy Truman Trupti Tshepo Tumelo Tunde Tunji Turlough Tuyet Tyra Tyree Tyrell Tyrese Tyrone Tyson Uche
  Uchenna Uday Udoka Ugochukwu Uisdean Uju Ultan Umair Umar Umesh Unathi Upendra Urmila Usha Usman Uzma Uzoma Úna
  Vaibhav Valda Vandana Varsha Varun Vasil Vasile Vasudevan Vasudha Vaughn Veena Velma Venkat Venkatesh Verna Vicki
  Vidya Vijaya Vikas Vikki Vimal Vimala Vinay Vince Vineet Vinita Vinod Viorica Vipul Virgil Vishal Vishnu Viv Vivek
  Vusi Waheed Waleed Wallis Wambui Wangari Wanjiku Wanjiru Waqar Waqas Waseem Wasim Wendell Wendi Wes Wikitoria
  Wilbert Wilf Wilfredo Wilfrid Willa Willard Wilmer Winnie Winnifred Winona Wiremu Wojtek Wole Woodrow Wyatt Xanthe
  Xiaoling Xiaoming Xolani Yaaba Yadira Yash Yashwant Yasir Yasmeen Yemi Yesenia Yetunde Yewande Ying Yogesh Yoko
  Yordan Yousef Yousuf Yue Yuki Yuko Yulia Yumi Zac Zach Zachariah Zadie Zafar Zahid Zahida Zahra Zaid Zain Zak Zaki
  Zakir Zandile Zane Zanele Zayden Zaynab Zeeshan Zelda Zena Zhen Zikora Zodwa Zola Zoltan Zoltán Zoraida Zoran Zsofia
  Zsolt Zubair Zubin Zukiswa Zulfiqar Zuri Zuzia

  Hans Peter Wolfgang Klaus Jürgen Michael Thomas Andreas Stefan Stephan Christian Uwe Werner Horst Frank Dieter Manfred
  Gerhard Günter Günther Bernd Helmut Jörg Matthias Martin Heinz Jens Karl Walter Rainer Ralf Heinrich Dirk Olaf Kai
  Holger Volker Norbert Rolf Rudolf Otto Friedrich Fritz Hermann Josef Georg Johannes Johann Markus Marcus Tobias
  Sebastian Florian Felix Jonas Lukas Leon Finn Maximilian Moritz Philipp Niklas Julian Fabian Tim Jan Sven Torsten
  Thorsten Carsten Karsten Lars Nils Ulrich Reinhard Siegfried Erwin Kurt Erich Konrad Anton Franz Alois Sepp Ursula
  Karin Monika Petra Sabine Renate Helga Brigitte Ingrid Erika Andrea Gisela Claudia Susanne Gabriele Christa Christine
  Hildegard Birgit Gerda Heike Martina Angelika Ilse Elke Anja Silke Ute Kerstin Katrin Kathrin Katharina Nicole Stefanie
  Stephanie Melanie Sandra Tanja Sonja Silvia Sylvia Elfriede Gertrud Waltraud Irmgard Edith Ingeborg Hannelore Marlies
  Marion Anke Antje Astrid Beate Bettina Cornelia Doris Elisabeth Eva Friederike Greta Hanna Heidi Jutta Lena Lea Leonie
  Magdalena Mia Nina Regina Sibylle Simone Theresa Ulrike Verena Yvonne Johanna Lina Klara Clara Jana Birte Svenja

  Jean Philippe Michel Alain Nicolas Christophe Patrick Bernard Frédéric Laurent Stéphane Éric Julien Sébastien David
  Pascal Thierry Olivier Gérard Alexandre Thomas Vincent François Daniel Dominique Christian Jacques Bruno Guillaume
  Maxime Antoine Jérôme Didier Claude André Yves Serge René Roger Marcel Louis Henri Georges Gilles Hervé Franck Fabrice
  Denis Cédric Marc Mathieu Matthieu Arnaud Benoît Rémi Rémy Hugo Théo Lucas Gabriel Raphaël Arthur Jules Adrien Étienne
  Luc Xavier Emmanuel Yannick Loïc Gaël Marie Nathalie Isabelle Sylvie Catherine Martine Christine Françoise Valérie
  Sandrine Stéphanie Véronique Sophie Céline Chantal Patricia Anne Brigitte Julie Monique Aurélie Nicole Laurence Annie
  Émilie Virginie Corinne Élodie Christelle Camille Caroline Léa Sarah Florence Laetitia Audrey Hélène Laura Mélanie
  Béatrice Nadine Cécile Danielle Jeanne Michèle Jacqueline Geneviève Agnès Odile Colette Simone Yvette Denise Thérèse
  Marguerite Madeleine Suzanne Lucie Manon Chloé Emma Inès Jade Louise Alice Lina Mathilde Pauline Margaux Élise Karine
  Delphine Muriel Ghislaine Solange Fabienne Joëlle Josiane Mireille Amélie Anaïs Clémence Noémie

  Antonio José Manuel Francisco Juan David Javier Daniel Carlos Jesús Alejandro Miguel Rafael Pedro Pablo Fernando Sergio
  Jorge Luis Alberto Álvaro Diego Adrián Raúl Enrique Iván Ramón Vicente Rubén Óscar Andrés Joaquín Eduardo Santiago
  Víctor Mario Roberto Jaime Ignacio Marcos Alfonso Salvador Ricardo Emilio Gonzalo Guillermo Nicolás Gabriel Tomás
  Agustín Félix Mateo Martín Hugo Íñigo Gustavo Hernán Rodrigo Esteban Ernesto Arturo Héctor Gerardo María Carmen Ana
  Isabel Laura Cristina Marta Josefa Lucía Antonia Dolores Francisca Paula Sara Elena Raquel Pilar Concepción Manuela
  Mercedes Julia Beatriz Nuria Silvia Irene Patricia Montserrat Andrea Rocío Mónica Alba Ángela Sonia Alicia Sandra Susana
  Marina Yolanda Natalia Margarita Eva Inmaculada Claudia Ainhoa Verónica Noelia Inés Lorena Consuelo Encarnación Amparo
  Teresa Daniela Valeria Sofía Martina Ximena Guadalupe Camila Gabriela Adriana Leticia

  Giuseppe Giovanni Antonio Mario Luigi Francesco Angelo Vincenzo Pietro Salvatore Carlo Franco Domenico Bruno Paolo
  Michele Giorgio Aldo Sergio Luciano Marco Andrea Alessandro Stefano Roberto Luca Matteo Davide Simone Fabio Riccardo
  Lorenzo Federico Claudio Massimo Maurizio Enrico Gianni Gianluca Massimiliano Filippo Tommaso Leonardo Emanuele
  Raffaele Nicola Alberto Renato Silvio Giacomo Edoardo Gabriele Daniele Cristian Mattia Pasquale Gennaro Ciro Rocco
  Maria Anna Giuseppina Rosa Angela Giovanna Teresa Lucia Carmela Caterina Francesca Antonietta Carla Elena Concetta Rita
  Margherita Franca Paola Giulia Chiara Sara Martina Federica Valentina Alessandra Silvia Elisa Laura Simona Roberta
  Daniela Claudia Stefania Barbara Monica Patrizia Cristina Ilaria Serena Sofia Aurora Ginevra Beatrice Emma Giorgia
  Alessia Michela Manuela Donatella Loredana Raffaella Antonella Ornella Nadia Sabrina Tiziana Emanuela Eleonora Camilla

  João José António Manuel Francisco Pedro Paulo Carlos Luís Jorge Rui Miguel Tiago Nuno Ricardo Bruno André Diogo
  Gonçalo Hugo Sérgio Fernando Joaquim Vítor Marcelo Rodrigo Rafael Gabriel Lucas Mateus Thiago Felipe Filipe Gustavo
  Leonardo Eduardo Marcos Antônio Raimundo Sebastião Maria Ana Joana Mariana Inês Beatriz Catarina Sofia Rita Marta Sara
  Teresa Margarida Isabel Helena Fernanda Juliana Camila Letícia Larissa Amanda Bruna Aline Patrícia Vanessa Adriana
  Márcia Sandra Luciana Cláudia Lúcia Francisca Antônia Raquel Mónica Mônica Susana Carla Sónia Sônia Teresinha Bárbara

  Jan Piet Kees Henk Willem Johannes Cornelis Hendrik Pieter Gerrit Johan Maarten Jeroen Bart Sander Joost Ruud Wouter
  Thijs Daan Lars Jesse Bram Stijn Ruben Niels Koen Dirk Wim Theo Hans Frits Arjan Erwin Marcel Marco Anna Maria
  Johanna Cornelia Elisabeth Wilhelmina Hendrika Petra Ingrid Marieke Sanne Femke Anouk Lotte Fleur Eva Sophie Julia Tess
  Saskia Monique Annemarie Marijke Ria Truus Elske Wendy Mirjam Esther Inge Ilse Karin Linda Manon Nienke

  Jan Andrzej Piotr Krzysztof Stanisław Tomasz Paweł Józef Marcin Marek Michał Grzegorz Jerzy Tadeusz Adam Łukasz
  Zbigniew Ryszard Dariusz Henryk Mariusz Kazimierz Wojciech Robert Mateusz Marian Rafał Jacek Janusz Mirosław Maciej
  Sławomir Jarosław Kamil Wiesław Roman Władysław Jakub Artur Zdzisław Edward Mieczysław Damian Dawid Przemysław
  Sebastian Czesław Leszek Daniel Waldemar Szymon Bartosz Bartłomiej Filip Hubert Igor Kacper Karol Konrad Krystian
  Leon Ludwik Maksymilian Patryk Radosław Stefan Tymoteusz Wacław Wiktor Witold Zygmunt Antoni Franciszek Aleksander
  Anna Maria Katarzyna Małgorzata Agnieszka Krystyna Barbara Ewa Elżbieta Zofia Janina Teresa Joanna Magdalena Monika
  Jadwiga Danuta Irena Halina Helena Beata Aleksandra Marta Dorota Marianna Grażyna Jolanta Stanisława Iwona Karolina
  Bożena Urszula Justyna Renata Alicja Paulina Sylwia Natalia Wanda Agata Aneta Izabela Ewelina Marzena Wiesława Genowefa
  Patrycja Kazimiera Edyta Stefania Hanna Julia Zuzanna Maja Lena Oliwia Amelia Emilia Weronika Wiktoria Gabriela Olga
  Kinga Martyna Milena Nina Aldona Bogumiła Celina Dominika Ludwika Regina Róża Sabina Teodora Żaneta Ola Kasia Basia
  Gosia Asia Ania Zosia Tomek Krzysiek Bartek Kuba

  Jiří Jan Petr Josef Pavel Martin Tomáš Jaroslav Miroslav Zdeněk František Václav Michal Milan Karel Jakub Lukáš David
  Vladimír Ladislav Ondřej Stanislav Roman Marek Radek Daniel Antonín Vojtěch Filip Adam Matěj Dominik Aleš Miloslav
  Jaromír Libor Jindřich Vlastimil Lubomír Vít Bohumil Luboš Oldřich Radim Rostislav Štěpán Vratislav Marie Jana Eva
  Hana Anna Věra Lenka Alena Kateřina Petra Lucie Jaroslava Ludmila Helena Jitka Martina Zdeňka Veronika Jarmila Michaela
  Ivana Jiřina Monika Tereza Zuzana Vlasta Markéta Marcela Dagmar Dana Libuše Marta Barbora Irena Miroslava Pavla Pavlína
  Olga Andrea Iveta Šárka Božena Klára Nikola Iva Blanka Milada Renata Růžena Kristýna Simona Gabriela Adéla Eliška
  Natálie Denisa Drahomíra Radka Soňa Zdenka
  Jozef Ján Peter Štefan Michal Milan Juraj Ľubomír Pavol Marián Anton Rastislav Branislav Vladimír Igor Ivan Ľuboš Mária
  Katarína Zuzana Alžbeta Ľudmila Jozefína Viera Kristína Lucia Magdaléna Danka Emília Ľubica Mária Beáta Silvia Júlia

  Александр Сергей Владимир Андрей Алексей Николай Дмитрий Михаил Евгений Иван Юрий Виктор Анатолий Игорь Олег Павел
  Валерий Константин Василий Роман Максим Артём Денис Антон Вячеслав Пётр Григорий Борис Геннадий Виталий Леонид Илья
  Кирилл Никита Егор Руслан Тимур Степан Фёдор Семён Станислав Вадим Даниил Марк Ярослав Елена Ольга Наталья Татьяна
  Ирина Светлана Анна Марина Мария Людмила Екатерина Галина Валентина Юлия Анастасия Нина Оксана Александра Тамара
  Лариса Дарья Ксения Алла Алина Виктория Вероника Евгения Лидия Маргарита Зинаида Раиса Антонина Полина Софья Елизавета
  Кристина Жанна Инна Яна Зоя Клавдия Лилия Наталия Варвара Ульяна
  Олександр Сергій Володимир Андрій Олексій Микола Дмитро Михайло Євген Юрій Віктор Анатолій Ігор Валерій Василь
  Петро Григорій Геннадій Віталій Леонід Ілля Кирило Микита Тарас Богдан Назар Остап Олена Ірина Світлана Ганна Марія
  Катерина Анастасія Олександра Дар’я Дарина Вікторія Євгенія Лідія Юлія Тетяна Наталія Соломія Софія Злата Надія

  Mehmet Mustafa Ahmet Ali Hüseyin Hasan İbrahim İsmail Osman Yusuf Murat Ömer Ramazan Halil Süleyman Abdullah Mahmut
  Recep Salih Fatih Kadir Emre Hakan Adem Kemal Yaşar Bekir Orhan Serkan Burak Volkan Tolga Selim Cem Kerem Fatma Ayşe
  Emine Hatice Zeynep Elif Meryem Şerife Zehra Hanife Merve Havva Zeliha Esra Fadime Özlem Hacer Yasemin Hülya
  Cemile Sevim Gülsüm Leyla Dilek Büşra Aysel Songül Kübra Halime Esma Aynur Tuğba Selin Ebru Pınar Aslı Gül

  Aaliyah Abby Abel Abena Abraham Ada Adalberto Adebayo Adela Adelaide Adele Adèle Adelina Ademar Adina Adolfo Adri
  Adrian Adriano Afonso Agnes Agnese Agostino Ahmad Aida Aiden Aimee Aimée Aitana Aitor Alana Alasdair Alberta Alda
  Alea Alessio Alex Alexa Alexandra Alexia Aleyna Alfred Alfredo Alia Alida Alina Alisa Alisha Alissa Alistair Aliya
  Aliyah Allegra Allen Alma Almudena Alphonse Alun Alyssa Ama Amalia Amandine Amar Amara Amedeo Amélia Amelie Américo
  Amina Amir Amira Anabel Anabela Anastasia Anatole Anatolie Andre Andrej Andries Ángel Ângela Angelica Angélica
  Angelina Angelique Angélique Angharad Angie Aníbal Anica Anita Annabel Annabelle Annalisa Annamaria Annegret Anneke
  Annelies Anneliese Annet Annette Annick Annika Antoinette Aoife Araceli Archibald Arend Ariadna Arian Ariana Ariane
  Arianna Arie Ariel Arielle Aristide Arjun Arlette Armand Armando Armin Armindo Arnaldo Arne Arno Arnold Aron Arvid
  Assunta Asya Attilio August Augustin Augusto Aurel Aurelia Aurelio Aurore Ava Axel Ayden Ayla Aylin Ayman Azra
  Azucena Baltazar Baptiste Barry Basile Bastien Bea Begoña Belén Belinda Benedetta Benedita Benito Benjamín Bennie
  Berend Bernadette Bernardo Bernice Bert Berta Berthold Bertrand Beryl Bianca Bianka Bice Bilal Björn Blaise Blake
  Blanca Blanche Blandine Bobbie Bobby Bogdan Boris Borja Boudewijn Bradley Brent Brigid Brigita Bronwen Bryan Burkhard
  Caio Calvin Cameron Camillo Candela Carina Carlota Carlotta Carmelo Carmine Carole Carolien Carolina Carys Casimiro
  Casper Cassandra Catalina Cátia Catriona Cecil Cecile Cecilia Cecília Cedric Cees Celia Celine Cerys César Cesare
  Charlene Charlène Charlie Chen Chidi Chinedu Chris Christiaan Christiane Christoph Ciara Cindy Cinzia Claire
  Claudette Claudine Clelia Clemens Clément Cleo Clifford Clive Coen Colleen Collin Conchita Conrad Constança
  Constantin Corentin Corrado Corrie Cosima Cosimo Costanza Cristiano Cristóbal Cyril Dafydd Damián Damiano Damien Dan
  Daniëlle Danilo Danny Dante Daphne Daphné Daria Darian Dario Darius Darren Dean Deanna Debbie Debora Débora Deepak
  Defne Deirdre Delia Derrick Desmond Detlef Devin Diederik Dietmar Dietrich Dieuwertje Dilara Dimitri Dina Dinis Dino
  Dion Divya Domenica Domingo Dominic Doreen Dorian Dorien Dorotea Dorothée Duarte Dustin Eberhard Eckhard Eda Edda
  Eddie Edgar Edite Édith Edmond Edmund Edna Édouard Edson Eduard Edwin Eefje Egbert Egon Eileen Eilidh Ekkehard Elaine
  Elda Eli Elia Eliana Éliane Elias Elijah Elina Eline Elio Élisabeth Elisabetta Elise Eliza Ellen Ellie Elliot Elly
  Elmar Eloisa Eloise Elsa Elspeth Elvira Emanuel Emeka Emelie Émeline Emiel Emil Émile Emilian Emiliano Emilie Emin
  Emir Emmanuelle Emmy Emyr Encarna Enes Enid Enzo Erica Erick Erik Ermanno Ernest Ernst Estefanía Estela Estelle Ester
  Estera Ethel Ettore Euan Eugen Eugene Eugenia Eugenio Eulalia Eunice Eusebio Evan Ève Evelien Evelina Eveline Évelyne
  Evert Evie Ewan Fabián Fabiana Fabien Fábio Fabrizio Fanny Farah Fátima Fausto Felicia Felicity Ferdinand Ferdinando
  Fergus Fermín Fernand Filipa Finlay Fiorella Fiorenza Firmin Flavia Flávia Flavie Flavien Flavio Flávio Flora
  Florencia Floris Folake Francine Francis Frankie Frans Fred Frederic Frederick Frederik Freek Frida Fulvio Fynn Gabi
  Gabriella Gabrielle Gaëlle Gaetano Gaia Galina Gaston Gauthier Gavin Geert Geertje Geertruida Gema Gemma Genoveva
  Geoffrey Georgette Georgia Geraint Geraldine Gerard Gerlinde Germaine Germán Germana Gernot Gertrude Gethin Ghislain
  Giacinto Giada Giancarlo Gianfranco Gianluigi Gianmarco Gianpaolo Gigliola Gijs Gilbert Gilberto Giles Gina Gino
  Gisbert Gisèle Gisella Giuliana Giuliano Giulio Giusy Glen Glenda Glenn Glenys Glória Goffredo Goran Gordon Gottfried
  Grace Graciela Graciete Grainne Graziano Graziella Grégoire Gregor Gregorio Grégory Gudrun Guglielmo Guido Guilherme
  Gunnar Gustav Guus Guy Guylaine Gwen Gwenaëlle Gwendolyn Gwyneth Hailey Hamza Hanneke Hannes Harm Harriet Hartmut
  Harvey Hayden Hayley Hazel Heiko Heiner Heitor Hélder Heleen Helene Helin Hélio Henning Henriette Henriëtte Henrik
  Henrike Henrique Herbert Herman Hermine Hetty Hilario Hilda Hilde Holly Horácio Hortensia Howard Hugh Huguette
  Humberto Humphrey Huub Huw Ida Idalina Ieuan Ignazio Ilias Ilja Ilona Ilyas Imogen Imran Inácio Ines Inga Ingo Inka
  Innes Iona Irène Iria Irina Iris Íris Irma Isa Isaac Isabela Isaura Isidro Ismael Ismail Isobel Isolde Italo Itziar
  Ivano Ivo Ivy Jaap Jacinta Jacinto Jackie Jackson Jacky Jacoba Jacobo Jacopo Jaden Jake Jakob Jamal Jamie Janine
  Janis Janna Janne Janneke Jannie Jantine Jara Jared Jari Jaron Jasmin Jasmina Jasmine Jasper Javiera Jay Jayden
  Jayson Jeanette Jelle Jemima Jenna Jenny Jeremie Jérémy Jermaine Jerome Jesper Jéssica Jessie Jette Jill Jimena Jimmy
  Jip Joachim Joanne Jocelyne Jochem Jochen Jodie Joel Joël Joey Johnny Joke Jolanda Jolie Jolien Jon Jona Jonah
  Jonathon Jordan Jordi Jorgina Joris Jos Josefina Josephine Josette Josh Josué Juana Juanita Julián Julieta Juliette
  Julio Júlio Julius Jurgen Jurriaan Justine Kaja Kamila Karina Karla Karlijn Kasper Katarina Katrina Kavita Kaya Keanu
  Kelvin Kenan Kenny Kerry Kévin Khalid Kian Kiara Kilian Kim Kira Kirsten Kirsty Klaas Kofi Konstantin Krijn Krista
  Kristie Kristin Kristina Kristine Krystal Kwame Kyra Laëtitia Laila Lakshmi Lana Lara Larisa Laure Laurens Lavinia
  Layla Lázaro Leah Leana Leandro Lee Leendert Leif Leila Leire Leni Lenn Lennart Lennox Lenny Léon Leona Leonard
  Léonie Leonor Leonora Leopold Leopoldo Leroy Lesley Leslie Letizia Lewis Lia Liana Lidia Lídia Lieke Liesbeth Liesel
  Lieselotte Lili Lilia Lilian Liliana Liliane Lillian Lilly Lily Lindsay Linn Linnea Lino Linus Lionel Livia Livio Liz
  Liza Lodewijk Loes Loïck Lola Lora Lorella Lorenz Lorenza Loris Lorna Lorraine Lothar Louisa Lourdes Lourenço Luana
  Lucian Lucien Lucienne Lucille Lucio Lúcio Ludovic Ludovica Ludwig Luigia Luisa Luísa Luiz Luiza Luíza Luka Luna Lutz
  Luuk Lydia Lydie Lynda Lynette Lynn Lynne Mabel Machteld Maddalena Madeline Mads Mafalda Magali Maia Maite Maksim
  Malia Malik Malika Malin Malina Mandy Manlio Manolo Mara Marcella Marcelle Marcello Márcio Maren Margarete Margot
  Margret Margriet Mariam Mariangela Marianne Mariano Maribel Marica Maricarmen Marielle Marijn Marika Marília Mário
  Marisa Marisol Marius Marja Marjan Marjolein Marjorie Mark Marko Marlene Marlène Marlon Martijn Martim Marvin Maryam
  Maryse Matej Mathew Mathias Mathijs Mathilda Mathis Matias Matías Matilda Matilde Matt Matti Maud Maura Maureen
  Maurice Mauricio Maurício Maurits Mauro Mavis Max Maxence Maxim Maximiano Maximiliano Maxine Maya Mayra Mechthild
  Meera Meghan Meike Melania Melina Melinda Melisa Mélissa Melody Melvin Menno Merel Merle Mert Mervyn Mette Mhairi
  Micha Micheal Micheline Michiel Mika Mikail Mila Milana Milla Millicent Milo Mira Miran Miranda Mirela Mirella Miriam
  Mirko Miron Mirte Mitchell Mohamed Mohammad Moisés Molly Mona Morag Morena Morgan Morgane Morris Muhammed Murray
  Mylène Myriam Nadège Nadir Nadja Naomi Nasreen Natália Natan Nataša Natasha Nathanael Neeltje Neha Neide Nela Nelleke
  Nelly Nelson Nerea Néstor Neusa Neville Ngozi Nia Niamh Nichola Nick Nico Nicolau Nicoletta Nicolò Nikhil Nikita Niko
  Nikolas Nila Nino Nisa Noé Noel Noël Noemi Nolwenn Noortje Nora Norberto Noreen Norman Norris Nunzia Océane Octavio
  Odete Odette Ofelia Ole Oleg Olívia Olu Oluwaseun Onno Ophélie Orietta Oriol Orla Orlando Oskar Osvaldo Otávio Otilia
  Ottavio Ottilie Paloma Pascual Patricio Patrik Patrizio Paulette Penelope Perrine Phil Phoebe Phyllis Pia Piera
  Pierluigi Piero Pierre Pierrette Piers Pim Pooja Priscilla Quentin Quinten Rachele Rafaela Rahul Raimondo Rajesh
  Ramiro Ramon Ramona Raphael Rashid Rasmus Raul Ravi Rayan Raymond Raymonde Rebeca Rebeka Reginald Régine Régis Reiner
  Reinhold Reinier Remco Renaud Rene Rens Renzo Rhiannon Rhona Rhonda Rianne Rick Rigoberto Riley Rina Rino Rob Robbert
  Robin Robyn Roderick Rodolfo Rodolphe Roel Roelof Rogelio Rogério Rohan Roisin Roland Rolando Romain Román Romana
  Romeo Romina Romolo Romy Ron Rory Rosalba Rosalia Rosalía Rosália Rosalie Rosalind Rosana Rosanna Rosaria Rosario
  Rose Rosella Roselyne Rosemarie Rosemary Rosetta Rosie Rossana Rossella Roswitha Roxanne Rúben Ruby Rüdiger Rudolph
  Rudy Rufino Rufus Ruggero Rupert Russell Rutger Sally Salma Salomé Sami Samir Samira Sammy Samuela Samuele Sandro
  Sandy Sanja Santina Santino Saoirse Saul Saúl Saverio Scarlett Sebastiaan Sebastián Sebastiana Sebastiano Selena
  Selina Selma Selwyn Semih Séverine Severino Shane Shaun Shawn Sheila Shelley Sidney Siebe Sienna Sietske Sigrid Silas
  Silvana Silvano Sílvia Sílvio Simão Simeon Simón Simonetta Sinead Sjaak Sjoerd Sjors Sofie Soraya Sören Stan
  Stanislava Stanley Steffen Steffi Stewart Struan Sunil Sunita Susanna Suzette Svetlana Sydney Sylvain Talia Tamara
  Tami Tamsin Tanguy Tania Tânia Tanya Tara Tariq Tasha Tatiana Taylor Ted Teddy Telma Teo Teodor Teófilo Terence Tessa
  Teun Teunis Thalia Thea Thelma Theodoor Theodor Therese Thibault Thilo Tilo Timo Timon Timothée Tina Tineke Tiziano
  Tjeerd Toby Tomasa Tommie Tommy Toni Tony Toos Tracey Tracy Traudel Trijntje Tristan Tristram Tullio Udo Ugo Ulf
  Ulises Ulla Umberto Urban Uta Valentim Valentin Valentín Valentine Valentino Valéria Valerie Valerio Valter Vanda
  Vanesa Vasco Veit Vera Vernon Veronica Vesna Vickie Vicky Victor Vijay Vikram Viktor Viktoria Vilma Vincenza Vinícius
  Viola Violet Violeta Virgínia Vito Vittoria Vittorio Vivian Viviana Viviane Vivien Vivienne Vladimir Vladislav
  Volkmar Wagner Warren Wayne Wellington Wesley Wiebe Wiebke Wietske Wilbur Wilfred Wilfried Wilhelm Willemijn Willi
  Willy Wilma Wilson Winfried Winifred Winston Wybe Xenia Xiao Xiomara Yahya Yann Yara Yasin Yasmin Yasmine Yésica
  Youssef Yunus Yvan Yvon Zainab Zara Zélia Zina Zita Zoe Zoé Zoë Zoey Zora

  Błażej Klaudia Eugeniusz Zenon Bronisław Czesława Izabella Adrianna Alojzy Ambroży Anastazja Arkadiusz Arleta
  Bartłomieja Benedykt Bernadeta Bogna Bogumił Bogusław Bogusława Bolesław Bronisława Cecylia Cezary Cyprian Dagmara
  Dionizy Dobrosława Donata Elwira Eryk Faustyna Feliks Ferdynand Fryderyk Gertruda Gracjan Gustaw Honorata Hieronim
  Ignacy Irmina Ireneusz Iga Jagoda Jędrzej Jowita Judyta Juliusz Justyn Kajetan Kalina Klemens Kornel Kornelia
  Kryspin Lech Lechosław Leokadia Longin Lucjan Lucyna Łucja Maksym Marcelina Mariola Marlena Maurycy Michalina
  Mikołaj Miłosz Mirosława Nikodem Oktawia Oliwier Otylia Patrycjusz Pelagia Petronela Radosława Rajmund Remigiusz
  Roksana Rozalia Ryszarda Salomea Sergiusz Seweryn Sławomira Sylwester Tadea Tobiasz Tymon Wacława Walenty Waleria
  Walerian Wanessa Wawrzyniec Wincenty Wioletta Wit Wojciecha Zbigniewa Zdzisława Zygfryd Żanna Alžběta Anežka
  Antonie Arnošt Bedřich Blažena Bohdan Bohuslav Bořivoj Břetislav Čeněk Dalibor Darina Drahoslav Dušan Emílie Evžen
  Hedvika Hynek Ignác Jáchym Jaromíra Jindřiška Jolana Justýna Karolína Klement Kryštof Květoslava Ladislava Leoš
  Lubomíra Luděk Ludvík Matyáš Melánie Mikuláš Miloslava Mirek Mojmír Naděžda Oldřiška Olivie Otakar Oto Patricie
  Prokop Radomír Radoslav Radovan Silvie Slavomír Sylva Šimon Štěpánka Tadeáš Tobiáš Vendula Viktorie Vilém Vincenc
  Vítězslav Vladan Vladimíra Vlastislav Vojtěška Xenie Zbyněk Žaneta Žofie Alojz Arpád Bartolomej Dávid Henrich
  Imrich Izidor Koloman Kornélia Ľubor Ľudovít Lýdia Margita Matúš Oľga Ondrej Paulína Rozália Terézia Tibor Viktória
  Vojtech Žofia Аркадий Арсений Валентин Вениамин Виолетта Владислав Влада Глеб Давид Демьян Диана Дина Елисей Захар
  Игнат Илона Иннокентий Камила Карина Лев Лука Любовь Майя Макар Матвей Мирон Мирослав Надежда Наум Нелли Нонна
  Олеся Платон Прохор Регина Римма Родион Роза Ростислав Савелий Святослав Серафима Снежана Таисия Тимофей Трофим
  Федор Феликс Эдуард Элина Эльвира Эмма Юлиан Юлиана Яков Арсен Артем Віталіна Данило Діана Едуард Зиновій Зоряна
  Іван Інна Костянтин Леся Любов Маркіян Мар’яна Матвій Мирослава Михайлина Нестор Ніна Орест Оксен Павло Поліна
  Раїса Руслана Семен Сніжана Уляна Федір Христина Ярина Ярослава

  Aad Aafke Aagje Aaltje Aart Aarti Abdel Abdelaziz Abdelhak Abdelkader Abdellah Abdoulaye Abdul Abdulrahman Abdurrahman
  Abebe Achiel Achraf Adaeze Adalbert Adelheid Adnan Adriaan Adrie Aenne Afke Agathe Agus Aileen Ajla Akif Akua Aleida
  Aleksandar Alessa Aletta Alev Alfons Alie Alija Allard Almaz Almut Aloisia Alwin Alwine Amadeus Amalie Amanuel Aminata
  Amra Anahita Anass Andi Andri Anela Anika Annalena Anneleen Annelien Annelis Annelore Annelotte Annemie Annemiek
  Annemieke Annemijn Annerl Annerose Annett Anniek Annina Anouar Anselm Ansgar Antke Antoon Anwar Apollonia Aranka Arash
  Arezu Arif Aris Arjen Arkadius Arnd Arndt Arnoud Arnout Arnulf Asad Asadullah Ashraf Ashwin Asim Aukje Aydin Ayhan
  Ayoub Ayşegül Aytac Ayten Ayu Azad Aziz Azizullah Balthasar Bärbel Bashar Bassam Basti Bastian Bauke Beatrijs Beatrix
  Behzad Benedikt Benedikta Bennet Benni Benno Benny Berdien Berit Berkan Bernadet Bernhard Bernhardine Bernt Bertram
  Bertus Betsie Betül Bieke Biggi Binta Birger Birgitta Birgül Bjarne Bodo Bogdana Borislav Botho Boubacar Bouke Boukje
  Brahim Branislava Branka Branko Brecht Brechtje Brigitta Britt Britta Brunhilde Burcu Burgi Burgl Burkhardt Canan
  Cansu Carlijn Carola Carolin Caspar Catharina Catrin Cedrik Cemal Cengiz Chaima Chaimae Chandra Chinwe Chrigu Christel
  Christl Christof Chukwu Cilly Claas Cobie Coby Coert Conni Conny Constanze Coos Cora Cordula Corine Corinna Corné
  Cornelius Corsin Corvin Curdin Curt Curtley Cyrill Dagobert Damaris Damir Danica Danijel Danijela Danique Daoud Davor
  Davut Dawit Dejan Dejana Demet Deniz Derk Derya Desiree Desirée Detmer Dewi Diede Diederick Diethard Diethelm Dietlind
  Dietlinde Dieuwke Dijana Dilan Dinand Dineke Dinie Dirkje Ditte Djamila Doortje Dorine Dorit Dorothea Dorothee Dörte
  Dörthe Douwe Dragan Dragana Dražen Driss Dunja Durk Dušanka Duygu Dylano Dženan Ebel Ebrahim Eckard Eckart Eckhardt
  Ecki Eddy Edeltraud Edeltraut Edi Edin Edina Edzard Eef Eelco Eelke Ehsan Eike Eilert Ekaterina Ekkehart Ekrem Elbert
  Elfi Elianne Ellemieke Elli Els Elsbeth Elselien Elsemiek Elvis Emilija Emmelie Emmi Engelbert Enis Enno Enver Ercan
  Erdal Erdem Erdoğan Erhan Erhard Erkan Ermin Erna Ernestine Erni Erol Esad Etienne Eugenie Evamaria Evelin Evelyne Evy
  Ewald Fadi Fadoua Faisal Falko Famke Farhad Farid Farida Farouk Farshad Fatemeh Fatmir Fatoumata Febe Fedde Fedor
  Feemke Felicitas Fenja Fenna Fenne Ferdi Ferdl Fereshte Ferhat Feyza Fiede Fiete Filiz Fineke Finja Finnja Firas
  Fleurtje Floortje Florentine Flori Florine Flurin Focko Fokke Folke Folkert Foppe Franka Franky Fransje Franzi
  Franziska Franzl Frauke Freddy Frederike Freimut Frénk Fridolin Frieda Friedbert Friedel Friedemann Frieder Friedhelm
  Friso Frithjof Fritzi Froukje Furkan Gabriëlle Geerten Geertrui Geke Geli Gerben Gerbrand Gerd Gerdien Gereon Gerhild
  Gerjan Gerlind Gerlof Gerold Gerrie Gert Gerthe Gerti Gertraud Gertraude Gesa Gesche Gesine Geske Geurt Gholam Gian
  Giesela Gijsbert Gijsje Gilda Ginny Gitta Gitte Gitti Godelieve Goedele Gökhan Gotthard Gottlieb Gottlob Govert Greet
  Greetje Grete Gretel Gretje Griet Grietje Gülay Gülcan Gülşen Gunda Gundolf Gundula Gunter Gunther Gustl Guusje Güven
  Habibullah Hadwig Hafida Haico Haidar Haiko Haitham Hajo Haluk Hamid Hanan Hanane Hani Hannie Hansi Hansjörg Hansl
  Hanspeter Hansruedi Hansueli Harald Hardy Harmen Harrie Harro Hartwig Hauke Hedi Hedwig Hedy Heidelinde Heidemarie
  Heidrun Heidy Heini Heinke Heino Helge Hella Hellmut Helma Helmfried Hendrikje Hendrikus Henner Hennes Hennie Henny
  Heribert Hermi Hermina Herta Hertha Herwig Hester Heyo Hias Hicham Hidde Hildegund Hilke Hilmar Hiltrud Hinnerk
  Hinrich Hiwot Hossein Houda Hubertine Hubertus Huib Huibert Huong Hüsnü Hussain Hussein Hylke Ibrahima Idris Ietje
  Ifeoma Ignaz Ihsan Ikram Ildiko Ilham Ilka Imad Imane Imke Ineke Ingmar Ingolf Ingrun Inken Insa Irmela Irmhild
  Irmtraud Irmtraut Isabell Isak Ismet Ivica Ivonne Jaco Jacobien Jacobus Jacolien Jacomijn Jadranka Jafar Jamila Janek
  Janette Janik Jann Jannes Jannetje Jannik Jannis Janny Janosch Jantje Janus Jaouad Jarno Jawad Jeannette Jeannine Jef
  Jelena Jella Jelmer Jelte Jenneke Jermain Jerrel Jessika Jetske Jetty Jildou Jochum Joelle Jolanthe Jolijn Joline
  Jonna Jonte Joop Joran Joren Jorien Jorn Jörn Jorrit Josée Josefine Josien Josine Josip Jost Josua Jouke Jovan Jovana
  Jule Juliane Julika Jupp Jürg Jurij Jurjen Jurre Justus Kaatje Kalle Kamal Karam Karim Karima Karlfried Karlheinz
  Karola Karolien Karolin Karoline Kaspar Katelijne Katerina Kathelijne Kathi Käthi Kathrein Kati Katia Katinka Katja
  Katjana Katleen Katrien Katrijn Kay Kerim Ketut Khadija Khady Khaled Khalida Khalil Kiran Kirstin Klaasje Klaske Knut
  Köbi Köbu Koenraad Koert Konstanze Korbi Korbinian Kordula Korinna Korneel Kreszentia Kreszenz Kriemhild Krischan
  Kristel Kristian Kristiane Kristien Kristof Kunibert Kunigunde Kwabena Kwaku Ladina Lambert Lasse Latifa Laurenz
  Laurien Laurin Leander Leentje Lenie Lenja Lennard Leonhard Leonore Leontien Leopoldine Levin Levke Lidewij Lidija
  Liesa Lieselot Lieselott Liesl Lieven Lilli Lindsey Linh Lioba Lisanne Lisbet Lisbeth Liselotte Lisette Lisl Ljiljana
  Ljubica Ljubiša Loek Loeki Loekie Loisl Lonneke Loreen Lotje Lotti Loubna Lovis Lowie Ludger Ludo Luise Luitgard
  Luitpold Lulzim Lutgard Lutgart Luzia Maaike Maartje Machiel Madelief Madelon Madlaina Magda Mägi Magnus Mahdi Maher
  Mahmood Mahmoud Mahmud Maik Maike Maikel Majd Malaika Malak Malou Malte Malwine Mamadou Manja Manni Mareen Mareike
  Margareta Margaretha Margarethe Margit Margitta Margreet Margrit Margrith Mariama Mariëlle Marieluise Marietta
  Mariëtte Marija Marijana Marije Marijse Marike Marinko Marinus Mariska Marit Marita Marjet Marjo Marjolijn Marleen
  Marlen Marliese Marlijn Marlis Marloes Marlou Marlyn Marthe Martien Marwa Marwan Masoud Mattes Matthes Matthijs
  Matthis Matze Maxl Mazen Mechtild Mehdi Mehran Meindert Melek Melis Melitta Merhawit Merten Metin Mevlüt Michi Michl
  Mieke Miep Milica Miljana Milorad Miloš Milou Mimoun Minh Minna Mirjana Mirthe Mischa Mizzi Mladen Mohamad Mojtaba
  Momme Moni Moniek Monja Mostafa Mouna Mounia Mounir Moussa Muhamed Muhammet Muharrem Münevver Musa Mustapha Myrthe
  Nabil Nabila Nadescha Nadim Nadjib Naim Naïma Najat Najib Naoual Nasir Nasrin Nasrullah Nasser Natascha Natasja Navid
  Nazan Nazlı Necla Necmi Nedim Neele Nele Nelis Nenad Nermin Nermina Neslihan Nevin Ngoc Nicky Niclas Nicolai Nicolien
  Niek Nihat Nikolai Nikolaus Nikolina Niloufar Nizar Nneka Nolda Notburga Noud Noura Nuray Nurcan Nuri Nursel Nurten
  Odilia Okan Oktay Olli Oluwatobi Omid Ortrud Ortrun Ortwin Osama Oswald Otmar Ottfried Ottmar Ottokar Ouassim Ousmane
  Oussama Özcan Özge Özgür Parisa Patrice Peggy Perihan Petar Petronella Philine Philippa Phuong Pien Pieterjan
  Pieternel Pirmin Pleun Poldi Pouya Qasim Quirin Quirine Rachid Rachida Radjesh Radmila Raffael Rahel Rahim Raimund
  Rainald Ramin Randolf Rania Raoul Raphaela Rasha Ravish Rebekka Redouan Redouane Regine Regula Reimar Reimer Reinder
  Reinhardt Reinhild Reinhilde Reinholde Reinout Remo Renée Renske Resl Reto Riccarda Rieke Riekje Riet Rik Rinske Robbe
  Robbie Röbi Roeland Roelie Rogier Rommert Ronja Ronny Roosmarijn Rosalinde Rosanne Rosi Rosita Rosl Rösli Rouven Rowan
  Roya Rudi Ruedi Ruprecht Ruthline Ruthmila Ruurd Sadik Safiye Sahar Saïd Saïda Salim Salman Salome Samar Samer Sämi
  Sanneke Sarwar Schorsch Sebahat Sedat Selcuk Selçuk Selda Semere Semra Senad Seppe Seppl Seraina Serap Serdar Sergej
  Servet Sevda Severin Sevgi Seydou Shanti Sharda Shirin Shurandy Sibel Sibylla Siebrand Siebren Siegbert Siegesmund
  Sieghard Sieglinde Siegmar Siegmund Siegrid Siegrun Siets Sigmar Sigmund Sigrun Sigurd Silja Silvan Silvester Simonne
  Sina Sinan Sinem Siti Sjaan Sjef Sjoukje Slavica Slavko Slobodan Snežana Soerdjan Sofija Solveig Soufiane Soumaya
  Stanko Stef Steffl Stine Suat Sükrü Suleiman Susann Susi Suzan Swaantje Swantje Swen Sybren Sylke Sylvester Sytse
  Sytze Taalke Tabea Taha Tahir Tamina Tammo Tarek Tareq Tarik Tassilo Tatjana Tesfaye Teuntje Thaddäus Thanh Thekla
  Theodora Theres Theresia Thibau Thibaut Thies Thijmen Thorben Thorge Thorwald Tiemen Tijmen Tijs Tillmann Tilman
  Tilmann Timm Tine Titia Tjaart Tjalling Tjark Tjitske Tjorven Tobi Tomislav Tomke Tonnie Tönnies Tonny Torben Torge
  Traude Traudi Traudl Traute Trijn Trude Trudi Trudy Tuan Tülay Tuncay Tuncer Turgut Türkan Tygo Ubbo Ueli Uli Ulli Urs
  Ursel Ursina Urte Uschi Valeska Vedat Veerle Velimir Vevi Vibeke Vinzenz Violetta Vishal Vitus Vlado Volkhard Vreni
  Vroni Wael Walburga Waldtraut Walfried Walid Walli Walther Walti Waltraude Waltraut Wannes Wastl Wayan Wencke Wendela
  Wendelin Wenke Wenzel Wessel Wiard Wibke Wieke Wieland Wieteke Wietse Wigbert Wijnand Wilco Wilhelmine Wilhelmus Wilko
  Willeke Willemien Willfried Willibald Willibert Wiltrud Wineke Winnie Wladimir Wobke Wolfhard Wolfram Wopke Wout Wübke
  Xander Xaver Yannik Yasar Yasmina Yassin Yassine Yavuz Yeliz Yentl Yonas Yorick Younes Zafer Zahra Zaid Zakaria
  Zdravko Zeger Zeineb Zeki Želimir Željka Željko Zenzi Ziad Zineb Ziya Zlatko Zohra Zoran Zorica Zvonimir
  ${slavicFirstNames}
  ${iberianFirstNames}

  Abdelhamid Abdelilah Abdelkarim Abdelmajid Abdessamad Abdulkadir Abiy Adil Adwoa Afrim Ágnes Agron Ahmednur Aicha
  Aissatou Alassane Alemu Alfio Aljona Alyona Amadou Amela Amine Anand Anastasios Anatolij Anđela Anđelka Andrii Anett
  Aniek Anjo Anzhelika Apostolos Arben Ardit Arkadi Arlind Artan Artjom Arunee Assane Athanasios Avni Axelle Azem Aziza
  Badr Bahadır Bekele Bekim Béla Bep Berat Bereket Berfin Berhane Berivan Besim Besnik Beyza Biense Biljana
  Biniam Birsen Blagoje Blerim Boban Bojan Bojana Bouchra Boyko Božidar Branimir Bujar Burim Buse Cahit Calogero Carine
  Catalin Cătălin Cătălina Ceciel Ceren Ceyda Chadia Charalampos Chau Chayenne Cheikh Christos Çiğdem Cihan Ciwan
  Clasina Costin Csaba Cuong Daley Dardan Darinka Darko Daryna Davey Dechen Deqa Despina Diep Dilovan Dimitar Dimitrios
  Dimitris Djibril Dmitri Dmitrij Dmitry Doina Dolma Đorđe Dorin Doruk Dragica Dries Drita Driton Duc Dušica Ece Ecrin
  Egemen Egzon Eirini Eise Ekow Eleni Elira Elvan Elvir Emel Emina Emirhan Endre Endrit Enie Erkut Ermira Eros Erzsébet
  Evangelos Evgeni Evgenij Evi Eymen Eyob Fadumo Fatiha Fatna Fatos Fatoş Feike Feride Ferre Fiene Figen Fikret Filmon
  Florentina Florim Florin Flutura Fouad Freweyni Gamze Gennadij Gentiana Georgeta Georgi Georgios Gertjan Géza Ghizlane
  Giang Giorgos Girma Gizem Gonnie Gönül Gordana Gosse Grigori Gülbahar Gülden Gulistan Güllü Gülnur Gülsen Gülten
  Gürkan Guusta Gyula Hajar Halima Halit Hanae Handan Hanh Hanne Harmke Hashim Hassna Hessel Hêvî Hielke Hieu
  Hikmet Hilly Hristo Hung Husein Ibtissam Ihssane İlayda Ileana İlhan Iliass Ilir İlkay Imre Inna Ioan Ioanna Ioannis
  İpek Iqbal İrem Iryna Isaias Ismaël Ismahan Ivanka Ivaylo Izet Jacoline Jaimy Jalal János Jaqueline Jarne Jasna Jelmar
  Jenő Jewgeni Jinte Jolina Jopie Jovanka Juna Juri Jurriën Kaan Kaat Kadiatou Kamile Kannan Kaoutar Karlijne Katalin
  Kateryna Kavya Kawtar Keano Keno Khadra Khoa Kibrom Kobe Konstantinos Koosje Koray Kostas Kumaran Kushtrim Kwadwo
  Labinot Lahcen Laïla Lajos Lamia Lamine Larbi Laurențiu Lejla Leny Lenya Leutrim Levent Leya Lhamo Lida Lio Liridon
  Lirim Lizzy Ljubomir Ljudmila Lobsang Loïs Lolke Lotta Ludmilla Luljeta Lutgarde Luwam Lya Lyudmila Madée Maila Mailin
  Makbule Mamadi Marat Marietje Marijan Marinela Mathea Mats Mattis Mehari Mehtap Melia Melih Merita Meron Mesut Michail
  Mihret Mikhail Miklós Milaim Mileva Milka Miloud Minke Miodrag Mirsad Mirza Modou Momir Mouad Muamer Mücahit Müge
  Muhsin Mulugeta Munira Muzaffer Mykola Nadeschda Nagehan Naima Nalan Nasteho Nataliia Natalja Natalya Natnael Nazife
  Nazmiye Nebojša Necati Neda Nedžad Neriman Nesrin Nevenka Nevzat Nexhat Neyla Nezha Ngan Ngawang Nicoleta Nihad
  Nikolaj Nikolaos Nikos Nilgün Nilüfer Noa Nore Noureddine Nunzio Nuran Nurhan Nusret Nynke Octavian Oene Oğuz Oğuzhan
  Oksana Olcay Oleksandr Oleksii Olha Omayma Orçun Ouafa Oumar Ovidiu Öykü Ozan Özden Özgül Panagiotis Pavlo Pepijn
  Petru Petya Pino Piroska Plamen Polina Predrag Premtim Pytsje Qendrim Quan Quang Quinty Radu Raf Rajae Ramiz Ratko
  Refik Réka Remzi Rixt Rkia Roan Robel Robine Rojda Rojhat Rojin Romée Ronahi Rosette Rrezarta Rukiye Rumen Runa Ruslan
  Rustam Saadet Sabri Sadeta Safet Saida Salaheddine Saliha Sanae Sándor Sanela Sarita Saša Saynab Sead Seda Sekou
  Selami Selcan Selvam Sem Semiha Senada Senait Sergei Sergey Serhat Serhii Şêrko Serpil Sevil Sezen Sezgin Shanna
  Shkëlzen Shqipe Siham Sindy Siniša Siriporn Sivakumar Sjieuwke Sjoerdje Skender Slađana Smilla Snježana Solomiia
  Somchai Sonam Soukaina Souleymane Spyros Stavros Ștefan Stevan Suad Suada Şükran Şükrü Şule Supaporn Süreyya Suus
  Svetozar Svitlana Swetlana Sylvana Tadesse Tahar Tahsin Tamás Taner Tanvir Taoufik Taras Tarık Tashi Tayfun Tekle
  Teklit Tenzin Tetiana Teuta Thanasis Thao Theodoros Thera Thijn Thirza Thore Thushara Tialda Tidiane Tieme Tigist
  Tihomir Tijn Timea Timur Tirza Totò Touria Traian Trung Tsegay Tsjerk Tsvetan Tsvetelina Tuğçe Tülin Tünde Tuur Twan
  Uğur Vadim Vajèn Valdete Valentijn Valerij Valmir Valon Vasiliki Vasilis Vassilios Vasyl Veronie Vesela Veysel
  Viacheslav Victorita Vinh Viorel Vitali Vitalij Vjosa Vojislav Volodymyr Wanida Wijnie Willemijntje Winta Wjatscheslaw
  Wladislaw Wytze Xavi Xhevdet Yacouba Yakup Yamina Yana Yannis Yaroslav Yasmiin Yassir Yemane Yener Yevhen Yfke Yiğit
  Ylber Ylvi Ymkje Yohannes Yordanka Yousra Youssra Ytsje Yuliia Yurdagül Yuri Yusra Zakia Zamzam Zana Zdravka Željana
  Zeray Zerrin Zhanna Zijad Zlata Zoja Zoubida Zsuzsanna Zülfiye

  Adelbert Adolf Albin Aleid Almuth Aloys Amandus Ambros Anderl Annelen Anoek Antonius Ariëtte Arnhild Balduin Bartel
  Bartholomäus Bartl Berdina Berti Blasius Blerta Brunhild Burga Cäcilia Cäcilie Christoffer Clarien Clas Dagny
  Degenhard Desi Desley Dietgard Diether Dominikus Donatus Dorle Dorothe Eckehard Edelgard Editha Eefke Eelkje Egid
  Ehrenfried Eleonore Ellinor Emmely Emmeram Engelina Erdmute Erdmuthe Esmee Esmée Evchen Evertje Fidelis Finni
  Florentin Fredi Freerk Friedgard Friedhart Friedlinde Friedolf Gangolf Gebhard Gerfried Gerhart Gerta Gertie Gerty
  Gesina Giselher Gislinde Gotelind Gregorius Gretchen Gretl Gudula Gundel Guntram Hannchen Hannelies Hanni Hanno
  Hannsjörg Hanny Hartmuth Helfried Helmtrud Hendrien Herma Hermia Hetti Hilarius Hildrun Hippolyt Hulda Ignatius
  Ilsetraut Ingbert Ingeburg Ingetje Isidor Jaantje Jaïro Jaylano Jaylen Jeltje Jobst Jodok Jörgen Josje Karlmann Käte
  Käthchen Käthe Klaartje Klothilde Konradin Kreszenzia Kuno Kurti Lammert Leberecht Lenchen Leodegar Leonhardt Leontine
  Liborius Lidy Lienhard Lieselore Lijsbeth Lilo Lineke Linhard Loni Lottchen Ludolf Luzie Magdalene Malve Marga
  Mariechen Marietheres Mariken Markward Meinhard Meinolf Meinrad Minchen Nanni Nelli Nepomuk Olav Oswin Otfried Otti
  Ottomar Pankraz Paulinchen Pleunie Pleuntje Raimar Rainhard Reinald Rembert Rinie Riny Rochus Roderich Romuald Röschen
  Rosel Rosmarie Ruthild Ruurdje Senta Seppi Shayenna Siglinde Sigune Silvius Stanislaus Sunhild Swanhild Sybe Tetje
  Theobald Theophil Thimo Tilli Tjitse Traugott Trautel Trudchen Trudel Trutz Vigo Vinzent Volkher Vreneli Walburg
  Walpurga Waltrud Wernfried Wichard Wiepkje Wiltraud Winand Winfrid Wolfhart Wunibald Xaverl Yoram Zacharias Zäzilia
  Zwaantje

  Annamirl Anni Beppo Bogumila Dorli Doro Fannerl Fipsi Fredl Gidi Gusti Hannerl Irmi Josi Josy Loisi Marei
  Mariandl Nordin Oyinlola Pepi Poidl Regerl Reserl Rupi Schorschi Sefferl Vinz Wiggerl Xari Zenta

  Baukje Bodil Broder Doutzen Durkje Eabele Elsabe Feikje Fimke Foekje Fokje Geesje Gelske Gerbrich Gönke Gurbe Hark
  Harke Hedzer Hiske Ielkje Ikhlas Ingwer Jacobje Japke Jentje Jetze Jisk Jitske Jorinde Keike Kresten Lieuwe Lolle
  Lutske Lykke Marrit Marten Meinte Melf Merret Nahmen Nammen Nassim Nouhaila Oeds Piebe Reinou Rients Rinse Roelfien
  Ruerd Safouane Sijbren Sipke Sjirk Sönke Sünje Sytske Teake Telse Tjerk Tjorben Tsjalling Volquard Watse Wiebren Wobbe
  Yde Ynte Zakariya
`);

/** Names that are ordinary words, places or brands elsewhere, by the language in which they are met as names. */
const ownFirstNames: Readonly<Record<string, ReadonlySet<string>>> = {
  fr: frenchFirstNames,
  it: italianFirstNames,
  pt: wordSet(`
    Rê Fê Benê Nê Lê Jô Cacau Duca Dora
    Céu Natividade Jurema Hebe Diamantino Hermano Hellen Helô Neri Nidia
    Assunção Augusta Bebeto Beca Becas Bel Bento Betão Betinho Beto Bia Bibi Bitó Bruninha Bruninho Cacá Cadu Carlão
    Carlinha Carlinhos Carminha Caró Chica Chico Chiquinha Chiquinho Ciça Cida Cidinha Clau Conceição Cris Cristiana
    Custódia Custódio Dani Déa Deco Dedé Déia Delfim Didi Dinho Dito Domingos Duda Dudu Edinho Edu Esperança Fabinho
    Fê Felicidade Felipinho Fernandinha Fernandinho Flavinha Flavinho Graça Graciosa Guga Gui Guida Guidinha Guto Ju
    Juju Julinha Julinho Juninho Júnior Kaká Kika Kiki Kiko Lalá Leninha Léo Lipa Lita Lu Luizão Luizinho Lulu Malu
    Manelinho Manu Marcão Marcinha Marcinho Mari Mariazinha Marquinhos Mena Micas Milu Mimi Nanda Nandinha Nando
    Neco Nelinha Nelinho Nelito Nelo Ninha Nini Nocas Nonô Nuninho Paulão Paulinha Paulinho Pedrinho Pedrocas
    Piedade Purificação Quinho Quinzinho Rafa Rafinha Renatinha Renatinho Ricardinho Rô Robertinho Robinho Rosário
    Sandrinha Sãozinha Serginho Silvinha Silvinho Socorro Soninha Susaninha Tatá Tati Teca Tereca Tião Tiãozinho
    Tininha Titi Tito Tonho Tonico Toninha Toninho Tónio Tuca Vandinha Vava Vavá Vicentinho Vitinho Vitória Vivi
    Xana Xande Xandinho Xica Xico Zé Zeca Zeza Zezé Zezinha Zezinho Zico Zito Zizi Zuca
  `),
  es: wordSet(`
    Coni Cote Vale Cony Pauli Mili Maca Nacha Paulita Jose Ro Caro
    Angelito Cielo Emperatriz Evita Filo Fide Juli Bauti Maruja Mariona Melba Milady Nidia Pep Remei Roc Salvi Prisciliano Tecla
    Agus Ale Álex Ander Angustias Asun Asunción Augusta Belu Benja Berni Bienvenida Bienvenido Cami Candelaria
    Caridad Carlitos Caro Cata Ceci Chabela Chari Charly Charo Chavela Chayo Chela Chelo Chema Chente Chepe Chon
    Chucho Chus Chuy Concha Conchi Consolación Coral Covadonga Cris Curra Curro Custodia Custodio Dami Dani Delfi
    Delfín Edu Emi Encarni Esperanza Euge Fabi Facu Fede Felicidad Fer Fito Flopi Fran Franki Gabo Gaby Gonza Goyo
    Guille Gus Gusti Inma Isi Itzi Javi Joselu Josemi Josete Josi Juampi Juanca Juancar Juancho Juanfran Juani
    Juanma Juanpe Kari Kata Katy Kike Kiko Lalo Lauri Lauti Leti Licha Lichi Lito Loles Loli Lolita Lolo Loren Luchi
    Lucho Luisito Luisma Luismi Luli Majo Malu Manu Marga Mari Mariajo Maribí Marimar Maripili Marivi Mariví Martu
    Maru Mati Mauri Maxi Meche Mechi Meli Memo Merche Mica Migue Miguelito Miki Moni Nacho Nando Nano Nati Natividad
    Naty Neus Nieves Nil Nuri Ona Pablito Pachi Paco Panchito Pancho Paqui Paquita Pato Patri Patxi Paty Pau Paulita
    Pedrito Pepa Pepe Pepelu Pepi Pepita Pepito Pere Perico Piedad Pili Pol Poncho Presentación Puri Purificación
    Queta Quico Quino Quique Rafa Rafita Rami Reme Remedios Reyes Rober Rochi Roci Romi Rosi Salva Samu Santi Sari
    Seba Sebas Silvi Socorro Sofi Sole Susi Tato Tavo Techi Tencha Tere Tincho Tita Titi Tito Tomi Toñi Toñín Toñita
    Toño Trini Trinidad Tuto Txus Uri Valen Valu Vane Vero Viqui Virgi Visitación Vitín Vivi Yani Yeni Yesi Yessi
    Yola Yoli
  `),
  en: wordSet(`
    Abi Ayo Beau Bella Belle Demi Elle Harrison Ira Jackson Jed Kat Kerry Len Lila Lloyd Mel Mina Mitchell Neo Norma Octavia
    Reg Roma Sal Shan Shona Stewart Tia Tuan Una
  `),
  de: wordSet(`
    Awa Bahar Baran Bas Beat Beni Bo Can Falk Flo Gero Grit Hein Ina Iman Issa Jule Konny Lasse Lore Lou Manu Maxi Nada Noor Nour
    Oda Olli Omer Onur Peer Rami Ranja Reem Reni Resi Reza Rico Rima Saad Sabah Said Sefa Sita Sivan Stella Tilda Till Uli
    Ulli Umut
  `),
  nl: wordSet(`
    Ans Baran Bas Bavo Bo Cor Demi Fem Fien Floor Goos Guus Hein Hinke Iman Ina Joke Koos Leen Lien Lies Lore Lou Manu Mees
    Mien Miel Nel Noor Nour Omer Pien Pol Puck Reza Rico Rien Rinke Roos Saad Saar Sabah Senna Said Siem Sien Staf Stan Stella Tiny
    Trees Umut Ward Wies
  `),
};

/**
 * Holds the finished set for each language string that has been asked for, for as long as the
 * module lives. It starts empty, so a joined set costs nothing until its language is first needed,
 * and joining thousands of names happens once per language instead of on each call. Entries are
 * not dropped or rebuilt: the name lists are constants, so a set that is stored once stays right.
 * Code that made the lists changeable at run time would also have to clear this map.
 */
const byLanguage = new Map<string, ReadonlySet<string>>();

/** The first names that are sure in texts of a language. */
export function firstNamesIn(language: string): ReadonlySet<string> {
  // This is undefined at run time for a language with no entry, such as "pl", although the
  // declared Record type suggests that there is always a set; the check on own below depends on
  // that. The key must match exactly: "pt" finds the Portuguese extras, while "PT" or "pt-BR"
  // finds nothing and ends up with the shared set alone.
  const own = ownFirstNames[language];
  // Spanish and Portuguese share one list of diminutives, kept apart from their own sets so that
  // it need not be written twice. Other languages get an empty array, which lets the spread below
  // work without a further case. The diminutives are used only where own exists, which holds for
  // both "es" and "pt"; adding a language to this condition without giving it an entry in
  // ownFirstNames would have no effect.
  const diminutives = language === 'es' || language === 'pt' ? iberianDiminutives : [];
  // A stored set wins, so the joining on the right runs only on the first request for a language.
  // For "pt" it copies the shared names, the Portuguese extras and the diminutives into a new Set;
  // for "de" it copies the shared names and the German extras, with nothing from the empty array.
  // For "pl" there are no extras, so the shared set itself is used and no copy is made. Joining
  // into a new Set matters: adding to firstNames instead would let words such as the Portuguese
  // "Esperança" or the German "Till" count as sure names in every language. Names found in more
  // than one source, such as "Mari" under both "pt" and "es", cannot clash, since the order of the
  // spreads has no bearing on membership.
  const names = byLanguage.get(language) ?? (own ? new Set([...firstNames, ...own, ...diminutives]) : firstNames);
  // This runs on each call, not just the first. On a later call it puts back the same object that
  // was just read, which changes nothing and saves a separate branch for the first call. A
  // language without extras is stored too, so several such keys can point to the one shared set.
  byLanguage.set(language, names);
  // Callers get the stored object, not a copy, and for a language without extras that object is
  // firstNames itself. It must therefore be treated as read-only, as the return type says: a name
  // added through a cast would show up in later calls for the same language, and in the case of
  // the shared set also in each joined set that is built afterwards. Repeated calls with one
  // language return the identical object, so calling this inside a loop costs little more than two
  // lookups and a store.
  return names;
}
