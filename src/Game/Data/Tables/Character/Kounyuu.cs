/*
 * Records what a character bought, for how much and from which shelf, and writes that to a saved
 * game. Goods are saved by id and a shelf by its cell and model, as references can't be stored.
 * Deserialize must read exactly what Serialize wrote, in the same order.
 */
using java.io;
using map;
using ui;
using zorva.vessa.util;

namespace data;

public partial class Character
{
	/// <summary>A purchase.</summary>
	public class Kounyuu
	{
		public UrimonoData urimono_;
		/// <summary>
		/// The price of one piece. GetTakings multiplies it by num_ and rounds down: 130 for one
		/// piece gives 6500 / 1000 = 6, so 60.
		/// </summary>
		public int money_;
		public int num_;

		/// <summary>Where it lay; may be null.</summary>
		public Building shelf_;

		/// <summary>
		/// For loading: Deserialize fills it in afterwards.
		/// </summary>
		public Kounyuu()
		{
		}

		public Kounyuu(UrimonoData urimono, int money, int num, Building shelf)
		{
			urimono_ = urimono;
			money_ = money;
			num_ = num;
			shelf_ = shelf;
		}

		/// <summary>Half of the price, in tens: so much is taken at the shelf, and as much at the register.</summary>
		public int GetTakings() => money_ * num_ * 50 / 1000 * 10;

		internal void Serialize(OutputStream stream)
		{
			StreamUtil.WriteInt(stream, urimono_.id_);
			StreamUtil.WriteInt(stream, money_);
			StreamUtil.WriteInt(stream, num_);
			// A shelf that has been removed is saved like none at all.
			bool stands = shelf_ is { IsDisposed: false };
			StreamUtil.WriteBoolean(stream, stands);
			if (!stands)
				return;
			StreamUtil.WriteShort(stream, (short)shelf_.xi_);
			StreamUtil.WriteShort(stream, (short)shelf_.yi_);
			StreamUtil.WriteShort(stream, (short)shelf_.ModelId);
		}

		internal void Deserialize(InputStream stream)
		{
			// May be null if the table has lost the row. The rest is read all the same, so that
			// the stream stands at the next purchase; the caller then drops this one.
			urimono_ = UrimonoData.Find(StreamUtil.ReadInt(stream));
			money_ = StreamUtil.ReadInt(stream);
			num_ = StreamUtil.ReadInt(stream);
			if (!StreamUtil.ReadBoolean(stream))
				return;
			(int xi, int yi, int model) = (StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream));
			// The shop comes later.
			StreamUtil.AddFinalDeserialize(() => shelf_ = FindShelf(xi, yi, model));
		}

		/// <summary>
		/// Null if there is no shop, the cell is empty, or a building of another model stands there
		/// now.
		/// </summary>
		private static Building FindShelf(int xi, int yi, int model) =>
			AppData.GetInstance().mapShop_?.GetBuildingFromLocation(xi, yi) is { } found && found.ModelId == model ? found : null;
	}
}
