/*
 * A small formula engine for the tests, with twelve properties that can be read, called or both.
 * The parser checks names and arguments against what the constructor declares; at run time
 * CallProperty and GetProperty receive the property's id and the computed values, and write to Log
 * before they act. The static constructor registers the types once, and Open has to be called
 * before each test because goods, money, log and the script engine are shared static state.
 */
using System;
using System.Collections.Generic;
using data;
using zorva.framework.data;
using zorva.framework.form;
using zorva.framework.formula;
using zorva.framework.script;

namespace Framework.Tests.Core;

/// <summary>An engine with a few properties, which notes what is done with them.</summary>
internal sealed class Shop : FormulaBase<Shop, Shop.Guest>
{
	/// <summary>
	/// A read adds the bare id, such as "1", a call the id with its values, such as "1(105)".
	/// </summary>
	public static readonly List<string> Log = [];

	public static long Money;

	/// <summary>Hears when something is said; null for nobody.</summary>
	public static Action? Hearing;

	/// <summary>The last one that was opened.</summary>
	public static ZvFormBase? Window;

	public Shop()
	{
		// The third argument lists the parameters of a call, the fourth those of a read: Money
		// takes a number when it is set and nothing when it is read. "s..." stands for any number
		// of texts, and a table's name for an argument given by the name of a row.
		AddProperty(1, "Money", "i", null);
		AddProperty(2, "Sold", null, "i");
		AddProperty(3, "Give", "GoodsData,i", "Goods");
		AddProperty(4, "Say", "s...", null);
		AddProperty(5, "お客の数", null, null);
		AddProperty(6, "Guest", null, null);
		AddProperty(7, "Nested", null, "i");
		AddProperty(8, "Size", null, "?");
		AddProperty(9, "Wait", "i", null);
		AddProperty(10, "Open", null, null);
		// Without a use both reading and calling get past the parser; a property with one is
		// refused there for the other.
		AddProperty(11, "Weather", null, null, PropertyUse.Read);
		AddProperty(12, "Close", null, null, PropertyUse.Call);
	}

	static Shop()
	{
		// Registered before DataManager.Init and once per process. Saves and tables can only make
		// types that are registered here.
		Registration.Add<GoodsData>();
		Registration.Add<StallData>();
		Registration.Add<Awning>();
		Registration.Add<Guest>();
		Registration.Add<Shop>();
		DataManager.Init();
	}

	/// <summary>Sells soap, with the id 1, and nothing has happened yet.</summary>
	public static void Open()
	{
		GoodsData.Load("@id\t@sort\t@name\t@flag", "1\t0\tsoap\t0");
		ScriptEngine.SetFormulaEngine(typeof(Shop));
		ScriptEngine.NewGame();
		// Cleared after the script engine has begun anew, so that nothing noted before counts for
		// the test.
		Log.Clear();
		Money = 100;
		Hearing = null;
	}

	/// <summary>
	/// Gives the "?" parameter of Size its one known word, whose value is too large for an int.
	/// Other texts go to the base class, which refuses Size(1).
	/// </summary>
	public override FormulaValue ReadPropertyArgument(int id, int index, string value, bool isCall) =>
		value == "large" ? 3_000_000_000 : base.ReadPropertyArgument(id, index, value, isCall);

	public override bool CheckGift(int id) => id == 1;

	public override void CallProperty(int id, FormulaValue[] values, Guest args)
	{
		// A call may come without an array, which is logged like one without values.
		Log.Add($"{id}({string.Join(',', values ?? [])})");
		// Give, with the id 3, does nothing but leave its line in the log. Ids without a branch go
		// to the base class, which reports that the property can't be called.
		if (id == 1)
			Money = values![0].ToLong();
		else if (id == 9)
			ScriptEngine.Controller.Pause(values![0].ToInt());
		else if (id == 10)
			FormManager.GetInstance().Push(Window = new ZvFormBase(FormStyles.Dialog));
		else if (id == 4)
			Hearing?.Invoke();
		else if (id != 3)
			base.CallProperty(id, values, args);
	}

	public override FormulaValue GetProperty(int id, FormulaValue[] values, Guest args)
	{
		Log.Add(id.ToString());
		// Nested starts a second calculation while the first still runs, so the engine must keep
		// their states apart.
		return id switch
		{
			1 => Money,
			2 or 3 or 8 => values[0],
			5 => 20,
			6 => args.Name,
			7 => Calculate("Sold($0)+$0*2", [values[0].ToInt()]),
			_ => base.GetProperty(id, values, args),
		};
	}

	internal sealed class Guest : FormulaArgs
	{
		public string Name = "";

		/// <summary>
		/// Lets the arguments of a waiting script be saved; OnDeserialize must read exactly what is
		/// written here.
		/// </summary>
		public override void OnSerialize(java.io.OutputStream stream) => zorva.vessa.util.StreamUtil.WriteString(stream, Name);

		public override void OnDeserialize(java.io.InputStream stream) => Name = zorva.vessa.util.StreamUtil.ReadString(stream);
	}
}
