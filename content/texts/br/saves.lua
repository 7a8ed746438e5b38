return {
saves= {
  unreadableHere= "Este jogo salvo não pode ser lido. Se você usar a cópia da nuvem, o arquivo fica na pasta com \".damaged\" no fim do nome.",
  unreadable= "Este jogo salvo não pode ser lido: está danificado, é de outra conta ou foi copiado sem a chave.\n\n<file>\n\nSe houver cópia na nuvem, ela será oferecida ao continuar. Para mover um jogo, copie a pasta inteira. Se você começar um novo jogo, o arquivo fica na pasta com \".damaged\" no fim do nome.",
  locked= "O jogo não consegue abrir este arquivo:\n\n<file>\n\nNada foi alterado. Veja se o arquivo pertence a você e se o disco está conectado e tente de novo.",
  unwritable= "O jogo não consegue gravar nesta pasta:\n\n<folder>\n\nVeja se a pasta pertence a você e se o disco está conectado e tente de novo.",
  setAside= "Um arquivo não pôde ser lido. Ele não foi sobrescrito e está guardado aqui:\n\n<file>\n\nSe uma cópia mais antiga tomou o lugar dele, pode faltar o que você jogou por último.",
  serverDamaged= "Este arquivo está danificado, e o jogo ficou sem servidor:\n\n<file>\n\nCopie-o de novo do computador do servidor, ou tire-o da pasta para jogar com o servidor do próprio jogo.",
  notMigrated= "Este jogo salvo é de uma versão antiga e não pôde ser atualizado. O arquivo não foi alterado.",
  tooLargeForCloud= "Este jogo salvo é grande demais para a nuvem, que não guarda mais cópias novas. Neste aparelho ele é salvo como sempre. Para ter uma cópia, feche o jogo e copie a pasta dele.",
  inUse= "O jogo já está aberto com os arquivos de <folder>. Continue naquela janela ou feche-a primeiro.",
},
}
