using System.Linq;
using savedata;
using zorva.framework.data;

namespace data;

/// <summary>A step of one of the game's scales.</summary>
public class SuuchiTableData : BaseData<SuuchiTableData>
{
	/// <summary>Levels of facilities and goods, and the experience that each takes.</summary>
	public const int TYPE_0 = 0;

	/// <summary>Ranks of the camp, and the most popularity of each.</summary>
	public const int TYPE_1 = 1;

	/// <summary>Levels of towns, and the experience that each takes.</summary>
	public const int TYPE_2 = 2;

	/// <summary>Grades of a finished game, and the highest score of each.</summary>
	public const int TYPE_3 = 3;

	public const int MAX_RANK = 20;

	public int type_;

	/// <summary>The step and its value.</summary>
	public int[] values_;

	/// <summary>The value of a step of a scale; 0 when it has no such step.</summary>
	public static int GetValue(int type, int level)
	{
		foreach (SuuchiTableData row in data)
		{
			if (row?.type_ == type && row.values_[0] == level)
				return row.values_[1];
		}
		return 0;
	}

	/// <summary>All steps of a scale, each with its value.</summary>
	public static int[][] GetSuuchiTable(int type) => [.. data.Where(row => row?.type_ == type).Select(row => row.values_)];

	/// <summary>The rank that the camp's best popularity earns.</summary>
	public static int GetNinkiKakuduke() => GetNinkiKakuduke(S.P0Saikou);

	/// <summary>The rank that a popularity earns.</summary>
	public static int GetNinkiKakuduke(int value)
	{
		foreach (SuuchiTableData row in data)
		{
			if (row?.type_ == TYPE_1 && (row.values_[1] >= value || row.values_[0] == MAX_RANK))
				return row.values_[0];
		}
		return 0;
	}

	/// <summary>The popularity that leads on from the camp's best rank.</summary>
	public static int GetNextAto() => GetNextAto(S.NinkiKakudukeSaikou);

	/// <summary>The popularity that leads on from a rank; 0 from the last.</summary>
	public static int GetNextAto(int value)
	{
		foreach (SuuchiTableData row in data)
		{
			if (row?.type_ == TYPE_1 && row.values_[0] > value)
				return row.values_[1];
		}
		return 0;
	}

	/// <summary>The grade of a score.</summary>
	public static int GetClearPoint(long value)
	{
		foreach (SuuchiTableData row in data)
		{
			if (row?.type_ == TYPE_3 && row.values_[1] >= value)
				return row.values_[0];
		}
		return 0;
	}

	public override DataFormat GetFormat() => new("suuchi_table.txt", DataLoad.FieldOrder, SaveData.SAVEB_SUUCHI_TABLE, []);
}
