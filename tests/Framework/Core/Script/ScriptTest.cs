/*
 * Checks how script text becomes ScriptData, how that is packed into text and queried, and how a
 * run picks its branch and result. Expected trees are compared as the text of ToString, with
 * conditions in postfix order. What a run did is read from the log of Shop, which the constructor
 * opens before each test.
 */
using System.Linq;
using Xunit;
using zorva.framework.formula;
using zorva.framework.script;

namespace Framework.Tests.Core;

public class ScriptTest
{
	private const string BRANCHES = """
		IF $0==1
		[Say]one
		ELSE IF $0==2
		[Say]two
		else
		[Say]many
		End If
		[Say]end
		""";

	public ScriptTest() => Shop.Open();

	/// <summary>
	/// A null for the expected text means that parsing must throw. An IF written on one line gets
	/// its EndIf in the tree without one in the source.
	/// </summary>
	[Theory]
	[InlineData("", "")]
	[InlineData("RETURN\n\n IFFY", null)]
	[InlineData("IF [Money]1000\nEND IF", null)]
	[InlineData("IF 0\nELSE IF Money=1000\nEND IF", null)]
	[InlineData("RETURN @Guest", null)]
	[InlineData("[Say]a;b", "{[Formula] Say(\"ab\")}")]
	[InlineData("IF $0 THEN [Say]a ELSEIF $1 THEN [Say]b", "{[If] $}  {    [Formula] Say(\"a\")}  {[ElseIf] $}  {    [Formula] Say(\"b\")}  {[EndIf] }")]
	[InlineData("if $0==1\nreturn 5\nendif", "{[If] $ 1 ==}  {    [Return] 5}  {[EndIf] }")]
	public void LinesHaveKeywordsAndRanks(string source, string? expected)
	{
		if (expected == null)
			Assert.Throws<FormulaException>(() => ScriptEngine.Parse(source));
		else
			Assert.Equal(expected, ScriptEngine.Parse(source).ToString());
	}

	/// <summary>
	/// Sold takes one argument, so a second becomes a comparison: 3 gives &gt;=, true gives ==.
	/// Neighbouring conditions are joined by &amp;&amp;, but an IF between them keeps them as
	/// separate returns.
	/// </summary>
	[Theory]
	[InlineData("", "{[Return] true}")]
	[InlineData("[Sold]5\n[Money]1000", "{[Return] Sold(5) Money 1000 >= &&}")]
	[InlineData("[Sold]5,3", "{[Return] Sold(5) 3 >=}")]
	[InlineData("[Sold]5,true", "{[Return] Sold(5) true ==}")]
	[InlineData("[Sold]5<3\nMoney", "{[Return] Sold(5) 3 < Money &&}")]
	[InlineData("Money>1 || Money<0\nMoney", "{[Return] Money 1 > Money 0 < || Money &&}")]
	[InlineData("Money\nIF $0\nRETURN false\nEND IF\n[Money]", "{[Return] Money}  {[If] $}  {    [Return] false}  {[EndIf] }  {[Return] Money}")]
	public void ConditionsAreJoined(string source, string expected) =>
		Assert.Equal(expected, ScriptEngine.ParseConditions(source).ToString());

	[Theory]
	[InlineData("[Money]1", "AQABAQcAAQEBAgAAAAH/AA==")]
	[InlineData("RETURN true", "AQUBAQEB/wAAAA==")]
	[InlineData("", "")]
	public void ScriptsComeBackFromTheirPackedText(string source, string packed)
	{
		ScriptData script = ScriptEngine.Parse(source);
		Assert.Equal(packed, script.Pack());
		Assert.Equal(script.ToString(), ScriptData.Read(packed).ToString());
		ScriptData branches = ScriptEngine.Parse(BRANCHES);
		Assert.Equal(branches.ToString(), ScriptData.Read(branches.Pack()).ToString());
		Assert.Throws<FormulaException>(() => ScriptEngine.Parse(string.Concat(Enumerable.Repeat("RETURN\n", 128))).Pack());
	}

	[Fact]
	public void AScriptTellsWhatItDoes()
	{
		ScriptData script = ScriptEngine.Parse("IF Sold(7)>=3\n[Give]soap,1+1\nEND IF\n[Say]x\n[Give]soap,3");
		// The first call is told as numbers: 3 for Give, 1 for soap, and 1+1 already worked out as
		// 2. Sold in the IF is passed over.
		Assert.Equal([3, 1, 2], script.GetProperty(-1));
		Assert.Equal([[3, 1, 2], [3, 1, 3]], script.GetProperties(3));
		// A text argument is given as a number too, which TextTable turns back into "x".
		Assert.Equal("x", zorva.vessa.ui.TextTable.Get(script.GetProperty(4)[1]));
		Assert.Null(script.GetProperty(1));

		ScriptData condition = ScriptEngine.ParseConditions("[Sold]7,3\n[Money]1000");
		Assert.Equal([2, 7, 3], condition.GetProperty(-1));
		Assert.Equal([[2, 7, 3], [1, 1000]], condition.GetProperties(-1));
	}

	[Theory]
	[InlineData(1, 0, "one end")]
	[InlineData(2, 0, "two end")]
	[InlineData(3, 0, "many end")]
	[InlineData(1, 3, "two end")]
	[InlineData(1, 7, "end")]
	[InlineData(1, 8, "")]
	public void OneBranchRuns(int argument, int line, string said)
	{
		Assert.Equal(new FormulaValue((string)null!), ScriptEngine.Execute(BRANCHES, null, [argument], line));
		// A log entry looks like "4(one)"; cutting two characters in front and one behind leaves
		// the text.
		Assert.Equal(said, string.Join(' ', Shop.Log.Select(call => call[2..^1])));
		Assert.Equal(-1, ScriptEngine.Current.Line);
	}

	[Fact]
	public void AReturnEndsTheRun()
	{
		Assert.Equal(5, ScriptEngine.Execute("IF 1\nRETURN 5\nEND IF\n[Say]x").ToInt());
		Assert.Empty(Shop.Log);
		// The cast picks the overload for ScriptData; a null script counts as true.
		Assert.True(ScriptEngine.Execute((ScriptData)null!));
	}

	[Fact]
	public void OnlyGiftsMayBeCalledByNumber()
	{
		ScriptEngine.Execute([1, 5]);
		// The list fails as a whole: [1, 6] stands first in it, yet Money is 5 afterwards.
		Assert.Throws<FormulaException>(() => ScriptEngine.Execute([[1, 6], [3, 1, 1]]));
		Assert.Equal(5, Shop.Money);
	}
}
