using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using data;
using game;
using map;
using ui;
using zorva.framework.data;

namespace Tests.Camp;

/// <summary>What facilities and goods cost and bring in the player's first years with them, so that who adds one sees where it stands.</summary>
internal sealed class Returns
{
	private const int MONTHS = 12;

	/// <summary>In months. Later he strengthens them.</summary>
	private const int COUNTED = 3 * MONTHS;

	private readonly Dictionary<BaseData, Account> accounts_ = [];

	private static AppData Hub => AppData.GetInstance();

	/// <summary>Somebody begins to use a facility. Who leads a group pays for it.</summary>
	public void Note(Human guest, Building thing)
	{
		if (guest.IsGroupOwner && accounts_.TryGetValue(thing.Model, out Account? account))
			account.Add(1, thing.GetRyoukin(guest, 0));
	}

	/// <summary>Comes once a month.</summary>
	public void Look()
	{
		foreach (ChipModel model in ChipModel.data.OfType<ChipModel>())
			if (model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 && model.GetBuildPrice() > 0)
				Look(model, Hub.map_.GetBuildingNum(model));
		foreach (UrimonoData goods in UrimonoData.data.OfType<UrimonoData>())
			if (Look(goods, Hub.mapShop_.buildings_.Count(shelf => shelf.urimono_ == goods)) is { } account)
			{
				account.Add(goods.HanbaiKousuu - account.Sold, (long)(goods.HanbaiKousuu - account.Sold) * goods.GetMoney());
				account.Sold = goods.HanbaiKousuu;
			}
	}

	/// <summary>A year of one of each. What goods cost is their shelf, and its upkeep what lies on it.</summary>
	public void Write(TextWriter file)
	{
		file.WriteLine("table\trow\tname\tsince year\tprice\tupkeep\tfees\tuses\tpaid back in years");
		foreach ((BaseData row, Account account) in accounts_.OrderBy(static entry => (entry.Key is UrimonoData, entry.Value.Since)))
		{
			double years = (double)account.Months / MONTHS;
			(double price, double upkeep) = row is UrimonoData goods
				? (ChipModel.data[goods.tanaModel_].GetBuildPrice(), account.Uses / years * goods.GetShiireMoney())
				: (((ChipModel)row).GetBuildPrice(), ((ChipModel)row).GetIzihi() * MONTHS);
			double gain = account.Fees / years - upkeep;
			string paid = gain > 0 ? (price / gain).ToString("0.0", CultureInfo.InvariantCulture) : "-";
			file.WriteLine(string.Create(
				CultureInfo.InvariantCulture, $"{row.GetType().Name}\t{row.id_}\t{row.name_}\t{account.Since}\t{price}\t{upkeep:0}"
				+ $"\t{account.Fees / years:0}\t{account.Uses / years:0.0}\t{paid}"));
		}
	}

	/// <param name="number">How many there are this month.</param>
	/// <returns>Null as long as there was none.</returns>
	private Account? Look(BaseData row, int number)
	{
		if (number > 0)
			accounts_.TryAdd(row, new Account { Since = S.Year, Sold = (row as UrimonoData)?.HanbaiKousuu ?? 0 });
		accounts_.GetValueOrDefault(row)?.Pass(number);
		return accounts_.GetValueOrDefault(row);
	}

	private sealed class Account
	{
		private int age_;

		/// <summary>The year in which the player got it.</summary>
		public required int Since { get; init; }

		/// <summary>Of goods, whatever was counted.</summary>
		public required int Sold { get; set; }

		/// <summary>Of all that he has of it together.</summary>
		public int Months { get; private set; }
		public int Uses { get; private set; }
		public long Fees { get; private set; }

		public void Pass(int number)
		{
			if (age_++ < COUNTED)
				Months += number;
		}

		public void Add(int uses, long fees)
		{
			if (age_ > COUNTED)
				return;
			Uses += uses;
			Fees += fees;
		}
	}
}
