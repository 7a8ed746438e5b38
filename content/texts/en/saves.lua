return {
saves= {
  unreadableHere= "This save can't be read. If you take the cloud copy, the file stays in the folder with \".damaged\" added to its name.",
  unreadable= "This save can't be read: it is damaged, belongs to another account, or was copied here without its key.\n\n<file>\n\nIf the cloud has a copy, you will be offered it when you continue. To move a game, copy its whole folder. If you start a new game, the file stays in the folder with \".damaged\" added to its name.",
  locked= "The game can't open this file:\n\n<file>\n\nNothing has been changed. See whether the file belongs to you and its disk is connected, then try again.",
  unwritable= "The game can't write to this folder:\n\n<folder>\n\nSee whether the folder belongs to you and its disk is connected, then try again.",
  setAside= "A file could not be read. It was not written over, and is kept here:\n\n<file>\n\nIf an older copy has taken its place, your latest progress may be missing.",
  serverDamaged= "This file is damaged, so the game has no server now:\n\n<file>\n\nCopy it again from your server's machine, or remove it to play with the server built into the game.",
  notMigrated= "This save comes from an older version of the game and could not be brought up to date. Its file has not been changed.",
  tooLargeForCloud= "This save is too large for the cloud, which keeps no new copy of it. On this device it is saved as always. To keep a copy, close the game and copy its folder.",
  inUse= "The game is already running with the saves in <folder>. Go on in that window, or close it first.",
},
}
