-- The palette of the editor of battle maps.
return {
  editorCategoryTable= {
    battle_snow= {
      {groupId= "snow_1", groupName= "Снег 1", terrainList= {1, 2, 3, 4, 5, 33}},
      {groupId= "snow_2", groupName= "Снег 2", terrainList= {7, 8, 9, 10, 11, 12}},
      {groupId= "snow_3", groupName= "Снег 3", terrainList= {1, 2, 3, 4, 5, 12}},
      {groupId= "snow_4", groupName= "Снег 4", terrainList= {7, 8, 9, 10, 11, 12}},
    },
    battle_boss= {
      {groupId= "snow_1", groupName= "Босс 1", terrainList= {1, 2, 3, 4, 5, 6}},
      {groupId= "snow_2", groupName= "Босс 2", terrainList= {7, 8, 9, 10, 11, 12}},
      {groupId= "snow_3", groupName= "Босс 3", terrainList= {1, 2, 3, 4, 5, 6}},
      {groupId= "snow_4", groupName= "Босс 4", terrainList= {7, 8, 9, 10, 11, 12}},
    },
  },
}
