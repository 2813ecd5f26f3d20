using data;
using game;
using map;
using zorva.vessa.type;

namespace form;

// Laying out sites, and moving them.
public partial class GameForm
{
	/// <summary>The kind of site that is being laid out or carried, or null.</summary>
	public KukakuData buildKukaku_;

	private bool IsEditingPlot => state_ == STATE_BUILD_KUKAKU || state_ == STATE_REPLACE_KUKAKU;

	/// <summary>The site that is carried, or null.</summary>
	private Kukaku CarriedPlot => state_ == STATE_REPLACE_KUKAKU ? map_.GetKukaku(replaceFrom_.Xi, replaceFrom_.Yi, false) : null;

	protected override bool CanRotate => IsEditingPlot ? buildKukaku_.BuildingModel?.Core.CheckRotate() ?? buildKukaku_.refId_ != -1 : base.CanRotate;

	/// <summary>Begins to lay out sites of a kind.</summary>
	/// <param name="clear">Is it a new one? Else it is being moved.</param>
	/// <param name="buildFrame">How its lodging stands; -1 for as it is by itself.</param>
	public bool BuildKukakuMode(KukakuData kukaku, bool clear, int buildFrame)
	{
		buildKukaku_ = kukaku;
		return BeginEdit(
			clear ? STATE_BUILD_KUKAKU : STATE_REPLACE_KUKAKU, kukaku.GroundModel ?? kukaku.WallModel,
			buildFrame == -1 ? kukaku.BuildingModel?.frame_ ?? 0 : buildFrame, clear ? Location.Null : replaceFrom_);
	}

	/// <summary>Begins to move a site.</summary>
	public bool ReplaceKukakuMode(Kukaku from)
	{
		MapChip anchor = map_.Mapchips[from.Yi][from.Xi];
		replaceFrom_ = new Location(from.Xi, from.Yi, 0);
		return BuildKukakuMode(from.data_, false, anchor.ModelId == from.data_.buildingModel_ ? anchor.Frame : -1);
	}

	/// <summary>A site without a lodging is turned by taking the kind that lies crosswise.</summary>
	public override void Rotate()
	{
		if (!IsEditingPlot)
			base.Rotate();
		else if (buildKukaku_.BuildingModel?.Core is { } lodging)
			Turn(GetNextFrame(lodging, buildFrame_));
		else if (KukakuData.Find(buildKukaku_.refId_) is { } crosswise)
		{
			buildKukaku_ = crosswise;
			Turn(0);
		}
	}

	protected override Rect GetEditedCells()
	{
		if (IsPicking && GetCursorChip()?.GetKukaku() is { } plot)
			return GetCells(plot);
		if (!IsEditingPlot)
			return base.GetEditedCells();
		Location cell = GetCursorLocation();
		return GetPlacedCells(cell.Xi, cell.Yi);
	}

	protected override Rect GetPlacedCells(int xi, int yi)
	{
		if (!IsEditingPlot)
			return base.GetPlacedCells(xi, yi);
		(int width, int height) = (buildKukaku_.GetWidthNum(), buildKukaku_.GetHeightNum());
		return new Rect(xi - width + 1, yi - height + 1, width, height);
	}

	protected override void Confirm()
	{
		if (!IsEditingPlot)
			base.Confirm();
		else if (GetCursorChip() is { } chip && state_ == STATE_BUILD_KUKAKU)
			BuildPlot(chip);
		else if (GetCursorChip() is { } place)
			PutDownPlot(place);
	}

	protected override void PickUp(MapChip chip)
	{
		if (chip.GetKukaku() is not { } plot)
			base.PickUp(chip);
		else if (plot == map_.syoutaiKukaku_)
			Push(LT("ツアー予定地のため\n配置換えできません。"));
		else
		{
			Hold(map_.Mapchips[plot.Yi][plot.Xi]);
			ReplaceKukakuMode(plot);
		}
	}

	private void BuildPlot(MapChip chip)
	{
		KukakuData kind = buildKukaku_;
		int price = kind.GetBuildPrice();
		if (!Check(chip, price))
			return;
		BuildBefore();
		map_.BuildKukaku(chip.Xi, chip.Yi, kind, buildFrame_, true);
		apdat_.SubMoney(price);
		apdat_.PlaySe(R.Sound.SECCHI);
		kind.new_ = false;
		RememberBuilt(chip);
		BuildAfter();
		bool isLast = kind.Check(KukakuData.FLAG_UNIQUE) && kind.SubStockNum(1, false) == 0;
		bool isFirst = EventData.data[EventData.ID_HAZIMETE_SETTI_KANRYOU].CheckAndExecute(null, null);
		if (isLast || isFirst)
			EndEdit();
	}

	/// <summary>Whoever stays there leaves. Where it was, it costs nothing.</summary>
	private void PutDownPlot(MapChip chip)
	{
		Kukaku plot = CarriedPlot;
		MapChip anchor = map_.Mapchips[plot.Yi][plot.Xi];
		bool isTurned = buildKukaku_ != plot.data_ || plot.data_.BuildingModel != null && anchor.Frame != buildFrame_;
		if (chip != anchor || isTurned)
		{
			int price = plot.data_.GetReplacePrice();
			if (!Check(chip, price))
				return;
			BuildBefore();
			SendGuestsAway(plot);
			map_.RemoveKukaku(plot.Xi, plot.Yi, true);
			map_.BuildKukaku(chip.Xi, chip.Yi, buildKukaku_, buildFrame_, true).RecordTotalSyukuhakuNum = plot.RecordTotalSyukuhakuNum;
			apdat_.SubMoney(price);
			BuildAfter();
		}
		apdat_.PlaySe(R.Sound.SECCHI);
		PutBack();
	}

	private void RemovePlot(Kukaku plot)
	{
		if (plot.data_.Check(KukakuData.FLAG_UNIQUE))
			plot.data_.AddStockNum(1);
		ShowSmoke(map_.Mapchips[plot.Yi][plot.Xi]);
		SendGuestsAway(plot);
		map_.RemoveKukaku(plot.Xi, plot.Yi, true);
	}

	private void SendGuestsAway(Kukaku plot)
	{
		foreach (Home home in map_.HomeList.FindAll(home => home.GetKukaku() == plot))
			home.Owner?.ReturnExit(true, false);
	}
}
