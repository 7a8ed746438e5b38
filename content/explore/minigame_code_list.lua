-- Code locks, the easiest first: the keys that each has, and what opens it. The letters look alike in both alphabets.
return {
  {id= "locker", charList= {"1", "2", "3", "4", "5", "6"}, codeList= {"4", "2", "5"}},
  {id= "mailbox", charList= {"1", "2", "3", "4", "5", "6"}, codeList= {"3", "6", "1"}},
  {id= "garage", charList= {"1", "2", "3", "4", "5", "6"}, codeList= {"5", "5", "2"}},
  {id= "shed", charList= {"1", "2", "3", "4", "5", "6", "7"}, codeList= {"7", "1", "6"}},
  {id= "suitcase", charList= {"0", "1", "2", "3", "4", "5", "6", "7", "8", "9"}, codeList= {"9", "0", "7"}},
  {id= "cashbox", charList= {"1", "2", "3", "4", "5", "6"}, codeList= {"2", "6", "4", "1"}},
  {id= "pharmacy", charList= {"1", "2", "3", "4", "5", "6"}, codeList= {"5", "1", "5", "3"}},
  {id= "entrance", charList= {"1", "2", "3", "4", "5", "6", "7", "8"}, codeList= {"3", "8", "7", "2"}},
  {id= "armoury", charList= {"1", "2", "3", "4", "5", "6", "7", "8"}, codeList= {"6", "1", "4", "6"}},
  {id= "safe", charList= {"0", "1", "2", "3", "4", "5", "6", "7", "8", "9"}, codeList= {"8", "3", "0", "5"}},
  {id= "switchboard", charList= {"A", "B", "C", "E", "H", "K"}, codeList= {"K", "A", "C", "E"}},
  {id= "laboratory", charList= {"A", "B", "C", "E", "H", "K", "M", "P"}, codeList= {"M", "B", "H", "M"}},
  {id= "bunker", charList= {"1", "2", "3", "4", "5", "6", "7", "8"}, codeList= {"4", "7", "2", "1", "8"}},
  {id= "vault", charList= {"0", "1", "2", "3", "4", "5", "6", "7", "8", "9"}, codeList= {"6", "0", "3", "9", "4"}},
  {id= "silo", charList= {"A", "B", "C", "E", "H", "K", "M", "P", "T", "X"}, codeList= {"T", "X", "A", "K", "T"}},
}
