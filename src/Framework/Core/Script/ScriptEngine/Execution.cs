using System;
using zorva.framework.form;
using zorva.framework.formula;
using zorva.framework.util;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.script;

// Runs scripts. A script that opens a form goes on when that form has closed.
public static partial class ScriptEngine
{
	/// <summary>What a script gives that returns nothing.</summary>
	private static readonly FormulaValue NOTHING = new((string)null);

	/// <summary>What the running line left to be done later; null when the script goes on.</summary>
	private static DelayScript pauseRequest_;

	/// <param name="data">An empty script is true.</param>
	/// <param name="args">Handed to the properties.</param>
	/// <param name="argi">What the script reaches as $0, $1 and so on.</param>
	/// <param name="line">Where to begin. The blocks around it end as usual.</param>
	/// <param name="delay">Updates to wait before it begins.</param>
	/// <param name="afterScript">Runs when the script has come to its end, however often it waits.</param>
	public static FormulaValue Execute(
		ScriptData data, FormulaArgs args = null, int[] argi = null, int line = 0, int delay = 0, DelayScript afterScript = null)
	{
		if (ScriptData.CheckEmpty(data))
			return true;
		if (line >= data.Codes.Length)
			return NOTHING;
		if (delay > 0)
		{
			Add(new DelayScript(data, args, argi, line) { wait_ = delay, afterScript_ = afterScript });
			return NOTHING;
		}

		try
		{
			// A condition does nothing that could have to wait, and hundreds are asked in each update.
			return data.Codes is [{ type_: ScriptType.Return, formula_: { } condition }] && afterScript == null
				? formula_._calculate(condition, args, argi)
				: RunWithin(data, args, argi, line, afterScript);
		}
		catch (Exception)
		{
			Log.Info(data.ToString());
			throw;
		}
	}

	/// <param name="source">Compiled anew with each call.</param>
	public static FormulaValue Execute(string source, FormulaArgs args = null, int[] argi = null, int line = 0, int delay = 0) =>
		Execute(Parse(source), args, argi, line, delay);

	/// <summary>Runs a call that comes from outside the game, such as a gift. The engine says which may.</summary>
	/// <param name="script">The id of a property, and whole numbers as its arguments.</param>
	public static FormulaValue Execute(int[] script, FormulaArgs args = null, int[] argi = null, int line = 0, int delay = 0) =>
		Execute([script], args, argi, line, delay);

	/// <summary>Runs calls that come from outside the game, one for each line.</summary>
	public static FormulaValue Execute(int[][] script, FormulaArgs args = null, int[] argi = null, int line = 0, int delay = 0)
	{
		foreach (int[] call in script)
			if (!formula_.CheckGift(call[0]))
				throw FormulaBase.NoUse(call[0], true);
		return Execute(new ScriptData(script), args, argi, line, delay);
	}

	/// <summary>Lets a waiting script go on now. One that no longer waits, since it has run or was killed, stays as it is.</summary>
	public static void Execute(DelayScript delayScript)
	{
		if (Remove(delayScript))
			Resume(delayScript);
	}

	public static void SetCurrent(ScriptData data, FormulaArgs args, int[] argi, int line) =>
		Current.State_ = new Current.State(data, args, argi, line);

	private static void Resume(DelayScript script) =>
		Execute(script.script_, script.args_, script.argi_, script.line_, 0, script.afterScript_);

	/// <summary>Runs a script. Another one may have called for it, and goes on afterwards.</summary>
	private static FormulaValue RunWithin(ScriptData data, FormulaArgs args, int[] argi, int line, DelayScript afterScript)
	{
		(Current.State outer, DelayScript outerRequest) = (Current.State_, pauseRequest_);
		pauseRequest_ = null;
		try
		{
			return Run(data, args, argi, line, afterScript);
		}
		finally
		{
			(Current.State_, pauseRequest_) = (outer, outerRequest);
		}
	}

	private static FormulaValue Run(ScriptData data, FormulaArgs args, int[] argi, int line, DelayScript afterScript)
	{
		FormManager forms = FormManager.GetInstance();
		ScriptCode[] codes = data.Codes;
		for (int i = line; i < codes.Length;)
		{
			ScriptCode code = codes[i];
			SetCurrent(data, args, argi, i);
			if (Debug.Script)
				Log.Info($"{i} : {code}");
			FormBase top = forms.GetTopForm();
			switch (code.type_)
			{
				case ScriptType.Formula when top != forms.GetCurrentForm() && !top.CheckMainWindow():
					Attach(top, Leave(i, afterScript));
					return NOTHING;
				case ScriptType.Formula:
					Calculate(code);
					break;
				case ScriptType.If or ScriptType.ElseIf when !Calculate(code).ToBoolean():
					i = FindLine(codes, i + 1, branch => branch.rank_ <= code.rank_);
					continue;
				case ScriptType.Return:
					return Calculate(code);
			}

			if (pauseRequest_ != null)
			{
				pauseRequest_.afterScript_ = afterScript;
				return NOTHING;
			}
			if (forms.IsWait())
			{
				DelayScript rest = Leave(GetNextLine(codes, i), afterScript);
				forms.waitScript_ ??= rest;
				return NOTHING;
			}
			if (forms.GetTopForm() != top)
			{
				Attach(forms.GetTopForm(), Leave(GetNextLine(codes, i), afterScript));
				return NOTHING;
			}
			i = GetNextLine(codes, i);
		}
		if (afterScript != null)
			Resume(afterScript);
		return NOTHING;
	}

	/// <summary>Where a script goes on behind a line. A branch that has come to its end leaves out those behind it.</summary>
	private static int GetNextLine(ScriptCode[] codes, int line)
	{
		int next = line + 1;
		return next < codes.Length && codes[next].type_ is ScriptType.ElseIf or ScriptType.Else
			? FindLine(codes, next, end => end.type_ == ScriptType.EndIf && end.rank_ <= codes[next].rank_)
			: next;
	}

	private static int FindLine(ScriptCode[] codes, int start, Predicate<ScriptCode> match)
	{
		int line = Array.FindIndex(codes, start, match);
		return line < 0 ? codes.Length : line;
	}

	private static FormulaValue Calculate(ScriptCode code) =>
		code.formula_ == null ? NOTHING : formula_._calculate(code.formula_, Current.Args, Current.Argi);

	/// <summary>Has the running script wait from that line on; behind its end only what follows it waits, if anything does.</summary>
	private static DelayScript Leave(int line, DelayScript afterScript)
	{
		DelayScript rest = line < Current.Script.Codes.Length
			? new DelayScript(Current.Script, Current.Args, Current.Argi, line) { afterScript_ = afterScript }
			: afterScript;
		return rest == null ? null : Add(rest);
	}

	/// <summary>A form goes on with one script when it closes. Others that wait go on with the next update.</summary>
	private static void Attach(FormBase form, DelayScript script)
	{
		if (form is ZvFormBase holder)
			holder.script_ ??= script;
	}
}
