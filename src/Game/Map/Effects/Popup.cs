using game;
using ui;
using zorva.framework.effect;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map.effect;

/// <summary>
/// Shows for a moment over a map what was gained there. Its options are the frame in which it ends, that in which it begins, and what
/// its type needs.
/// </summary>
public abstract partial class Popup : Effect
{
	/// <summary>The form that it belongs to, or null. It goes when another comes on top.</summary>
	public FormBase form_;

	protected Popup()
		: this(null)
	{
	}

	protected Popup(GameMap map)
		: base(map) =>
		Id = UNNUMBERED;

	/// <param name="chara">Whom it follows, or null.</param>
	protected Popup(GameMap map, Types type, Visitor chara, PointF position, long[] option)
		: this(map)
	{
		(Type, Position, Option) = (type, position, option);
		if (chara != null)
			SetTracking(chara, position - chara.Position);
	}

	public enum Types
	{
		Default = 0,
		Money = 1,
		Human = 2,
		TentBuild = 3,
		ComAnime = 4,
		GameAnime = 5,
		GameAnime2 = 6,
		Season = 7,
		BuildParaUp = 8,
		Combination = 9,
		SyuukakuItem = 10,
		ShinHakken = 11,
		ManzokuGetPre = 12,
		ManzokuGet2 = 13,
		SyokuziTsukuru3 = 14,
		KenkyuuPt = 15,
		Shinka = 16,
		GetKenkyuuPt = 17,
		CampFireMoney = 18,
		CampFireKennkyuuPt = 19,
		URIAGE = 20,

		// Only the shop has these.
		Money2 = 21,
		KagoniIreru = 22,
		Exp = 23,
	}

	public Types Type { get; set; }

	protected static AppData apdat_ => AppData.GetInstance();

	/// <summary>Half a word that sticks out from behind a window tells nobody anything. It goes on when the window has gone.</summary>
	private bool IsCovered => !FormManagerBase.GetInstance().GetTopForm().Components.Contains(World);

	/// <summary>Frames since it began; below 0 before that.</summary>
	protected int Time => Option is [_, var wait, ..] ? Frame - (int)wait : -1;

	public override void OnUpdate()
	{
		base.OnUpdate();
		// It would tremble over whom it follows.
		Position = Appearance.ToWholeUnits(Position);
		if (IsDisposed || Type is Types.Default or Types.Shinka)
			return;
		if (Frame >= Option[0])
		{
			Dispose();
			Finish();
		}
		if (Time >= 0)
			Gain();
	}

	public override void OnDraw(Graphics g)
	{
		if (form_ != null && form_ != FormManagerBase.GetInstance().GetTopForm())
			Dispose();
	}

	public override void OnDynamicRender(Graphics g)
	{
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		if (Time < 0
			|| IsCovered
			|| !World.Camera.CheckHitRect(Position.X - 2 * width, Position.Y - Position.H - 4 * height, 4 * width, 8 * height))
			return;
		// In front of all that stands on the map.
		g.SetDepth(Map.GetDepthLocation(Map.Width - 1, Map.Height - 1, ZvMap.DepthLayer.Normal));
		Draw(g, Time);
	}

	/// <summary>Adds what belongs to the present frame.</summary>
	protected virtual void Gain()
	{
	}

	/// <summary>Adds what comes at the end.</summary>
	protected virtual void Finish()
	{
	}

	protected int GetOption(int index) => (int)Option[index];
}
