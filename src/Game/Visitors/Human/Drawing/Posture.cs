/*
 * Works out from its direction, state, goods and ride which pictures show a visitor when it is
 * drawn. GetAppearance starts at the position and hands one Appearance by ref through steps that
 * build on each other. The present task is applied after them, and the bag and dish of a leader at
 * work come last.
 */
using data;
using R;
using ui;
using zorva.framework.world.script;

namespace game;

// What it does, wears and holds, by its picture.
public partial class Human
{
	/// <summary>The bag out of which people take their food who have none of their own.</summary>
	private const int FOOD_BAG = 1;

	private Appearance GetAppearance()
	{
		Appearance look = new(Position);
		switch (type_)
		{
			case TYPE_NORIMONO:
				look.Seb = dir_ + GetVehicleData().seb_;
				// Wrapped to the pictures there are: a counter of 7 with 4 pictures shows picture
				// 3. Vehicles return before the task is looked at.
				look.Frame = (IsMoving ? moveFrame_ : frame_) % Vehicle.seb[look.Seb].GetMaxFrame();
				return look;
			case TYPE_ANIMAL:
				PoseAsAnimal(ref look);
				break;
			default:
				// Has to come first, as the pose depends on the dish; the light comes last because
				// a flashlight replaces the pose.
				Dress(ref look);
				PoseAsPerson(ref look);
				TakeLight(ref look);
				break;
		}
		if (task_.First is not { } task)
			return look;
		look.Obey(task.Paint);
		if (IsLeaderAt(HumanTask.ID_TORIDASU) && GetCharacter().kaban_ is null or { id_: 0 })
			look.Bag = FOOD_BAG;
		// Follows Obey so that this dish prevails over the task's. Without a Visit the pattern
		// fails, and only the first of the goods counts.
		if ((IsLeaderAt(HumanTask.ID_TORIDASU) || IsLeaderAt(HumanTask.ID_SYOKUZI_TSUKURU)) && Visit is { ModelId: not ChipModel.ID_TAKIBI }
			&& vehicle_ == null && rideTarget_ == null && syouhin_ is [{ data_.iconTyourityuu_: not NONE and var cooking }, ..])
			look.Dish = cooking;
		return look;
	}

	private void Dress(ref Appearance look)
	{
		look.Hat = boushi_?.id_ ?? NONE;
		look.Bag = kaban_?.id_ ?? NONE;
		look.Dish = Appearance.FindDish(vehicle_ == null ? syouhin_ : null, VisitAnime);
	}

	private void PoseAsPerson(ref Appearance look)
	{
		bool carries = look.Dish != NONE;
		if (rideTarget_ != null)
		{
			bool isOnWay = task_.FirstId == WorldTaskController.ID_MOVE;
			look.Pose(dir_ + (isOnWay ? Body.ANIMAL02_NORU_WALK_U : Body.ANIMAL02_NORU_WAIT_U), isOnWay ? moveFrame_ : frame_);
		}
		else if (vehicle_ != null)
			look.Pose(dir_ + Body.ZITENSYA_U, moveFrame_);
		else if (IsMoving)
			look.Pose(dir_ + (carries ? Body.WALK2_U : Body.WALK_U), moveFrame_);
		else if (carries)
			look.Pose(dir_ + Body.WAIT2_U, frame_);
		else
			look.Pose(state_ == STATE_SLEEP ? Body.NEBUKURO_L : dir_ + Body.WAIT_U, frame_);
	}

	private void PoseAsAnimal(ref Appearance look)
	{
		// Sleep goes before movement, here and for the frame, so a sleeper never gets a walking
		// picture.
		int seb = state_ == STATE_SLEEP ? BodyAnimal.KYUUKEI_U
			: !IsMoving ? BodyAnimal.WAIT_U
			: GetCharacter().Check(Character.FLAG_HUTSUUNO_HOKOU) ? BodyAnimal.WALK_SARU_U
			: BodyAnimal.WALK_U;
		look.Seb = dir_ + seb;
		look.Frame = BodyAnimalSet.GetFrame(look.Seb, IsMoving && state_ != STATE_SLEEP ? moveFrame_ : frame_, true);
	}

	/// <summary>At night guests carry lights. Who has two of them takes the one or the other, always the same.</summary>
	private void TakeLight(ref Appearance look)
	{
		if (vehicle_ != null || rideTarget_ != null || !StayTime.IsNight || !IsCustomer())
			return;
		bool hasLantern = GetCharacter().ExistRantan();
		bool hasFlashlight = GetCharacter().ExistKaityuuDentou();
		// With both, Id 8 takes the lantern and Id 7 the flashlight.
		if (hasLantern && (Id % 2 == 0 || !hasFlashlight))
			look.Basket = dir_ + Body.ITEM_LIGHT00_U;
		else if (hasFlashlight)
		{
			look.Basket = dir_ + Body.ITEM_LIGHT01_U;
			look.Pose(dir_ + (IsMoving ? Body.WALK2_U : Body.WAIT2_U), frame_);
		}
	}
}
