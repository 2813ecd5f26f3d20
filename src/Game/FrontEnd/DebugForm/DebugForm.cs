using System;
using System.Collections.Generic;
using System.Linq;
using data;
using main;
using ui;
using zorva.framework.data;
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

/// <summary>
/// The developers' menu. It lies over the camp or the shop, where time stands still until it closes. The first row of each page turns
/// the pages.
/// </summary>
public partial class DebugForm : MyFormBase
{
	public static readonly Id STATE_MAIN = AddPage();
	public static readonly Id STATE_FORM = AddPage();
	public static readonly Id STATE_SOZAI = AddPage();
	public static readonly Id STATE_FORM2 = AddPage();
	public static readonly Id STATE_FORM3 = AddPage();
	public static readonly Id STATE_CHARA = AddPage();
	public static readonly Id STATE_CHARA2 = AddPage();
	public static readonly Id STATE_ANIMAL = AddPage();
	public static readonly Id STATE_VEHICLE = AddPage();
	public static readonly Id STATE_CHIPMODEL = AddPage();
	public static readonly Id STATE_TENT = AddPage();
	public static readonly Id STATE_IMAGE_ATLAS = AddPage();

	/// <summary>In the order of the pages.</summary>
	public static readonly Id[] STATES =
	[
		STATE_MAIN, STATE_FORM, STATE_SOZAI, STATE_FORM2, STATE_FORM3, STATE_CHARA, STATE_CHARA2, STATE_ANIMAL, STATE_VEHICLE,
		STATE_CHIPMODEL, STATE_TENT, STATE_IMAGE_ATLAS,
	];

	/// <summary>Stands where a table or a list has nothing.</summary>
	private const string NOTHING = "-";

	private readonly ZvDebugFormEngine engine_ = new();

	/// <summary>Adds the rows of each page, and draws what it shows below them.</summary>
	private readonly Action<Graphics>[] pages_;

	/// <summary>Counts the draws of whatever moves.</summary>
	private int frame_;

	/// <summary>The game's time when the menu was drawn last.</summary>
	private GameCalender calendar_;

	public DebugForm()
		: base(FormStyles.FullDialog)
	{
		SetEngine(engine_);
		pages_ =
		[
			DrawGame, DrawWindows, DrawSprites, DrawTours, DrawAttractions, DrawPeople, DrawPeople, DrawAnimals, DrawVehicles, DrawModels,
			DrawTents, DrawAtlas,
		];
		foreach (ZissekiData row in SampleAchievements)
			AddHistory(row.GetName4Popup(), row.GetCharacter(), 0, row.ninnki_);
	}

	public override bool Init()
	{
		base.Init();
		ChangeState(STATE_MAIN);
		return true;
	}

	public override bool Update()
	{
		base.Update();
		return !ZvSoftLabel.MODORU.IsPush() || Pop();
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		calendar_ = AppData.GetGameCalendar();
		int page = Array.FindIndex(STATES, state => state == state_);
		engine_.AddIndex("ページ", FIXED(state_), STATES.Length, () => page, value => state_ = STATES[value]);
		pages_[page](g);
	}

	private static Id AddPage() => State<DebugForm>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>All rows of a table. Tables have gaps.</summary>
	private static IEnumerable<T> Rows<T>()
		where T : BaseData<T>, new() =>
		BaseData<T>.data.Where(static row => row != null);

	/// <summary>Adds a row that goes through some entries, of which some may be missing.</summary>
	/// <param name="text">What an entry is called.</param>
	/// <param name="onClick">Null for nothing. A missing entry can't be clicked.</param>
	/// <returns>The present entry; null for a missing one.</returns>
	private T AddChoice<T>(string name, IReadOnlyList<T> entries, Func<T, string> text, Action<T> onClick = null)
		where T : class
	{
		int index = engine_[name];
		T entry = index < entries.Count ? entries[index] : null;
		engine_.AddIndexButton(name, entry == null ? NOTHING : text(entry), entries.Count, null, null, onClick == null ? null : _ =>
		{
			if (entry != null)
				onClick(entry);
		});
		return entry;
	}
}
