using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>Hears the application's events, and turns rows of data tables into ids and back. The framework overrides it.</summary>
public class CommonControl
{
	public static readonly Id EVT_HIDDEN = RegistId();
	public static readonly Id EVT_SLEEP = RegistId();

	/// <summary>The browser was opened, with the address as "url".</summary>
	public static readonly Id EVT_BROWSER = RegistId();
	public static readonly Id EVT_EXIT = RegistId();
	public static readonly Id EVT_RESUME = RegistId();

	private static int makeId_;

	/// <summary>A new event, numbered on from the others.</summary>
	public static Id RegistId() => new(++makeId_, typeof(CommonControl));

	/// <summary>Sends an event with up to three named values; a null key leaves its value out.</summary>
	public static void DoEvent(Id evtId, int value, string key1, object value1, string key2 = null, object value2 = null, string key3 = null, object value3 = null)
	{
		Dictionary<string, object> param = [];
		if (key1 != null)
			param.Add(key1, value1);
		if (key2 != null)
			param.Add(key2, value2);
		if (key3 != null)
			param.Add(key3, value3);
		DoEvent(evtId, value, param);
	}

	public static void DoEvent(Id evtId, int value, Dictionary<string, object> param) =>
		IApplication.GetCurrentApp().GetCommonControl().OnEvent(evtId, value, param);

	public virtual void OnEvent(Id evtId, int value, Dictionary<string, object> param)
	{
	}

	/// <summary>-1 for an object that is no row.</summary>
	public virtual int ToId<T>(T obj) => -1;

	public virtual T FromId<T>(int id) => default;
}
