using System;
using System.Linq;
using System.Runtime.CompilerServices;
using java.io;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.vessa.util;

namespace zorva.framework.script;

/// <summary>A script that waits to begin or to go on.</summary>
public class DelayScript
{
	/// <summary>Since 1 there is a follow-up, since 2 a length before the arguments.</summary>
	private const int VERSION = 2;

	public ScriptData script_;
	public FormulaArgs args_;
	public int[] argi_;

	/// <summary>Where it goes on.</summary>
	public int line_;

	/// <summary>Updates to wait.</summary>
	public int wait_;

	/// <summary>Runs when this one has come to its end; null for none.</summary>
	public DelayScript afterScript_;

	public DelayScript()
	{
	}

	public DelayScript(ScriptData script, FormulaArgs args, int[] argi, int line)
	{
		script_ = script;
		args_ = args;
		argi_ = (int[])argi?.Clone();
		line_ = line;
	}

	public virtual void Serialize(OutputStream stream)
	{
		StreamUtil.WriteVersion(stream, VERSION);
		script_.Serialize(stream);
		StreamUtil.WriteBoolean(stream, script_.BelongData != null);
		if (script_.BelongData != null)
		{
			StreamUtil.WriteString(stream, script_.BelongData.GetType().FullName);
			StreamUtil.WriteInt(stream, script_.BelongData.id_);
			StreamUtil.WriteString(stream, script_.BelongField);
		}
		StreamUtil.WriteBoolean(stream, args_ != null);
		if (args_ != null)
		{
			StreamUtil.WriteString(stream, args_.GetType().FullName);
			ByteArrayOutputStream args = new();
			args_.Serialize(args);
			StreamUtil.Write(stream, args.ToByteArray(), true);
		}
		StreamUtil.WriteBoolean(stream, argi_ != null);
		if (argi_ != null)
			StreamUtil.WriteArray(stream, argi_, sizeof(int));
		StreamUtil.WriteInt(stream, line_);
		StreamUtil.WriteInt(stream, wait_);
		StreamUtil.WriteBoolean(stream, afterScript_ != null);
		afterScript_?.Serialize(stream);
	}

	public virtual void Deserialize(InputStream stream)
	{
		// Damaged data may follow one script up with another without end.
		RuntimeHelpers.EnsureSufficientExecutionStack();
		using StreamUtil.VersionObject _ = StreamUtil.ReadVersion(stream);
		script_ = new ScriptData();
		script_.Deserialize(stream);
		if (StreamUtil.ReadBoolean(stream))
			script_ = FindScript(StreamUtil.ReadString(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadString(stream)) ?? script_;
		args_ = StreamUtil.ReadBoolean(stream) ? ReadArgs(stream) : null;
		argi_ = StreamUtil.ReadBoolean(stream) ? (int[])StreamUtil.ReadArray(stream, typeof(int[]), sizeof(int)) : null;
		line_ = StreamUtil.ReadInt(stream);
		wait_ = StreamUtil.ReadInt(stream);
		afterScript_ = stream.Version >= 1 && StreamUtil.ReadBoolean(stream) ? Read(stream) : null;
	}

	internal static DelayScript Read(InputStream stream)
	{
		DelayScript script = new();
		script.Deserialize(stream);
		return script;
	}

	/// <summary>What the row holds now, for the tables may have changed since the game was saved.</summary>
	private static ScriptData FindScript(string type, int id, string field)
	{
		DataTable table = DataManager.FindTable(type);
		return table?.Rows.ElementAtOrDefault(id) is { } row ? table.FindField(field)?.GetValue(row) as ScriptData : null;
	}

	/// <summary>Null for a class that no longer exists.</summary>
	private static FormulaArgs ReadArgs(InputStream stream)
	{
		Type type = Library.Registration.FindOrNull(StreamUtil.ReadString(stream));
		FormulaArgs args = type?.IsAssignableTo(typeof(FormulaArgs)) == true ? (FormulaArgs)Library.Registration.FactoryOf(type)() : null;
		if (stream.Version >= 2)
		{
			using ByteArrayInputStream own = new(StreamUtil.Read(stream, true));
			args?.Deserialize(own);
		}
		else if (args != null)
			args.Deserialize(stream);
		else
			throw new System.IO.InvalidDataException("A saved script has arguments of an unknown kind");
		return args;
	}
}
