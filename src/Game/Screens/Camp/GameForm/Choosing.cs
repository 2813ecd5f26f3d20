using System.Linq;
using data;
using game;
using map;
using map.effect;
using zorva.framework.map.objects;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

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
		{
			base.TouchMap(e);
			onTouchChip_ = FindSubject(onTouchChip_, e.x, e.y);
		}
	}

	protected override void Choose()
	{
		if (onTouchHuman_ is Human human)
			Choose(human);
		else if ((onTouchChip_ ?? GetCursorChip()) is { } chip)
			Choose(IsKeyMode() ? chip : FindSubject(chip, world_.Cursor.X, world_.Cursor.Y));
	}

	/// <summary>First the view follows a visitor, then a window tells about him.</summary>
	private void Choose(Human human)
	{
		if (world_.Camera.FollowTarget != human)
			world_.Camera.SetFollowTarget(human, 1, 6, 0);
		else if (human.type_ == Human.TYPE_CUSTOMER && !human.GetCharacter().Check(Character.FLAG_GUIDE) && human != map_.syoutaiHuman_)
			Push(SubForm.MakeGuestInfo([human.GetCharacter()]));
	}

	private void Choose(MapChip chip)
	{
		if (!CanTell(chip))
			return;
		if (chip.GetKukaku() is { } plot)
			Push(SubForm.MakeSiteInfo(plot));
		else if (chip.Model.type_ == ChipModel.TYPE_JAMAMONO)
			Push(SubForm.MakeFacilityInfo(chip), answer =>
			{
				if (answer.result_ != -1)
					ClearObstacle(chip);
			});
		else
			Push(SubForm.MakeFacilityInfo(chip));
	}

	/// <summary>Is there a window about what stands on a cell?</summary>
	private bool CanTell(MapChip chip) =>
		chip?.GetKukaku() != null
		|| chip != null && map_.CheckLot2(chip.Xi, chip.Yi) && chip.Check(ChipModel.FLAG_SELECT) && !chip.Model.IsCampChipModel()
			&& (chip.Model.type_ == ChipModel.TYPE_JAMAMONO || chip.Model.state_ == ChipModel.STATE_FINDED);

	/// <summary>What a finger means. If the cell below it has nothing to tell, that is the foremost facility whose roof hides it.</summary>
	private MapChip FindSubject(MapChip chip, int x, int y) => CanTell(chip)
		? chip
		: map_.buildings_.Select(static building => (MapChip)building.Mapchip)
			.Where(anchor => CanTell(anchor) && GetPicture(anchor).Contains(x, y)).MaxBy(static anchor => anchor.Y) ?? chip;

	private static Rect GetPicture(MapChip chip)
	{
		Rect picture = chip.Model.Core.GetSeb().GetBRect(chip.Frame);
		int left = chip.X + (Seb.IsFlipFrame(chip.Frame) ? GameMap.SIZE_W : 0);
		return new Rect(left + picture.X, chip.Y - chip.GetFloorHeight() + picture.Y, picture.Width, picture.Height);
	}
}
