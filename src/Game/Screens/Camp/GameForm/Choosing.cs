using data;
using game;
using map;
using map.effect;
using ui;
using zorva.framework.map.objects;
using zorva.vessa.surface;

namespace form;

// The player chooses a visitor, a site or a facility.
public partial class GameForm
{
	/// <summary>The visitor at a point of the world, or null. Whoever sleeps or is at home isn't touched.</summary>
	public Human GetHuman(int x, int y) =>
		FindVisitor(world_.GetObjects<Human>(), x, y, static human => human.Visible() && human.state_ == Human.STATE_NORMAL);

	/// <summary>The visitor at the cursor, or null.</summary>
	public Human GetCurCellHuman() =>
		FindVisitor(world_.GetObjects<Human>(), world_.Cursor.X, world_.Cursor.Y, static human => human.Visible());

	protected override MapObject GetVisitorAtCursor() => GetCurCellHuman();

	protected override void TouchMap(TouchEvent e)
	{
		if (GetHuman(e.x, e.y) is { } human)
		{
			onTouchHuman_ = human;
			MyEffect.AddHuman(human);
		}
		else
			base.TouchMap(e);
	}

	protected override void Choose()
	{
		if (onTouchHuman_ is Human human)
			Choose(human);
		else if ((onTouchChip_ ?? GetCursorChip()) is { } chip)
			Choose(chip);
	}

	/// <summary>First the view follows a visitor, then a window tells about him.</summary>
	private void Choose(Human human)
	{
		if (world_.Camera.FollowTarget != human)
			world_.Camera.SetFollowTarget(human, 1, 6, 0);
		else if (human.type_ == Human.TYPE_CUSTOMER && !human.GetCharacter().Check(Character.FLAG_GUIDE) && human != map_.syoutaiHuman_)
			Push(new SubForm(SubForm.TYPE_CUSTOMER_INFO) { dataList_ = new DataList(0, DataPack.Make(human.GetCharacter())) });
	}

	private void Choose(MapChip chip)
	{
		if (chip.GetKukaku() is { } plot)
			Push(new SubForm(SubForm.TYPE_KUKAKU_INFO) { value1_ = map_.KukakuList.IndexOf(plot) });
		else if (!map_.CheckLot2(chip.Xi, chip.Yi) || !chip.Check(ChipModel.FLAG_SELECT) || chip.Model.IsCampChipModel())
			return;
		else if (chip.Model.type_ == ChipModel.TYPE_JAMAMONO)
			Push(new SubForm(SubForm.TYPE_BUILD_INFO) { mapchip_ = chip }, answer =>
			{
				if (answer.result_ != -1)
					ClearObstacle(chip);
			});
		else if (chip.Model.state_ == ChipModel.STATE_FINDED)
			Push(new SubForm(SubForm.TYPE_BUILD_INFO) { mapchip_ = chip });
	}
}
