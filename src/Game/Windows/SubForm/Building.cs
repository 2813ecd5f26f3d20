using data;

namespace form;

// Windows in which the player chooses what to build.
public partial class SubForm
{
	/// <summary>What is built on: the camp while it is open, and else the shop.</summary>
	public MapFormBase BuiltMap => apdat_.ExistForm(apdat_.frmGame_) ? apdat_.frmGame_ : apdat_.frmShop_;

	/// <summary>Can the player have one more? If not, a message says what is missing.</summary>
	public bool CheckBuild(ChipModel model)
	{
		if (!CheckBuild(model.name_, model.IsStock() && model.GetStockNum() == 0, model.GetSmallestBuildPrice()))
			return false;
		if (model.GetBuildKenkyuuPt().TrueForAll(cost => apdat_.GetKenkyuuPt(cost[0]) >= cost[1]))
			return true;
		Push(LT("研究ポイントが足りません。"));
		return false;
	}

	/// <inheritdoc cref="CheckBuild(ChipModel)"/>
	public bool CheckBuild(KukakuData site) =>
		CheckBuild(site.name_, site.Check(KukakuData.FLAG_UNIQUE) && site.GetStockNum() == 0, site.GetBuildPrice());

	/// <summary>Lets the player place it on the map.</summary>
	public void Build(ChipModel model)
	{
		if (BuiltMap.BuildMode(model, -1))
			GoToMap();
	}

	/// <inheritdoc cref="Build(ChipModel)"/>
	public void Build(KukakuData site)
	{
		if (apdat_.frmGame_.BuildKukakuMode(site, true, -1))
			GoToMap();
	}

	/// <summary>Closes all windows. What the player has seen in them isn't new any more.</summary>
	public void GoToMap()
	{
		ForgetNew();
		apdat_.RemoveAllSubForms();
	}

	/// <summary>The player has seen what there is to build.</summary>
	public static void ForgetNew()
	{
		UpdateChipModelNew();
		UpdateKukakuDataNew();
		UpdateItemDataNew();
	}

	private bool CheckBuild(string name, bool isUsedUp, int price)
	{
		if (!isUsedUp && apdat_.CheckMoney(price))
			return true;
		Push(isUsedUp ? LT("これ以上建てられません\n在庫を増やすか、既存の<0>を撤去してください", name) : LT("建築費が足りません"));
		return false;
	}
}
