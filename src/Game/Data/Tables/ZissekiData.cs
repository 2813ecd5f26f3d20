using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using savedata;
using ui.formula;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace data;

/// <summary>An achievement.</summary>
public partial class ZissekiData : FindableData<ZissekiData>
{
	public const int STATE_CLEAR = 2;

	/// <summary>By the word of the last condition: the name, and what its first argument stands for.</summary>
	private static readonly Dictionary<int, (string Text, Func<int, string> Name)> NAMES = new()
	{
		[CustomFormula.MAPCHIP] = ("<co=25,85,255><0></co>を手に入れた!", static id => ChipModel.data[id].name_),
		[CustomFormula.RUIKEI_RAIJYOUSUU] = ("累計来場者<co=25,85,255><0>人</co>", ToText),
		[CustomFormula.GOUKEI_P0] = ("人気<co=25,85,255><0></co>", ToText),
		[CustomFormula.GOUKEI_P1] = ("環境<co=25,85,255><0></co>", ToText),
		[CustomFormula.FIND_ANIMAL] = ("<co=25,85,255><0></co>を発見した!", static id => Character.data[id].name_),
		[CustomFormula.MAPCHIP_SETTI] = ("<co=25,85,255><0></co>を建築した!", static id => ChipModel.data[id].name_),
		[CustomFormula.TOCHI_MENSEKI] = ("土地面積<co=25,85,255><0>ﾍｸﾀｰﾙ</co>達成!!", ToText),
		[CustomFormula.GOUKEI_FAM] = ("ファンの合計<co=25,85,255><0>人</co>", ToText),
		[CustomFormula.HANBAI_KOSUU] = ("<0> <co=25,85,255><1>ｺ販売</co>", static id => UrimonoData.data[id].name_),
		[CustomFormula.FAN] = ("<0>のファン<co=25,85,255><1>人</co>", static id => MachiData.data[id].name_),
		[CustomFormula.MANZOKU_NUM] = ("<0>の満足<co=25,85,255><1>回</co>", static id => Character.data[id].name_),
		[CustomFormula.HOSIIMONO] = ("<0>の欲しいもの<co=25,85,255><1>コ</co>", static id => Character.data[id].name_),
	};

	/// <summary>All achievements.</summary>
	public static ZissekiData[] autoEvents_ = [];

	/// <summary>When lists show it.</summary>
	[Conditions]
	public ScriptData findTermsScript_;

	/// <summary>What has to be achieved. The last condition gives it its name.</summary>
	[Conditions]
	public ScriptData clearTermsScript_;

	// The reward: what the script does, or else the money, or else points of one kind.
	public ScriptData execsScript_;
	public int money_;
	public int kenkyuuPt0_;
	public int kenkyuuPt1_;
	public int kenkyuuPt2_;
	public int kenkyuuPt3_;

	/// <summary>How much more popular it makes the camp.</summary>
	public int ninnki_;

	/// <summary>Means nothing.</summary>
	public int fever_;

	[PlayState]
	public long clearTimes_;

	/// <summary>Has the player got his reward?</summary>
	public bool uketori_;

	/// <summary>Is there a reward to take?</summary>
	internal bool HasReward => state_ == STATE_CLEAR && !uketori_;

	/// <summary>The word and the arguments of the last condition; null without any.</summary>
	private int[] Goal => clearTermsScript_?.GetProperties(-1)?[^1];

	/// <summary>How many were achieved.</summary>
	public static int GetClearNum() => data.Count(static row => row?.state_ == STATE_CLEAR);

	public override DataFormat GetFormat() =>
		new("zisseki.txt", DataLoad.FieldOrder, SaveData.SAVEB_ZISSEKI, [new SerializeField(nameof(state_))])
		{
			OnLoadAll = static () => autoEvents_ = Array.FindAll(data, static row => row != null),
		};

	/// <summary>For lists.</summary>
	public string GetName() => GetName("25,85,255");

	/// <summary>For notices, which are dark.</summary>
	public string GetName4Popup() => GetName("255,255,84");

	/// <summary>Whom it is about; null for nobody.</summary>
	public Character GetCharacter() => Goal is
		[CustomFormula.FIND_CHARACTER or CustomFormula.FIND_ANIMAL or CustomFormula.MANZOKU_NUM or CustomFormula.HOSIIMONO, var id, ..]
		? Character.Find(id) : null;

	/// <summary>The points of its reward: the highest kind of which there are any, or -1.</summary>
	public void GetKenkyuuPt(out int type, out int value) => (type, value) =
		Points.Pair(kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_) is [.., [var kind, var points]] ? (kind, points) : (-1, 0);

	/// <param name="color">Of what matters in it.</param>
	private string GetName(string color)
	{
		const string MARK = "25,85,255";
		if (Goal is not [var word, var first, .. var rest] || !NAMES.TryGetValue(word, out (string Text, Func<int, string> Name) form))
			return name_;
		string[] arguments = [form.Name(first), .. rest.Select(static value => value.ToString())];
		return Language.LT(form.Text, string.Join('\t', arguments)).Replace(MARK, color, StringComparison.Ordinal);
	}

	private static string ToText(int value) => value.ToString();

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteLong(stream, clearTimes_);
		StreamUtil.WriteBoolean(stream, uketori_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		clearTimes_ = StreamUtil.ReadLong(stream);
		uketori_ = StreamUtil.ReadBoolean(stream);
	}
}
