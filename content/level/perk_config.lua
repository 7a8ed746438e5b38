return {
  defaultPerk= {actionTable= {cancel= {{needEventCurrency= {{"caps", 30}}}}, refresh= {{needEventCurrency= {{"caps", 30}}}}}},
}
