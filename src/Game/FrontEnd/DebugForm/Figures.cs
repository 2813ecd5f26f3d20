/*
 * Previews the animations of people, animals and vehicles, seen from the chosen side. DrawPeople,
 * DrawAnimals and DrawVehicles run once per draw: they paint the background, add their rows to
 * engine_, count frame_ up and draw what the rows have chosen. The callbacks of the rows write
 * fields such as icon_, interval_ and kago_, which the figures read when they are drawn. People
 * and animals move by drawFrame_, the slower clock, whereas vehicles follow frame_ itself.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Pages with people, animals and vehicles, and with what they do from each side.
public partial class DebugForm
{
	/// <summary>
	/// The pages pass 32 as the left edge, so with CELL the columns stand at 32, 72, 112, 152 and
	/// 192.
	/// </summary>
	private const int COLUMNS = 5;

	/// <summary>From figure to figure.</summary>
	private const int CELL = 40;

	/// <summary>
	/// The number is larger than int.MaxValue, so the cast of this constant compiles only as
	/// unchecked.
	/// </summary>
	private const int BACK_COLOR = unchecked((int)0xFF0C6A7A);

	/// <summary>
	/// The position is added to the first animation of an action, so the order has to stay that of
	/// the animations: up 0, right 1, down 2, left 3.
	/// </summary>
	private static readonly string[] DIR_TEXT = ["上", "右", "下", "左"];

	/// <summary>The actions of the first page, row by row: the first animation of each, and whether it is seen from two sides only.</summary>
	private static readonly (int First, bool FromSides)[] ACTIONS =
	[
		(Body.WALK_U, false), (Body.WALK2_U, false), (Body.WAIT_U, false), (Body.WAIT2_U, false), (Body.SIT_U, false),
		(Body.SIT_EAT_U, false), (Body.SIT_EAT_KATATE_U, false), (Body.MONYOMONYO_U, false), (Body.KYORO_U, false), (Body.UTSUBUSE_R, true),
		(Body.TATAKU_U, false), (Body.CAMERA_U, false), (Body.YOROKOBU_R, true), (Body.HAKUSYU_R, true), (Body.KANASHIMU_R, true),
		(Body.TENT0_R, true), (Body.TENT1_R, true), (Body.TENT2_R, true), (Body.HORU_U, false), (Body.MUSHITORI_R, true),
		(Body.TSURI_U, false), (Body.TENTAI_KANSOKU_U, true), (Body.ZITENSYA_U, false), (Body.ANIMAL02_NORU_WAIT_U, false),
		(Body.ANIMAL02_NORU_WALK_U, false),
	];

	/// <summary>The actions of the second page.</summary>
	private static readonly (int First, bool FromSides)[] ACTIONS2 =
	[
		(Body.NEBUKURO_R, true), (Body.BAKETSU_R, true), (Body.NAIHU_R, true), (Body.ROUPU_R, true), (Body.TAIMATSU_R, true),
		(Body.NOKOGIRI_R, true), (Body.OMOTYABAKO_R, true), (Body.SKETCH_U, false), (Body.TAKOAGE_R, true), (Body.UTAU_R, true),
		(Body.UKIWA_R, true), (Body.RAZICON_U, false), (Body.BIRD_WATCHING_U, false), (Body.NAWATOBI_R, true), (Body.NAGERU_U, false),
		(Body.CATCH_U, false), (Body.TENT10_R, true), (Body.TENT20_R, true), (Body.TENT30_R, true), (Body.PUNCH_R, true),
		(Body.NOBORU_R, true), (Body.HURO_R, true), (Body.AOMUKE_R, true), (Body.TORIDASU_R, true),
	];

	/// <summary>What people have on their arms.</summary>
	private static readonly int[] BASKETS = [Body.BAG00_U, Body.BAG01_U, Body.ITEM_LIGHT00_U, Body.ITEM_LIGHT01_U];

	/// <summary>Those who only tell the story have no body to show.</summary>
	private readonly List<Character> charaList_ =
		[.. Rows<Character>().Where(static row => row is { type_: Character.TYPE_CHARACTER, talk_: -1 })];
	/// <summary>
	/// Like the other lists, it is read from its table while the form is being made, so the tables
	/// must be loaded by then.
	/// </summary>
	private readonly List<Character> animalList_ =
		[.. Rows<Character>().Where(static row => row.type_ == Character.TYPE_ANIMAL).OrderBy(static row => row.sort_)];
	/// <summary>
	/// Gaps of the table are left out, so a position here isn't an id. DrawPeople passes on the id_
	/// of the chosen row, or -1 without one.
	/// </summary>
	private readonly List<BoushiData> boushiList_ = [.. Rows<BoushiData>()];
	private readonly List<KabanData> kabanList_ = [.. Rows<KabanData>()];
	/// <summary>
	/// DrawVehicle adds the direction to seb_ and uses the sum as an index, which -1 would spoil.
	/// </summary>
	private readonly List<VehicleData> vehiclelList_ = [.. Rows<VehicleData>().Where(static row => row.seb_ != -1)];

	/// <summary>The dish in everybody's hands; -1 for none.</summary>
	private int icon_ = -1;

	/// <summary>Draws for each step of the animations.</summary>
	private int interval_ = 1;
	/// <summary>
	/// The step handed to GetFrame. With an interval_ of 3 it grows when frame_ reaches 3, 6, 9 and
	/// so on.
	/// </summary>
	private int drawFrame_ = 1;

	/// <summary>1 with lines through the points where the figures stand.</summary>
	private int tyuushinsen_;

	/// <summary>One of <see cref="BASKETS"/>; -1 for none.</summary>
	private int kago_;

	/// <summary>
	/// Serves both pages of people; state_ decides which actions are drawn. The rows come before
	/// the return for a missing character, so another one can still be chosen.
	/// </summary>
	private void DrawPeople(Graphics g)
	{
		FillBack(g);
		Character chara = AddChoice("キャラ", charaList_, static row => row.name_);
		int dir = AddDirection();
		BoushiData hat = AddChoice("帽子", boushiList_, static row => FIXED(row.id_));
		KabanData bag = AddChoice("鞄", kabanList_, static row => FIXED(row.id_));
		engine_.AddValue(
			"ｱｲｺﾝ", FIXED(icon_), -1, Body.RyouriIcon000.Length - 1, 1, () => icon_, value => icon_ = (int)value);
		AddAnimation();
		// The second page draws nobody with a basket, so the row would do nothing there.
		if (state_ == STATE_CHARA)
			engine_.AddValue("カゴ", FIXED(kago_), -1, BASKETS.Length - 1, 1, () => kago_, value => kago_ = (int)value);
		if (++frame_ % interval_ == 0)
			drawFrame_++;
		if (chara == null)
			return;

		(int hats, int bags) = (S.ShowBoushi, S.ShowKaban);
		// These switches are shared, so they are forced on only while the figures are drawn. The
		// finally block puts the old values back even if drawing throws.
		S.ShowBoushi = S.ShowKaban = 1;
		try
		{
			int top = engine_.SafeArea.Top + 32;
			if (state_ == STATE_CHARA)
				DrawCharacter(g, 32, top, chara, dir, hat?.id_ ?? -1, bag?.id_ ?? -1, icon_);
			else
				DrawCharacter2(g, 32, top, chara, dir, hat?.id_ ?? -1, bag?.id_ ?? -1, icon_);
		}
		finally
		{
			(S.ShowBoushi, S.ShowKaban) = (hats, bags);
		}
	}

	/// <summary>
	/// A basket has one image per direction too: BASKETS[2] seen from the right is ITEM_LIGHT00_U +
	/// 1. The test for -1 must come before the lookup.
	/// </summary>
	private void DrawCharacter(Graphics g, int left, int top, Character chara, int dir, int boushi, int kaban, int icon) =>
		DrawActions(g, ACTIONS, left, top, chara, dir, boushi, kaban, icon, kago_ == -1 ? -1 : BASKETS[kago_] + dir);

	private void DrawCharacter2(Graphics g, int left, int top, Character chara, int dir, int boushi, int kaban, int icon) =>
		DrawActions(g, ACTIONS2, left, top, chara, dir, boushi, kaban, icon, -1);

	/// <summary>
	/// Fills the rows from left to right. Action 7 goes to column 2 of row 1, which is 80 to the
	/// right of left and 40 below top.
	/// </summary>
	private void DrawActions(
		Graphics g, (int First, bool FromSides)[] actions, int left, int top, Character chara, int dir, int hat, int bag, int dish,
		int basket)
	{
		for (int i = 0; i < actions.Length; i++)
		{
			// An action seen from two sides has two animations: up and right (0, 1) give the
			// first, down and left (2, 3) the second.
			int animation = actions[i].First + (actions[i].FromSides ? dir / 2 : dir);
			AppDraw.DrawCharacter(
				g, chara, left + i % COLUMNS * CELL, top + i / COLUMNS * CELL, animation, BodySet.GetFrame(animation, drawFrame_, true),
				hat, bag, dish, kagoseb: basket);
		}
		// The lines reach from one cell above the first row to the fifth row, the last one that 25
		// actions need.
		for (int i = 0; i < COLUMNS; i++)
			DrawGuide(g, left + i * CELL, top - CELL, left + i * CELL, top + 4 * CELL);
	}

	private void DrawAnimals(Graphics g)
	{
		const int REACH = 32;
		FillBack(g);
		Character animal = AddChoice("動物", animalList_, static row => row.name_);
		int dir = AddDirection();
		if (animal != null)
		{
			// The callbacks write into the table's own row, so a change outlasts this form.
			engine_.AddValue(
				"頭X", FIXED(animal.atamaX_), -REACH, REACH, 1, () => animal.atamaX_, value => animal.atamaX_ = (int)value);
			engine_.AddValue(
				"頭Y", FIXED(animal.atamaY_), -REACH, REACH, 1, () => animal.atamaY_, value => animal.atamaY_ = (int)value);
		}
		AddAnimation();
		if (++frame_ % interval_ == 0)
			drawFrame_++;
		if (animal != null)
			DrawAnimal(g, 32, engine_.SafeArea.Top + 62, animal, dir);
	}

	/// <summary>Draws what an animal can do, then all of that in turn, and its portrait.</summary>
	private void DrawAnimal(Graphics g, int left, int top, Character chara, int dir)
	{
		const int WIDTH = 80;
		const int HEIGHT = 60;
		// FLYING and WALKING are cells and also positions in actions; IN_TURN and PORTRAIT serve
		// as cells only.
		const int FLYING = 0;
		const int WALKING = 1;
		const int IN_TURN = 5;
		const int PORTRAIT = 6;
		const int TURN = 40;
		// The sixth entry has no cell of its own. It comes up only where the actions are shown in
		// turn.
		int[] actions =
		[
			BodyAnimal.TOBU_U, chara.Check(Character.FLAG_HUTSUUNO_HOKOU) ? BodyAnimal.WALK_SARU_U : BodyAnimal.WALK_U, BodyAnimal.WAIT_U,
			BodyAnimal.KYUUKEI_U, BodyAnimal.SYOKUZI_U, BodyAnimal.WAIT_U,
		];
		bool isBird = chara.Check(Character.FLAG_TORI);
		// Without a bird the first cell stays empty, and the others keep their places.
		for (int i = isBird ? FLYING : WALKING; i <= PORTRAIT; i++)
		{
			(int x, int y) = (left + i % 3 * WIDTH, top + i / 3 * HEIGHT);
			if (i == PORTRAIT)
			{
				chara.DrawBustUp(g, x, y, -1, -1);
				DrawPortraitGuides(g, x, y);
				continue;
			}
			int action = i == IN_TURN ? draw_ / TURN % actions.Length : i;
			// An animal that isn't a bird waits when flying has its turn: 1 + 1 is the position of
			// WAIT_U.
			if (action == FLYING && !isBird)
				action = WALKING + 1;
			int animation = actions[action] + dir;
			// Drawn before the body, which then covers it.
			if (chara.Check(Character.FLAG_SHADOW))
				Com.Shadow00.Draw(g, x, y, 0, -1);
			AppDraw.DrawCharacter(g, chara, x, y, animation, BodyAnimalSet.GetFrame(animation, drawFrame_, true));
		}
		for (int i = 0; i < 3; i++)
		{
			DrawGuide(g, 0, top + i * HEIGHT, 240, top + i * HEIGHT);
			DrawGuide(g, left + i * WIDTH, top - WIDTH, left + i * WIDTH, top + 3 * HEIGHT);
		}
	}

	/// <summary>Shows where lists put a portrait: it stands on the line, between the outer two.</summary>
	private static void DrawPortraitGuides(Graphics g, int x, int y)
	{
		g.PushRenderMode(Graphics.OP_ADD, 128, 127);
		g.FillRect(x - 40, y, 80, 1, GUtil.COLOR_RED);
		for (int shift = -10; shift <= 10; shift += 10)
			g.FillRect(x + shift, y - 30, 1, 60, GUtil.COLOR_RED);
		g.PopRenderMode();
	}

	/// <summary>
	/// There is no row for the speed here: the animation moves on by one frame per draw.
	/// </summary>
	private void DrawVehicles(Graphics g)
	{
		FillBack(g);
		VehicleData vehicle = AddChoice("乗り物", vehiclelList_, static row => row.name_);
		int dir = AddDirection();
		frame_++;
		if (vehicle != null)
			DrawVehicle(g, 0, engine_.SafeArea.Top + 62, vehicle, dir);
	}

	/// <param name="left">Makes no difference.</param>
	private void DrawVehicle(Graphics g, int left, int top, VehicleData vehicle, int dir)
	{
		// The images for the four directions follow one another from seb_ on.
		Seb seb = Vehicle.seb[vehicle.seb_ + dir];
		Chip.Base.Draw(g, 120 - GameMap.STEP_X, top + 100 - GameMap.STEP_Y, 0, -1);
		seb.Draw(g, 120, top + 100, frame_ % seb.Length, -1);
	}

	/// <summary>
	/// Has to run before a page draws its figures, or it would cover them.
	/// </summary>
	private void FillBack(Graphics g) => g.FillRect(0, 0, view_.GetGameWidth(), view_.GetGameHeight(), BACK_COLOR);

	/// <returns>One of <see cref="Dir"/>.</returns>
	private int AddDirection()
	{
		// AddChoice returns the text, but callers calculate with the number, so it is read back by
		// the row's name.
		AddChoice("向き", DIR_TEXT, static text => text);
		return engine_["向き"];
	}

	private void AddAnimation()
	{
		// The lower limit matters: the pages divide by interval_ to find the remainder, and 0
		// would throw.
		engine_.AddValue("再生速度", FIXED(interval_), 1, 20, 1, () => interval_, value => interval_ = (int)value);
		engine_.AddValue(
			"中心線", tyuushinsen_ != 0 ? "表示" : "非表示", 0, 1, 1, () => tyuushinsen_, value => tyuushinsen_ = (int)value);
	}

	/// <summary>
	/// Callers needn't look at the switch. The return comes before the push, so push and pop stay
	/// in pairs.
	/// </summary>
	private void DrawGuide(Graphics g, int x1, int y1, int x2, int y2)
	{
		if (tyuushinsen_ == 0)
			return;
		g.PushRenderMode(Graphics.OP_ADD, 128, 127);
		g.DrawLine(x1, y1, x2, y2, 1, GUtil.COLOR_RED);
		g.PopRenderMode();
	}
}
