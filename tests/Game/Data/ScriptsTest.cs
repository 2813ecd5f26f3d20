using System;
using System.Collections.Generic;
using System.Linq;
using data;
using Game.Tests.Map;
using ui.formula;
using Xunit;
using zorva.framework.data;
using zorva.framework.form;
using zorva.framework.formula;
using zorva.framework.script;

namespace Game.Tests.Data;

/// <summary>Tries all that stands in the tables' scripts with a game that has just begun, since some of it comes up years later.</summary>
public sealed class ScriptsTest
{
	public ScriptsTest() => _ = new Camp();

	[Fact]
	public void EveryConditionHasATruth() => TryAll(ScriptType.If, ScriptType.ElseIf, ScriptType.Return);

	[Fact]
	public void EveryActionCanBeDone() => TryAll(ScriptType.Formula);

	/// <summary>A table that uses one otherwise would only end the game once its time has come.</summary>
	[Theory]
	[InlineData(PropertyUse.Read)]
	[InlineData(PropertyUse.Call)]
	public void WordsAreForWhatTheyDo(PropertyUse use)
	{
		// The screens on which land opens have tests of their own.
		foreach (var word in CustomFormula.instance.PropertyFormats.Where(static word => word.Id != CustomFormula.ZOUCHIKU).ToLookup(static word => word.Id))
		{
			string? fault = Record.Exception(() => Use(word.Key))?.Message;
			bool works = fault?.EndsWith($"に失敗しました : {word.Key}", StringComparison.Ordinal) != true;
			Assert.True(works == word.Any(name => name.Use.HasFlag(use)), word.First().Name);
		}

		void Use(int id)
		{
			FormulaValue[] values = [1, 1];
			if (use == PropertyUse.Read)
				CustomFormula.instance.GetProperty(id, values, null);
			else
				CustomFormula.instance.CallProperty(id, values, null);
		}
	}

	/// <summary>Whatever lies about in the woods, each line that tells the player what to do waits until he has done it.</summary>
	[Fact]
	public void NoHintIsFollowedBeforeItComes()
	{
		Assert.All(ChipModel.data, static model => model?.state_ = ChipModel.STATE_FINDED);
		Assert.DoesNotContain(YuudouTextData.data, static hint => hint != null && ScriptEngine.Execute(hint.finishTermScript_).ToBoolean());
	}

	/// <summary>Hundreds are asked in a second.</summary>
	[Fact]
	public void ConditionsTakeNoMemory()
	{
		ScriptData[] conditions =
			[.. ZissekiData.autoEvents_.Select(static goal => goal.clearTermsScript_), .. EventData.autoEvents_.Select(static story => story.termsScript_)];
		Assert.NotEmpty(conditions);
		Ask();
		long before = GC.GetAllocatedBytesForCurrentThread();
		Ask();
		Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

		void Ask()
		{
			foreach (ScriptData condition in conditions)
				_ = ScriptEngine.Execute(condition).ToBoolean();
		}
	}

	/// <summary>Land is bought on the screens of the maps, which have tests of their own.</summary>
	private static void TryAll(params ScriptType[] types)
	{
		(string Place, ScriptCode Code)[] lines =
			[.. FindLines().Where(line => types.Contains(line.Code.type_) && !line.Code.ToString().Contains("増築(", StringComparison.Ordinal))];
		Assert.NotEmpty(lines);
		Assert.All(lines, static line => Try(line.Code));
	}

	/// <summary>All lines of all scripts and conditions.</summary>
	internal static IEnumerable<(string Place, ScriptCode Code)> FindLines() =>
		from table in DataManager.Tables
		from column in table.Columns
		where column.FieldType == typeof(ScriptData)
		from row in table.Rows
		where row != null
		from code in ((ScriptData?)column.GetValue(row))?.Codes ?? []
		select ($"{table.Format.File} {row.id_} {column.Name}", code);

	private static void Try(ScriptCode code)
	{
		FormManager forms = FormManager.GetInstance();
		int count = forms.Count;
		try
		{
			FormulaValue value = ScriptEngine.formula_._calculate(code.formula_, new CustomArgs("森", -1), [0, 0, 0]);
			if (code.type_ != ScriptType.Formula)
				_ = value.ToBoolean();
		}
		finally
		{
			// Nobody looks at the windows.
			for (int i = forms.Count - 1; i >= count; i--)
				forms.Pop(forms.GetForm(i));
		}
	}
}
