using System;
using System.Linq;
using data;

namespace ui;

public partial class AppData
{
	// What the player chooses to begin with. He pays with the points of his best score, and keeps them for the game after that.
	public partial class Hikitsugi
	{
		// The first rows.
		public const int ID_MONEY = 0;
		public const int ID_KENKYUUPT = 1;
		public const int ID_CAMPFIRE = 2;
		public const int ID_SYOZIHIN = 3;
		public const int ID_SYOUHINLV = 4;
		public const int ID_SHISETSULV = 5;
		public const int ID_SHISETSUITEM = 6;

		private const int COUNT_MAX = 999;

		private static readonly int[] ITEMS = [102, 103, 104];

		private static readonly int[] PLANTS =
			[133, 134, 135, 136, 190, 191, 192, 193, 196, 194, 195, 138, 139, 140, 137, 200, 141, 142, 143, 144, 198, 197, 46];

		public static readonly Offer[] VALUES =
		[
			new(100) { Label = "お金", Step = 1_000_000 },
			new(100) { Label = "研究ポイント", Step = 200 },
			new(5) { Label = "キャンプファイヤー", Model = ChipModel.ID_CAMPFIRE },
			new(250) { Label = "お客さんの所持品" },
			new(250) { Label = "お店の商品のﾚﾍﾞﾙ" },
			new(250) { Label = "施設のﾚﾍﾞﾙ" },
			new(250) { Label = "施設のｱｲﾃﾑ強化値" },
			.. ITEMS.Select(static id => new Offer(50) { Item = id, Step = 1 }),
			.. PLANTS.Select(static id => new Offer(50) { Model = id }),
		];

		/// <summary>How often each row is chosen. It isn't saved.</summary>
		public static int[] selectValues_;

		/// <summary>Can the row be chosen only once?</summary>
		public static bool IsCheckBox(int index) => VALUES[index].Step == 0;

		/// <summary>What a row costs; one that is counted, with one more than now.</summary>
		public static int GetCost(int index) => VALUES[index].Cost * (IsCheckBox(index) ? 1 : selectValues_[index] + 1);

		public static int GetTotalCost()
		{
			int total = 0;
			for (int i = 0; i < VALUES.Length; i++)
				total += VALUES[i].Cost * selectValues_[i];
			return total;
		}

		public static void AddValue(int index, int add) =>
			selectValues_[index] = Math.Clamp(selectValues_[index] + add, 0, IsCheckBox(index) ? 1 : COUNT_MAX);

		[Obsolete("Nothing in the game calls this.")]
		public static void SubValue(int index, int sub) => AddValue(index, -sub);

		/// <inheritdoc cref="Offer.Step"/>
		public static int GetValueValue(int index) => VALUES[index].Step;

		/// <summary>How much of a counted row the new game gets.</summary>
		public static int GetHikitsugiValue(int index) => selectValues_[index] * GetValueValue(index);

		public static bool IsSelected(int index) => selectValues_[index] != 0;

		/// <summary>A row of what can be chosen.</summary>
		/// <param name="Cost">Each time it is chosen.</param>
		public sealed record Offer(int Cost)
		{
			/// <summary>Null where the item or the model has the name.</summary>
			public string Label { get; init; }

			/// <summary>How much each count brings; 0 for a row that can be chosen only once.</summary>
			public int Step { get; init; }

			/// <summary>The item that it brings, or -1.</summary>
			public int Item { get; init; } = -1;

			/// <summary>The model whose stock it brings back, or -1.</summary>
			public int Model { get; init; } = -1;

			public string Name => Label ?? (Item != -1 ? ItemData.data[Item].name_ : ChipModel.data[Model].name_);
		}
	}
}
