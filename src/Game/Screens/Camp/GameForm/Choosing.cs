using data;
using game;
using map;
using map.effect;
using zorva.framework.map.objects;
using zorva.vessa.surface;

namespace form;

// The player chooses a visitor, a site or a facility.
public partial class GameForm
{
	/// <summary>The visitor at a point of the world, or null. Whoever sleeps or is at home isn't touched.</summary>
	public Human GetHuman(int x, int y) => FindVisitor(world_.GetObjects<Human>(), x, y, IsAwake);

	/// <summary>The visitor at the cursor, or null.</summary>
	public Human GetCurCellHuman() =>
		FindVisitor(world_.GetObjects<Human>(), world_.Cursor.X, world_.Cursor.Y, static human => human.Visible());

	protected override MapObject GetVisitorAtCursor() => GetCurCellHuman();

	/// <summary>A visitor comes before the map where he is drawn in front of it, and beside him where there is nothing to choose.</summary>
	private protected override Press Decide(TouchEvent e)
	{
		if (state_ != STATE_MAIN)
			return base.Decide(e);
		MapChip chip = map_.FindForemost(e.x, e.y, out float depth);
		Human human = FindVisitor(world_.GetObjects<Human>(), e.x, e.y, IsInFront, 0) ?? (CanTell(chip) ? null : GetHuman(e.x, e.y));
		if (human != null)
			MyEffect.AddHuman(human);
		return CreatePress(Press.Aims.Map, human == null ? chip : null, human);

		bool IsInFront(Human human) => IsAwake(human) && map_.GetDepthPosition(human.Position) > depth;
	}

	protected override void Choose(MapObject visitor) => Choose((Human)visitor);

	/// <summary>First the view follows a visitor, then a window tells about him.</summary>
	private void Choose(Human human)
	{
		if (world_.Camera.FollowTarget != human)
			world_.Camera.SetFollowTarget(human, 1, 6, 0);
		else if (human.type_ == Human.TYPE_CUSTOMER && !human.GetCharacter().Check(Character.FLAG_GUIDE) && human != map_.syoutaiHuman_)
			Push(SubForm.MakeGuestInfo([human.GetCharacter()]));
	}

	protected override void Choose(MapChip chip)
	{
		if (state_ == STATE_SELECT_SYOUTAIKYAKU)
			ChooseSite(chip.GetKukaku());
		else if (!CanTell(chip))
			return;
		else if (GetPlot(chip) is { } plot)
			Push(SubForm.MakeSiteInfo(plot));
		else if (chip.Model.type_ == ChipModel.TYPE_JAMAMONO)
			AskToClear(chip);
		else
			Push(SubForm.MakeFacilityInfo(chip));
	}

	/// <summary>Is there a window about what stands on a cell?</summary>
	private bool CanTell(MapChip chip) =>
		chip != null && (GetPlot(chip) != null
			|| map_.CheckLot2(chip.Xi, chip.Yi) && chip.Check(ChipModel.FLAG_SELECT) && !chip.Model.IsCampChipModel()
				&& (chip.Model.type_ == ChipModel.TYPE_JAMAMONO || chip.Model.state_ == ChipModel.STATE_FINDED));

	private static bool IsAwake(Human human) => human.Visible() && human.state_ == Human.STATE_NORMAL;
}
