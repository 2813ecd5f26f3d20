/*
 * Lists the replaceable classes of the framework, one slot for each role, and creates objects from
 * them. A slot starts with the framework's class and, when its type is first needed, looks through
 * the registered types for a more derived one. It keeps that answer, so the game's classes must be
 * registered before the first use of a slot. Creation then goes through the factory registered for
 * the chosen type.
 */
using System;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.framework.system;
using zorva.framework.system.coin;
using zorva.framework.view;

namespace zorva.framework;

public partial class ZorvaEngine
{
	/// <summary>What the framework makes by itself, of its own class or the game's.</summary>
	public static class Types
	{
		public static readonly TypeWrapper AppData = new(typeof(ZvAppData));
		public static readonly TypeWrapper SaveManager = new(typeof(ZvSaveManager));
		public static readonly TypeWrapper SystemData = new(typeof(ZvSystemData));
		public static readonly TypeWrapper SaveData = new(typeof(ZvSaveData));
		public static readonly TypeWrapper GameBanner = new(typeof(ZvGameBanner));
		public static readonly TypeWrapper GamePad = new(typeof(ZvGamePad));
		public static readonly TypeWrapper GameView = new(typeof(ZvGameView));
		public static readonly TypeWrapper TouchEffect = new(typeof(ZvTouchEffect));
		/// <summary>
		/// ZvDataPack is abstract, so packs can only be made of a class derived from it.
		/// </summary>
		public static readonly TypeWrapper DataPack = new(typeof(ZvDataPack));
		public static readonly TypeWrapper ZorvaService = new(typeof(ZvZorvaService));
		public static readonly TypeWrapper Coin = new(typeof(ZvCoin));
		/// <summary>
		/// If A derives from ZvNotify and B from A, the slot gives B, in whichever order the two
		/// were registered.
		/// </summary>
		public static readonly TypeWrapper Notify = new(typeof(ZvNotify));
		public static readonly TypeWrapper Fukidashi = new(typeof(ZvFukidashi));
		/// <summary>
		/// Starts from the same class as CommonControl, so both slots resolve to the same type.
		/// </summary>
		public static readonly TypeWrapper EventProcedure = new(typeof(ZvCommonControl));
		public static readonly TypeWrapper TouchGuide = new(typeof(ZvTouchGuide));
		public static readonly TypeWrapper PopupMessageComponent = new(typeof(ZvPopupMessageComponent));
		public static readonly TypeWrapper MenuComponent = new(typeof(ZvMenuComponent));
		public static readonly TypeWrapper CommonControl = new(typeof(ZvCommonControl));

		public static object Create(TypeWrapper slot) => slot.Create();

		/// <summary>
		/// Finds the factory and calls it at once. The result is a plain object, which callers cast
		/// to the slot's base class.
		/// </summary>
		public static object Create(Type type) => Library.Registration.FactoryOf(type)();

		/// <summary>The engines that forms get by their style, and those of the framework's own screens.</summary>
		public static class FormEngine
		{
			public static readonly TypeWrapper Boot = new(typeof(ZvBootFormEngine));
			public static readonly TypeWrapper Debug = new(typeof(ZvDebugFormEngine));
			public static readonly TypeWrapper Dialog = new(typeof(ZvDialogFormEngine));
			public static readonly TypeWrapper Talk = new(typeof(ZvTalkFormEngine));
			public static readonly TypeWrapper Notice = new(typeof(ZvNoticeFormEngine));
			public static readonly TypeWrapper Game = new(typeof(ZvGameFormEngine));
			public static readonly TypeWrapper Title = new(typeof(ZvTitleFormEngine));
			public static readonly TypeWrapper Action = new(typeof(ZvActionFormEngine));
			public static readonly TypeWrapper Sp = new(typeof(ZvSpFormEngine));
		}
	}
}
