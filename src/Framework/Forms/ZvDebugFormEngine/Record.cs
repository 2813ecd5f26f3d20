using System;

namespace zorva.framework.form;

public partial class ZvDebugFormEngine
{
	private enum Styles
	{
		Plain = 0,

		/// <summary>The number of an entry. After the last comes the first.</summary>
		Index = 1,
		Value = 2,
	}

	/// <summary>A row of the menu.</summary>
	private sealed record Record(string Name)
	{
		/// <summary>What stands in the columns; null for a row with a name only.</summary>
		public string[] Labels { get; init; }
		public Styles Style { get; init; }

		/// <summary>What its number means.</summary>
		public string Value { get; init; }
		public long Minimum { get; init; }

		/// <summary>The highest number, or how many entries there are.</summary>
		public long Maximum { get; init; }
		public long Increment { get; init; } = 1;
		public GetValueDelegate GetValue { get; init; }
		public SetValueDelegate SetValue { get; init; }

		/// <summary>Null for a row that only shows something.</summary>
		public OnClickDelegate OnClick { get; init; }

		/// <summary>Goes a step up or down, as far as that is possible.</summary>
		public void Change(int step)
		{
			if (GetValue == null || SetValue == null || Style == Styles.Index && Maximum < 1)
				return;
			long before = GetValue();
			long value = Style == Styles.Index
				? (before + Maximum + step) % Maximum
				: (long)Int128.Clamp((Int128)before + step * Increment, Minimum, Maximum);
			if (value != before)
				SetValue(value);
		}
	}
}
