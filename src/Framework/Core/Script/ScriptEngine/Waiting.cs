using System.Collections.Generic;
using java.io;
using zorva.framework.form;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.script;

// The scripts that wait. They are saved with the game.
public static partial class ScriptEngine
{
	private static readonly List<DelayScript> delayScripts_ = [];

	/// <summary>Does this very script wait?</summary>
	public static bool CheckRunning(ScriptData script) => delayScripts_.Exists(waiting => waiting.script_ == script);

	public static void Kill(ScriptData script) => delayScripts_.RemoveAll(waiting => waiting.script_ == script);

	/// <summary>Forgets the scripts that wait.</summary>
	public static void NewGame() => delayScripts_.Clear();

	/// <summary>Counts the waits down and runs the scripts whose time has come.</summary>
	/// <returns>False when one of them opened or closed a form, or waits for one: the others come later.</returns>
	public static bool Update()
	{
		FormManager forms = FormManager.GetInstance();
		FormBase top = forms.GetTopForm();
		for (int i = 0; i < delayScripts_.Count;)
		{
			DelayScript script = delayScripts_[i];
			if (script.wait_-- > 0)
			{
				i++;
				continue;
			}
			Execute(script);
			if (forms.IsWait() || forms.GetTopForm() != top)
				return false;
		}
		return true;
	}

	public static void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, delayScripts_.Count);
		foreach (DelayScript script in delayScripts_)
			script.Serialize(stream);
	}

	/// <summary>Takes over the waiting scripts of a saved game.</summary>
	public static void Deserialize(InputStream stream)
	{
		List<DelayScript> scripts = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			scripts.Add(DelayScript.Read(stream));
		delayScripts_.Clear();
		delayScripts_.AddRange(scripts);
	}

	private static DelayScript Add(DelayScript script)
	{
		delayScripts_.Add(script);
		return script;
	}

	private static bool Remove(DelayScript script) => delayScripts_.Remove(script);
}
