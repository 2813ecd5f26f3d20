using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using zorva.framework;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.system;
using zorva.framework.system.coin;
using zorva.framework.system.coin.ui;
using zorva.framework.view;
using zorva.framework.world.objects;
using zorva.vessa.util;

namespace Framework;

/// <summary>
/// The types of the framework and, behind them, those that the game adds at start. They fill the slots of
/// <see cref="ZorvaEngine.Types"/> and can be made by the name that a save or a table gives. What looks for types of a kind,
/// such as data tables, finds them in this order.
/// </summary>
public static class Registration
{
	private static readonly List<Type> types_ = [];
	private static readonly Dictionary<FormStyles, Type> forms_ = [];
	private static readonly Dictionary<string, Func<ZvMap, WorldObject>> objects_ = [];

	static Registration()
	{
		// Their static fields number themselves: the game's come behind them.
		Force(typeof(ZvCommonControl));
		Force(typeof(ZvSoftLabel));
		Force(typeof(ZvGameView));

		Add<ZvGameBanner>();
		Add<ZvGamePad>();
		Add<ZvGameView>();
		Add<ZvTouchEffect>();
		Add<ZvZorvaService>();
		Add<ZvCoin>();
		Add<ZvNotify>();
		Add<Gift>();
		Add<CoinSet>();
		Add<CoinLogRecord>();
		Add<ZvFukidashi>();
		Add<ZvTouchGuide>();
		Add(() => new ZvPopupMessageComponent("", ZvPopupMessageComponent.PopupStyles.BottomUp));
		Add(() => new ZvMenuComponent("sample", ZvMenuComponent.Styles.Classic));
		Add<ZvCommonControl>();

		Add<ZvBootFormEngine>();
		Add<ZvDebugFormEngine>();
		Add<ZvDialogFormEngine>();
		Add<ZvTalkFormEngine>();
		Add<ZvNoticeFormEngine>();
		Add<ZvGameFormEngine>();
		Add<ZvTitleFormEngine>();
		Add<ZvActionFormEngine>();
		Add<ZvSpFormEngine>();

		AddForm<WaitForm>(FormStyles.Dialog);

		// What the cells of tables may hold.
		Add<ChipRotation>();
	}

	public static IReadOnlyList<Type> Types => types_;

	public static void Add<T>()
		where T : new() =>
		Add(Library.Registration.Make<T>);

	/// <param name="make">Makes one, for a type whose constructor wants arguments.</param>
	public static void Add<T>(Func<T> make)
	{
		Library.Registration.Add(typeof(T), () => make());
		types_.Add(typeof(T));
	}

	/// <summary>The form of a style. A later one takes its place.</summary>
	public static void AddForm<T>(FormStyles style)
		where T : ZvFormBase =>
		forms_[style] = typeof(T);

	/// <summary>A type of the objects that saved worlds may hold.</summary>
	/// <param name="make">Makes one. Walkers get the map that they walk on.</param>
	public static void AddObject<T>(Func<ZvMap, T> make)
		where T : WorldObject =>
		objects_[typeof(T).FullName] = make;

	/// <summary>
	/// Runs the static initialisers of a class now. The language runs them late and in no certain order, but ids, words and menu
	/// entries are numbered as they come.
	/// </summary>
	public static void Force(Type type) => RuntimeHelpers.RunClassConstructor(type.TypeHandle);

	/// <summary>Null for a style without a form.</summary>
	internal static Type FindForm(FormStyles style) => forms_.GetValueOrDefault(style);

	/// <summary>How a save names a type of objects. It fails for one that couldn't be loaded again.</summary>
	internal static string NameOfObject(Type type) => objects_.ContainsKey(type.FullName)
		? type.FullName
		: throw new ArgumentException($"Worlds can't be saved with objects of the type {type.FullName}");

	internal static Func<ZvMap, WorldObject> FindObject(string name) =>
		objects_.GetValueOrDefault(name) ?? throw new IllegalFileException($"no objects of a world are called \"{name}\"");
}
