using map;

namespace data;

public partial class Character
{
	/// <summary>A purchase.</summary>
	public class Kounyuu
	{
		public UrimonoData urimono_;
		public int money_;
		public int num_;

		/// <summary>Where it lay; may be null.</summary>
		public Building shelf_;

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
	}
}
