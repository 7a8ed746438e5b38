return {
noAdverts= "デスクトップ版に広告はない。物語を進めるのにも必要ない。",
noAdvertsShort= "広告なし",
inet_for_ad= "広告にはサーバーへの接続が必要だ。",
wait_for_load_ad= "広告を読み込み中",
wait_for_ad= "次の広告まで",
adInfoTitle= "広告を見ると景品がひとつもらえる",
offer_common_1= {name= "あなた宛ての小包", text= "ここを通ると知っていた者がいる。代金は要らない。"},
offer_common_2= {name= "取り置きの品", text= "商人が売り台の下に取っておいてくれた。長くは待ってくれない。"},
}
