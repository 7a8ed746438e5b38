-- What bars the way into a place, and how to get past it: a tool or its tag, whether it is used up, energy, minutes.
-- The hardest also open for an advert, where there are any.
return {
{id= "plank_door",nameId= {"city","plank_door"},imageFile= "door",exp= 10,methodList= {
	{energy= 12,spendTime= 20},{"crowbar_tag",energy= 4,spendTime= 6,imageFile= "crowbar"},{"axe_tag",energy= 6,spendTime= 8,imageFile= "axe"}}},
{id= "glass_door",nameId= {"city","glass_door"},imageFile= "entry_door",exp= 10,methodList= {
	{energy= 8,spendTime= 10},{"crowbar_tag",energy= 3,spendTime= 4,imageFile= "crowbar"}}},
{id= "chain",nameId= {"city","chain_lock"},imageFile= "gate",exp= 15,rareAdd= 0.02,methodList= {
	{"hacksaw_tag",energy= 6,spendTime= 15,imageFile= "hacksaw"},{"crowbar_tag",energy= 9,spendTime= 12,imageFile= "crowbar"},{energy= 20,spendTime= 40}}},
{id= "barrier",nameId= {"city","barrier"},imageFile= "barricade",exp= 15,methodList= {
	{energy= 14,spendTime= 20},{"crowbar_tag",energy= 5,spendTime= 8,imageFile= "crowbar"},{"hacksaw_tag",energy= 5,spendTime= 12,imageFile= "hacksaw"}}},
{id= "wire_fence",nameId= {"city","wire_fence"},imageFile= "wire",exp= 15,methodList= {
	{"hacksaw_tag",energy= 5,spendTime= 10,imageFile= "hacksaw"},{"tools_tag",energy= 4,spendTime= 8,imageFile= "pincers"},{energy= 18,spendTime= 30}}},
{id= "garage_door",nameId= {"city","garage_door"},imageFile= "garage",exp= 20,rareAdd= 0.03,methodList= {
	{"crowbar_tag",energy= 10,spendTime= 15,imageFile= "crowbar"},{"hacksaw_tag",energy= 8,spendTime= 20,imageFile= "hacksaw"},{energy= 25,spendTime= 50}}},
{id= "rubble",nameId= {"city","rubble"},imageFile= "rubble",exp= 20,rareAdd= 0.03,methodList= {
	{"shovel_tag",energy= 14,spendTime= 30,imageFile= "shovel"},{energy= 30,spendTime= 90},{"gunpowder_grenade",true,energy= 2,spendTime= 3,imageFile= "explosive",shopId= "grenade_popup"}}},
{id= "freight_car",nameId= {"city","freight_car"},imageFile= "crate",exp= 20,rareAdd= 0.03,methodList= {
	{"crowbar_tag",energy= 9,spendTime= 12,imageFile= "crowbar"},{"hacksaw_tag",energy= 8,spendTime= 18,imageFile= "hacksaw"},{energy= 24,spendTime= 45}}},
{id= "iron_door",nameId= {"city","iron_door"},imageFile= "steel_door",exp= 25,rareAdd= 0.04,methodList= {
	{"crowbar_tag",energy= 14,spendTime= 20,imageFile= "crowbar"},{"hacksaw_tag",energy= 10,spendTime= 30,imageFile= "hacksaw"},{energy= 35,spendTime= 80}}},
{id= "ship_hatch",nameId= {"city","ship_hatch"},imageFile= "hatch",exp= 25,rareAdd= 0.04,methodList= {
	{"tools_tag",energy= 8,spendTime= 15,imageFile= "pincers"},{"crowbar_tag",energy= 14,spendTime= 20,imageFile= "crowbar"},{energy= 35,spendTime= 80}}},
{id= "oak_gate",nameId= {"city","oak_gate"},imageFile= "gate",exp= 25,rareAdd= 0.04,methodList= {
	{"axe_tag",energy= 16,spendTime= 25,imageFile= "axe"},{"crowbar_tag",energy= 15,spendTime= 22,imageFile= "crowbar"},{energy= 35,spendTime= 90}}},
{id= "mine_gate",nameId= {"city","mine_gate"},imageFile= "grating",exp= 25,rareAdd= 0.04,methodList= {
	{"hacksaw_tag",energy= 10,spendTime= 25,imageFile= "hacksaw"},{"crowbar_tag",energy= 15,spendTime= 20,imageFile= "crowbar"},{energy= 34,spendTime= 80}}},
{id= "hangar_gate",nameId= {"city","hangar_gate"},imageFile= "garage",exp= 30,rareAdd= 0.05,methodList= {
	{"crowbar_tag",energy= 16,spendTime= 25,imageFile= "crowbar"},{"tools_tag",energy= 10,spendTime= 25,imageFile= "pincers"},{energy= 38,spendTime= 90}}},
{id= "container",nameId= {"city","container"},imageFile= "lockers",exp= 30,rareAdd= 0.05,methodList= {
	{"hacksaw_tag",energy= 12,spendTime= 30,imageFile= "hacksaw"},{"crowbar_tag",energy= 18,spendTime= 25,imageFile= "crowbar"},{energy= 40,spendTime= 100}}},
{id= "steel_door",nameId= {"city","steel_door"},imageFile= "steel_door",zoneLevel= 2,exp= 40,rareAdd= 0.07,worthAdd= 15,methodList= {
	{"tools_tag",energy= 14,spendTime= 35,imageFile= "pincers"},{"gunpowder_grenade",true,energy= 3,spendTime= 5,imageFile= "explosive",shopId= "grenade_popup"},{"hacksaw_tag",energy= 22,spendTime= 60,imageFile= "hacksaw"},
	{adId= "lock",imageFile= "tv",x= 0,y= 0.35}}},
{id= "safe",nameId= {"city","safe"},imageFile= "safe",zoneLevel= 2,exp= 45,rareAdd= 0.1,worthAdd= 25,methodList= {
	{"tools_tag",energy= 16,spendTime= 45,imageFile= "pincers"},{"gunpowder_grenade",true,energy= 3,spendTime= 5,imageFile= "explosive",shopId= "grenade_popup"},
	{adId= "lock",imageFile= "tv"}}},
{id= "code_door",nameId= {"city","code_door"},imageFile= "elevator",zoneLevel= 3,exp= 90,rareAdd= 0.1,worthAdd= 25,methodList= {
	{"tools_tag",energy= 12,spendTime= 40,imageFile= "pincers"},{"gunpowder_grenade",true,mult= 2,energy= 4,spendTime= 6,imageFile= "explosive",shopId= "grenade_popup"},
	{adId= "lock",imageFile= "tv"}}},
{id= "blast_door",nameId= {"city","blast_door"},imageFile= "vault",zoneLevel= 4,exp= 160,rareAdd= 0.14,worthAdd= 40,methodList= {
	{"gunpowder_grenade",true,mult= 3,energy= 5,spendTime= 10,imageFile= "explosive",shopId= "grenade_popup"},{"tools_tag",energy= 30,spendTime= 120,imageFile= "pincers"},
	{adId= "lock",imageFile= "tv"}}}
}
