-- The palette of decor in the editor of battle maps.
return {
  editorCategoryTable= {
    nature= {
      {groupId= "nature_1", groupName= "Природа", terrainList= {1, 2, 3}},
    },
  },
}
