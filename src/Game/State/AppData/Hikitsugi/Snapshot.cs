using System;

namespace ui;

public partial class AppData
{
	public partial class Hikitsugi
	{
		/// <summary>Takes down what the game that was just finished leaves.</summary>
		public void MakeHikitsugiData() => throw new NotImplementedException();
	}
}
